import type { RegionName, Scenery } from '../../islands/scenery'
import { clamp } from '../../platform/units'

/**
 * The colours of all regions, from the friendly south to the bosses in the north. Drawings use the colours of the
 * south, and `recolour` replaces them.
 */
// prettier-ignore
const COLOURS = {
  //        south  coast  jungle deepest gloom heath  moor   ash
  deep:    '1f9fb5 1f9fb5 1f9fb5 1f9fb5 1a92aa 1a92aa 1a7893 235a7d', // water
  shoal:   '45bfc6 45bfc6 45bfc6 45bfc6 3db3bb 3db3bb 3697a6 3a7c97',
  shallow: '8be0d3 8be0d3 8be0d3 8be0d3 82d7cc 82d7cc 80c8c5 83b9c1',
  wet:     'dfbb7c dab67a d3b073 c9a76f bd9d70 cbaa78 a8937a a68479', // sand
  sand:    'f5dfab f1d8a2 ecd6a0 e3cb98 d8c193 e8cf9f d3c6a8 d8bfae',
  ripple:  'ebd094 e6c98a dfc588 d4b980 c9ae7c d9bb87 bfb192 c4a899',
  print:   'e0c283 dbbb7b d3b478 c6a86f bb9d6c cdad79 ae9f83 b5978a',
  lip:     '7fae4b 76a64c 6b9d49 5b8f4b 4f8150 72964e 587262 75677a', // grass, from its edge to the turf of paths
  grass:   'b5d56f a9ce6a 9ccb66 8bbf62 7daf65 a4be6c 8ca98c a899a2',
  patch:   'a9cd66 9cc55f 8fc05c 7eb35a 70a25d 97b262 7d9a7f 998a96',
  tuft:    '93bf53 86b751 78ab4b 68a04b 5b8f50 819f54 65826d 807181',
  trail:   'c9da80 bfd47c b3d07c a3c377 97b479 bbc67d a9bb9a bdaaa9',
  bush:    '12634a 12634a 12634a 0f5a48 0d4f48 175a4a 1f4f4d 3d3350', // the rim
  bushLit: '1f8a55 1f8a55 1f8a55 1a7d53 186e54 287a57 337066 5f4f6e',
  leafDim: '1b7448 1b7448 1b7448 1b7448 1f5f49 476a36 3d6361 4b4560', // trees
  leaf:    '2fa35a 2fa35a 2fa35a 2fa35a 30835f 6b914a 5c8983 71678a',
  leafLit: '6ccb57 6ccb57 6ccb57 6ccb57 70b077 a4bd66 97b5a6 a79db5',
  rock:    'a8806a a8806a a8806a 9c7866 8f7167 9c7866 8d7570 6f5a6b',
  rockLit: 'cfa98a cfa98a cfa98a c29f86 b5968a c29f86 b39c92 988091',
  bone:    'fdf6df fcf4dc f8f2d8 f4eed6 ece8d2 f8f0da f1ecdc f6ece0', // landmarks: bones, stone slabs, bare earth
  boneDim: 'e9dcae e4d8a9 dbd6a3 d0d0a0 c3c6a2 dacfa6 cbc8b2 d2bfbd',
  slab:    'd6cf9f d0cb99 c8ca94 bcc18f adb48f cbc398 b9bba4 bdaeb3',
  slabDim: 'b9b47d b1b077 a5ab72 98a26f 8a956f aaa477 949a84 8c7d8a',
  earth:   'cfae73 cbaa70 bfa76b b09a66 a09169 bf9f6d a59a80 8b7786',
  earthDim:'a98a52 a4864f 94824a 84764a 756d4c 957950 7a7362 67566a',
}

interface Region {
  /** The width of the beach. */
  beach: number
  rim: 'rim-bush' | 'rim-thorn'
  /** Creatures in the open sea. */
  shadow?: string
  /** Decorations: large and small ones in the grass, and some on the shore. */
  large: string[]
  small: string[]
  shore: string[]
}

