// Runs before the other scripts (node --require), so an older Node must understand it: no modules, no new syntax.

// eslint-disable-next-line @typescript-eslint/no-require-imports
var needed = require('../package.json').engines.node.replace('>=', '')
var version = process.versions.node.split('.')
var least = needed.split('.')

if (+version[0] < +least[0] || (version[0] === least[0] && +version[1] < +least[1])) {
  console.error('MORVENTA needs Node ' + needed + ' or newer')
  process.exit(1)
}
