/*
 * Lays out a rectangular island with five doors and the decoration that goes with it. Obstacle
 * bands push outwards from the thing they surround, while shore bands push inland, so a walker is
 * kept between the two. Each obstacle gives its outline either as four ascending numbers per axis
 * or as hand-written `boxes`.
 */
import { defineIsland, door } from './island'
import type { Scenery } from './scenery'
import { flower, stone, tree } from './things'

/**
 * Stone 8 reaches the bottom shore, so it has no box pushing down; its corner boxes at y 89.2 to
 * 92 add the shore's upward push to the sideways one. Stone 10 and tree 6 stand free and need all
 * four sides. A rectangle takes eight shore boxes: four corners with two directions and four
 * strips with one.
 */
export const island = defineIsland({
  number: 3,
  natureSound: 'beach-sound',
  doors: [
    door('1-2', 1, 'bottomRight', { x: [64.5, 80.5], y: [80.9, 92] }),
    door('2-1', 4, 'right', { x: [88, 97], y: [32.8, 54] }, 'btn-door2-1'),
    door('3-1', 2, 'left', { x: [-3, 5.4], y: [32.8, 54] }),
    door('7-1', 7, 'topLeft', { x: [15.2, 31], y: [-7, 5] }),
    door('8-1', 8, 'topRight', { x: [65, 80.5], y: [-7, 5] }),
  ],
  obstacles: [
    stone(9, { x: [52, 55, 56, 58.5], y: [74, 80, 82, 85] }),
    stone(10, {
      boxes: [
        { x: [25, 28], y: [70.5, 78.9], push: ['Left'] },
        { x: [26, 35], y: [69.5, 72], push: ['Top'] },
        { x: [33, 35.5], y: [70.5, 78.9], push: ['Right'] },
        { x: [26, 35], y: [76, 79.4], push: ['Bottom'] },
      ],
      loot: 'stons10_1_',
    }),
    stone(8, {
      boxes: [
        { x: [13.4, 17], y: [89.2, 92], push: ['Left', 'Top'] },
        { x: [18, 21.4], y: [89.2, 92], push: ['Top', 'Right'] },
        { x: [13.4, 17], y: [80.4, 92], push: ['Left'] },
        { x: [14.4, 20.4], y: [79.4, 82], push: ['Top'] },
        { x: [18, 21.4], y: [80.4, 92], push: ['Right'] },
      ],
      loot: 'stons8_2_',
    }),
    tree(6, {
      boxes: [
        { x: [69.5, 72], y: [45.6, 60.4], push: ['Left'] },
        { x: [70.5, 81], y: [44.6, 47], push: ['Top'] },
        { x: [79, 82], y: [45.6, 60.4], push: ['Right'] },
        { x: [70.5, 81], y: [58, 61.4], push: ['Bottom'] },
      ],
    }),
    tree(8, { x: [80.2, 83, 90, 93], y: [4.1, 7, 15, 18.5] }),
    tree(10, { x: [62.2, 65, 71, 74.3], y: [19, 22, 32, 35.5] }),
    tree(9, { x: [41.4, 44, 49, 52], y: [23.3, 26, 34, 36.7] }),
    tree(4, { x: [24.4, 27, 31, 34.3], y: [5.3, 8, 17, 19.5] }),
    tree(7, { x: [1, 4, 8, 11], y: [12.7, 15, 23, 26.2] }),
    flower('yellowFlower', 1, {
      x: [47.8, 50, 53, 56.5],
      y: [0.5, 3, 9, 11.5],
      down: 270,
      head: 'flower-head',
      pivot: [1240, 221],
    }),
  ],
  shore: [
    { x: [-3, -1.2], y: [-7, -4.3], push: ['Bottom', 'Right'] },
    { x: [94.5, 97], y: [-7, -4.3], push: ['Left', 'Bottom'] },
    { x: [94.5, 97], y: [89.2, 92], push: ['Left', 'Top'] },
    { x: [-3, -1.2], y: [89.2, 92], push: ['Right', 'Top'] },
    { x: [-3, -1.2], y: [-7, 92], push: ['Right'] },
    { x: [-3, 97], y: [-7, -4.3], push: ['Bottom'] },
    { x: [94.5, 97], y: [-7, 92], push: ['Left'] },
    { x: [-3, 97], y: [89.2, 92], push: ['Top'] },
  ],
})

/**
 * The map x of 937 is 175 past island 7's and 175 short of island 8's, which matches the top left
 * and top right doors.
 */
export const scenery: Scenery = {
  region: 'south',
  map: [937, 1262],
  landmarks: [['flower-meadow', 690, 900]],
}