/** The order is that of the columns in COLOURS. */
// prettier-ignore
export const regions: Record<RegionName, Region> = {
  south: { beach: 105, rim: 'rim-bush', shadow: 'fish-shadows',
    large: ['fern'], small: ['tuft', 'tuft', 'tuft', 'bloom'], shore: ['ripple', 'pebbles', 'shell', 'starfish'] },
  coast: { beach: 105, rim: 'rim-bush', shadow: 'fish-shadows',
    large: ['fern'], small: ['tuft', 'tuft', 'tuft', 'bloom'], shore: ['ripple', 'pebbles', 'shell', 'starfish'] },
  jungle: { beach: 10, rim: 'rim-bush',
    large: ['fern', 'leaf'], small: ['tuft', 'tuft', 'tuft', 'bloom', 'mushrooms'], shore: ['ripple', 'pebbles'] },
  'deep jungle': { beach: 10, rim: 'rim-bush',
    large: ['fern', 'leaf'], small: ['tuft', 'spikes', 'tuft', 'bloom', 'mushrooms'], shore: ['ripple', 'pebbles'] },
  gloom: { beach: 10, rim: 'rim-bush',
    large: ['fern', 'thorns', 'leaf'], small: ['spikes', 'tuft', 'spikes', 'tuft', 'mushrooms'],
    shore: ['ripple', 'pebbles', 'driftwood'] },
  heath: { beach: 105, rim: 'rim-bush', shadow: 'ray-shadow',
    large: ['fern', 'thorns'], small: ['spikes', 'spikes', 'tuft', 'grit'],
    shore: ['ripple', 'pebbles', 'shell', 'driftwood'] },
  moor: { beach: 105, rim: 'rim-bush', shadow: 'shark-shadow',
    large: ['crack', 'thorns'], small: ['spikes', 'spikes', 'tuft', 'grit'], shore: ['ripple', 'pebbles', 'driftwood'] },
  ash: { beach: 105, rim: 'rim-thorn', shadow: 'kraken-shadow',
    large: ['crack', 'thorns'], small: ['spikes', 'grit', 'spikes', 'grit', 'bone'],
    shore: ['pebbles', 'ripple', 'driftwood', 'bone'] },
}

/** A colour of the south, for use in drawings. */
export const colour = (name: keyof typeof COLOURS) => `#${COLOURS[name].split(' ')[0]}`

/** If an island has its own colours for grass and leaves, these colours change in the same way. */
const FOLLOWS = { lip: 'grass', patch: 'grass', tuft: 'grass', trail: 'grass', bush: 'leafDim', bushLit: 'leaf' }

/** Replaces the colours of the south with those of an island. */
export function recolour(markup: string, { region, woods }: Scenery): string {
  const column = Object.keys(regions).indexOf(region)
  const rows = Object.entries(COLOURS).map(([name, row]) => [name, row.split(' ').map((code) => `#${code}`)] as const)
  const usual = Object.fromEntries(rows.map(([name, colours]) => [name, colours[column]!]))
  const own = { ...usual }
  if (woods) {
    const [leafDim, leaf, leafLit] = woods.leaves
    Object.assign(own, { leafDim, leaf, leafLit, grass: woods.grass })
    for (const [name, other] of Object.entries(FOLLOWS)) own[name] = scale(usual[name]!, usual[other]!, own[other]!)
  }
  const replacements = new Map(rows.map(([name, [south]]) => [south!, own[name]!]))
  return markup.replace(/#[0-9a-f]{6}/g, (code) => replacements.get(code) ?? code)
}

/** Scales each channel of a colour by the ratio of two others. */
function scale(code: string, from: string, to: string): string {
  const part = (colour: string, at: number) => parseInt(colour.slice(at, at + 2), 16)
  const parts = [1, 3, 5].map((at) => clamp(0, Math.round((part(code, at) * part(to, at)) / part(from, at)), 255))
  return `#${parts.map((value) => value.toString(16).padStart(2, '0')).join('')}`
}
