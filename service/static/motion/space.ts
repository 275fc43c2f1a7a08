/*
 * Two scenes for the space theme: a station that turns on the spot, and a rocket that leaves its
 * launch pad. Each is a cut with its length in frames, the size that its coordinates are drawn
 * for, and layers from back to front. The station's layers are a ready list, while the launch has
 * a function that builds them when it is called, with the smoke timed by the frame it is given.
 */
import { CLRS as C } from '../../../src/theme/clrs.ts';
import { box, dice, disc, line, oval, put, ring, shape } from '../art/kit.ts';
import { cloud, INK, planet, starPath } from '../art/shapes.ts';
import { type Cut, flash } from './cut.ts';
import type { Layer } from './film.ts';
import { flyingRocket } from './rocket.ts';

/**
 * The middle is 200, half of drawnFor. Four spokes and twelve windows both fit a quarter turn,
 * which moves the windows on by exactly three; five spokes would jump at the seam. The hub and the
 * four lights are layers of their own, so they stand still while the ring turns.
 */
const spaceStation: Cut = {
  frames: 150,
  drawnFor: 400,
  layers: [
    {
      name: 'ring',
      art:
        disc(0, 0, 150, 'none', { line: '#939DB5', width: 30 }) +
        disc(0, 0, 150, 'none', { line: '#EEF1FA', width: 21 }) +
        ring(4, 0, 0, 148)
          .map(([x, y]) => line(`M0 0L${x} ${y}`, '#C6CEE6', 17))
          .join('') +
        ring(12, 0, 0, 150, 15)
          .map(([x, y]) => disc(x, y, 7, C.BLUE_3))
          .join(''),
      at: [200, 200],
      // A quarter turn later the station looks the same.
      turn: [
        [0, 0, 'even'],
        [150, 90],
      ],
    },
    {
      name: 'hub',
      art:
        disc(0, 4, 66, '#939DB5') +
        disc(0, 0, 66, '#EEF1FA') +
        disc(0, 0, 48, INK) +
        put(planet(C.ORANGE_4, C.ORANGE_6, C.YELLOW_2), 0, 0, 92),
      at: [200, 200],
    },
    ...ring(4, 200, 200, 150).map(
      ([x, y], i): Layer => ({
        name: 'light',
        art: disc(0, 0, 11, i % 2 ? C.GREEN_4 : '#F8312F'),
        at: [x, y],
        size: flash(i * 18, 60, 150, 1.2),
      }),
    ),
  ],
};

/**
 * Puffs alternate left and right, one frame apart, and end 40 to 136 away from the middle at 171.
 * From frame 30 the last starts at 41 and comes to rest at 75. None fades, so the bank of smoke
 * stays until the cut ends.
 */
const puffs = (frame: number): Layer[] => {
  const roll = dice(8);
  return Array.from({ length: 12 }, (_, i): Layer => {
    const side = i % 2 ? 1 : -1;
    const x = 171 + side * roll(10, 40);
    return {
      name: 'smoke',
      art: disc(0, 0, 26, i % 3 ? '#FFFFFF' : '#DCEBFA'),
      at: [
        [frame + i, [171, 282], 'out'],
        [frame + 34 + i, [x + side * roll(30, 96), 286 + roll(-12, 12)]],
      ],
      size: [
        [frame + i, 0, 'out'],
        [frame + 20 + i, roll(0.8, 1.5)],
      ],
    };
  });
};

/**
 * The order of events matters: the arm swings away from 14 to 28, the flame burns from 28, smoke
 * comes from 30, the rocket trembles until 42 and only then rises. Smoke is listed after the
 * rocket, so it hides the rocket's foot.
 */
const stationLaunch: Cut = {
  frames: 100,
  drawnFor: 342,
  layers: () => [
    {
      name: 'ground',
      art: oval(171, 296, 150, 26, C.PURPLE_2) + oval(171, 292, 150, 24, C.PURPLE_3) + box(121, 274, 100, 13, 6, INK),
    },
    {
      name: 'tower',
      art:
        line('M252 280V120M276 280V120M252 150L276 178L252 206L276 234L252 262', '#939DB5', 6) +
        box(244, 108, 40, 13, 5, INK) +
        disc(264, 104, 6, '#F8312F'),
    },
    {
      name: 'arm',
      art: line('M252 176H206', '#939DB5', 8),
      pin: [252, 176],
      at: [252, 176],
      turn: [
        [14, 0],
        [28, 74],
      ],
    },
    ...flyingRocket(
      134,
      {
        at: [
          [0, [171, 216]],
          [30, [171, 216]],
          [33, [169, 215]],
          [36, [173, 216]],
          [39, [169, 215]],
          [42, [171, 216], 'in'],
          [86, [171, 88]],
        ],
        turn: [
          [42, 0],
          [66, 3],
          [100, 0],
        ],
      },
      100,
      28,
    ),
    ...puffs(30),
    ...[
      [58, 70],
      [292, 58],
      [66, 180],
      [232, 34],
    ].map(
      ([x = 0, y = 0], i): Layer => ({
        name: 'star',
        art: shape(starPath(0, 0, 15, 4, 0.3), C.YELLOW_4),
        at: [x, y],
        size: [
          [62 + i * 5, 0, 'pop'],
          [74 + i * 5, 1],
        ],
      }),
    ),
    {
      name: 'cloud',
      art: put(cloud(), 0, 0, 70),
      at: [
        [40, [40, -40], 'even'],
        [100, [40, 130]],
      ],
    },
  ],
};

export const space = { numdojo_space_station: spaceStation, rocket_station_launch: stationLaunch };
