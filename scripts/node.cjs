// Checks the Node version before another script runs (node --require). Old syntax, because any version must parse it.

// eslint-disable-next-line @typescript-eslint/no-require-imports
var minimum = require('../package.json').engines.node.replace('>=', '')
var version = process.versions.node.split('.')
var parts = minimum.split('.')

if (+version[0] < +parts[0] || (version[0] === parts[0] && +version[1] < +parts[1])) {
  console.error('MORVENTA needs Node ' + minimum + ' or newer')
  process.exit(1)
}
