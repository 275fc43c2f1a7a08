/** The animations that are packed with the app: they play before anything could be fetched. */
import { CLRS as C } from '../../../src/theme/clrs.ts';
import { art, box, dice, disc, fade, line, ring, shape } from '../art/kit.ts';
import { starPath } from '../art/shapes.ts';
import { flash } from './cut.ts';
import { film, type Layer } from './film.ts';
import { flyingRocket } from './rocket.ts';

const SKY = '#1D1B33';

/** A night sky that lives: stars twinkle in groups, and dust drifts by. 3.6 seconds. */
export function stardust() {
  const frames = 216;
  const size = 900;
  // One roller serves the dots, the twinkles and the dust, in the order in which the array below
  // is built. A roll that is added or left out moves whatever is drawn after it.
  const roll = dice(21);
  const dots = (count: number, small: number, large: number, color: string) =>
    Array.from({ length: count }, () => disc(roll(0, size), roll(0, size), roll(small, large), color)).join('');
  // Layers go from back to front: the sky fills the whole picture, so it has to come first. Both
  // star fields are back at [0, 0] at frame 216, so the film can go round; the near one moves 16
  // and the far one 7, which gives depth. The twinkles are timed from 0, 54, 108 and 162, a
  // quarter of the film apart.
  return film({ name: 'stardust', width: size, height: size, frames, rate: 60 }, [
    {
      name: 'sky',
      art:
        box(0, 0, size, size, 0, SKY) +
        disc(150, 200, 330, fade('#322A5E', SKY, 'out')) +
        disc(760, 720, 360, fade('#22305E', SKY, 'out')),
    },
    {
      name: 'far stars',
      art: dots(90, 0.8, 1.6, '#A9B4E0'),
      at: [
        [0, [0, 0]],
        [108, [0, 7]],
        [216, [0, 0]],
      ],
    },
    {
      name: 'near stars',
      art: dots(36, 1.6, 2.6, '#FFFFFF'),
      at: [
        [0, [0, 0]],
        [108, [0, 16]],
        [216, [0, 0]],
      ],
    },
    ...[0, 1, 2, 3].map(
      (i): Layer => ({
        name: 'twinkle',
        art: Array.from({ length: 5 }, () =>
          shape(
            starPath(roll(30, size - 30), roll(30, size - 30), roll(6, 11), 4, 0.24),
            i % 2 ? '#FFFFFF' : '#FFE7AE',
          ),
        ).join(''),
        alpha: flash(i * 54, 150, frames),
      }),
    ),
    ...Array.from({ length: 10 }, (_, i): Layer => {
      // A speck lives 100 frames from t, and t is at most 110, so the last has faded by 210,
      // before the film ends at 216. From y 660 at most, the fall of 210 ends at 870, still inside
      // the picture.
      const [x, y, t] = [roll(20, size - 20), roll(0, size - 240), Math.round(roll(0, 110))];
      return {
        name: 'dust',
        art: disc(0, 0, 2.4, i % 3 ? '#C9D6FF' : '#FFDC83'),
        at: [
          [t, [x, y], 'even'],
          [t + 100, [x - 40, y + 210]],
        ],
        alpha: [
          [t, 0],
          [t + 40, 0.9],
          [t + 100, 0],
        ],
      };
    }),
  ]);
}

/** One launch, 149 frames at 90 a second; it ends in sight, for those who have to wait longer. */
export function splashRocket() {
  const frames = 149;
  const trail = Array.from({ length: 9 }, (_, i): Layer => {
    // Puffs start at 26, 35 and so on up to 98, and take 60 frames to fade. The eighth ends at 149
    // with the film; the ninth would need until 158 and is still in sight when the film stops.
    const t = 26 + i * 9;
    return {
      name: 'puff',
      art: disc(0, 0, 26, i % 2 ? '#FFFFFF' : '#C9D6FF'),
      at: [
        [t, [450, 800 - i * 34]],
        [t + 60, [450 + (i % 2 ? 36 : -36), 850 - i * 26]],
      ],
      size: [
        [0, 0, 'jump'],
        [t, 0.3, 'out'],
        [t + 60, 1.5],
      ],
      alpha: [
        [0, 0, 'jump'],
        [t, 0.6],
        [t + 60, 0],
      ],
    };
  });
  // The trail is listed first, so the rocket flies in front of it. The rocket starts at y 1060,
  // below the picture's 900, rises to 760, sinks to 786 while it is pressed flat, and then leaps
  // to 330.
  return film({ name: 'rocket', width: 900, height: 900, frames, rate: 90 }, [
    ...trail,
    ...flyingRocket(
      210,
      {
        at: [
          [0, [450, 1060], 'out'],
          [30, [450, 760]],
          [46, [450, 786], 'in'],
          [112, [450, 330], 'out'],
          [149, [450, 386]],
        ],
        turn: [
          [0, 0],
          [40, -3],
          [60, 3],
          [100, 0],
          [149, 0],
        ],
        size: [
          [30, 1],
          [46, [1.06, 0.94]],
          [64, [0.95, 1.06]],
          [120, 1],
        ],
      },
      frames,
    ),
  ]);
}

/** While something loads: frames 0 to 48 go round without a seam; the rest is the way off the screen. */
export function loaderRocket() {
  // Whatever moves has to look the same at 0 and at 48. The rocket is back at [200, 190] without a
  // turn, and its flame, which repeats after 8 frames, has gone round six times. A loop that is no
  // multiple of 8 would make the flame jump.
  const [loop, frames] = [48, 82];
  // Streaks fall from y 60 to 330 so that the rocket seems to climb while it hovers. The last one
  // starts at 27 and is gone at 47, a frame before the seam; a start above 28 would be cut off
  // there.
  const streak = (x: number, start: number, length: number): Layer => ({
    name: 'streak',
    art: line(`M0 0V${length}`, C.BLUE_3, 7),
    at: [
      [start, [x, 60], 'even'],
      [start + 20, [x, 330]],
    ],
    alpha: [
      [0, 0, 'jump'],
      [start, 0],
      [start + 8, 0.8],
      [start + 20, 0],
    ],
  });
  return film({ name: 'loader', width: 400, height: 400, frames, rate: 48 }, [
    {
      name: 'moon',
      art:
        disc(0, 0, 150, C.BLUE_1) +
        disc(-58, -52, 20, C.BLUE_2, { alpha: 0.5 }) +
        disc(66, 44, 28, C.BLUE_2, { alpha: 0.5 }) +
        disc(42, -84, 12, C.BLUE_2, { alpha: 0.5 }),
      at: [200, 200],
      size: [
        [loop, 1],
        [frames - 4, 0],
      ],
    },
    streak(88, 0, 46),
    streak(312, 10, 56),
    streak(124, 22, 34),
    streak(280, 27, 40),
    ...flyingRocket(
      176,
      {
        at: [
          [0, [200, 190]],
          [12, [204, 198]],
          [24, [200, 206]],
          [36, [196, 198]],
          [loop, [200, 190]],
          [loop + 12, [200, 232], 'in'],
          [frames - 2, [200, -170]],
        ],
        turn: [
          [0, 0],
          [12, 3],
          [36, -3],
          [loop, 0],
        ],
        size: [
          [loop, 1],
          [loop + 12, [1.1, 0.9]],
          [loop + 20, [0.92, 1.1]],
        ],
      },
      frames,
    ),
  ]);
}

/** Around a trophy: light that flashes here and there, and confetti that drifts down. 3 seconds. */
export function glitter() {
  const frames = 180;
  const roll = dice(7);
  // Twelve papers share five hues, so the first two come three times and the others twice.
  const hues = [C.YELLOW_4, C.BLUE_3, C.PURPLE_3, C.GREEN_3, C.ORANGE_3];
  return film({ name: 'glitter', width: 208, height: 208, frames, rate: 60 }, [
    ...Array.from({ length: 8 }, (_, i): Layer => {
      // Lights stand 45 degrees apart on an oval around (104, 96). Their flashes are timed from (i
      // * 67) % 180, which gives 0, 67, 134, 21, 88, 155, 42 and 109, so the light doesn't simply
      // run round the ring.
      const angle = (i / 8) * 2 * Math.PI;
      return {
        name: 'light',
        art: shape(starPath(0, 0, 11, 4, 0.24), i % 2 ? '#FFCF56' : '#FFFFFF', { line: '#FFBA07', width: 1 }),
        at: [104 + 84 * Math.cos(angle), 96 + 74 * Math.sin(angle)],
        size: flash((i * 67) % frames, 70, frames),
      };
    }),
    ...Array.from({ length: 12 }, (_, i): Layer => {
      // The start is at most 80 and the fall takes 96 frames, so the last paper has faded at 176,
      // before the film ends.
      const [x, start] = [roll(14, 194), Math.round(roll(0, 80))];
      return {
        name: 'paper',
        art: box(-3, -5, 6, 10, 2, hues[i % hues.length] ?? C.YELLOW_4),
        at: [
          [start, [x, 8], 'even'],
          [start + 96, [x + roll(-16, 16), 186]],
        ],
        turn: [
          [start, 0, 'even'],
          [start + 96, roll(-320, 320)],
        ],
        alpha: [
          [0, 0, 'jump'],
          [start, 0],
          [start + 14, 1],
          [start + 76, 1],
          [start + 96, 0],
        ],
      };
    }),
  ]);
}

/** A face that is sorry to see you go: it sinks a little, and one tear falls. 3 seconds. */
export function sorry() {
  const frames = 180;
  // The face is at its lowest from 60 to 120, and the tear falls in just that time; it fades in
  // from 54 and is gone by 122. The face ends as it began, so the film can be repeated.
  return film({ name: 'Circular emoji', width: 240, height: 240, frames, rate: 60 }, [
    { name: 'ground', art: disc(0, 0, 112, C.BLUE_1, { line: C.BLUE_2, width: 4 }), at: [120, 120] },
    {
      name: 'face',
      art: art('pleading-face', 0, 0, 168),
      at: [
        [0, [120, 116]],
        [60, [120, 126]],
        [120, [120, 126]],
        [180, [120, 116]],
      ],
      turn: [
        [0, 0],
        [50, -5],
        [110, 5],
        [180, 0],
      ],
    },
    {
      name: 'tear',
      art: art('droplet', 0, 0, 30),
      at: [
        [60, [158, 134]],
        [120, [166, 196], 'in'],
      ],
      alpha: [
        [54, 0],
        [64, 1],
        [110, 1],
        [122, 0],
      ],
    },
  ]);
}

/** Behind a stone that was just found: rays turn, and stars fly out from the middle. 5 seconds. */
export function stoneStar() {
  const frames = 150;
  const middle = [110, 110] as const;
  // Twelve points make the rays look the same after each 30 degrees. The film turns them by 60,
  // two such steps; an angle that is no multiple of 30 would show a jump at the seam.
  const burst = (size: number, alpha: number) => shape(starPath(0, 0, size, 12, 0.55), C.YELLOW_4, { alpha });
  const star = (size: number) => shape(starPath(0, 0, size, 5, 0.52), '#FFCF56', { line: '#FFBA07', width: size / 7 });
  return film({ name: 'stone star', width: 220, height: 220, frames, rate: 30 }, [
    // A twelfth of a turn later the rays look the same.
    ...[1, -1].map(
      (way): Layer => ({
        name: 'rays',
        art: burst(way > 0 ? 108 : 92, 0.22),
        at: middle,
        turn: [
          [0, 0, 'even'],
          [frames, way * 60],
        ],
      }),
    ),
    {
      name: 'glow',
      art: disc(0, 0, 62, C.YELLOW_3, { alpha: 0.3 }),
      at: middle,
      size: [
        [0, 1],
        [75, 1.15],
        [frames, 1],
      ],
    },
    // Two rounds of eight, half a round apart: when the first is there again, the film is over.
    ...ring(16, 0, 0, 1, 12).map(([x, y], i): Layer => {
      const start = i % 2 ? 75 : 0;
      // Counted by fours, because odd and even already tell the rounds apart: this way each round
      // has small stars that fly out to 92 and large ones that stop at 76.
      const far = i % 4 < 2 ? 92 : 76;
      return {
        name: 'star',
        art: star(i % 4 < 2 ? 9 : 12),
        at: [
          [start, [110 + 30 * x, 110 + 30 * y], 'out'],
          [start + 74, [110 + far * x, 110 + far * y]],
        ],
        size: [
          [start, 0, 'pop'],
          [start + 24, 1],
          [start + 50, 1],
          [start + 74, 0],
        ],
        turn: [
          [start, 0],
          [start + 74, 144],
        ],
      };
    }),
  ]);
}

export { onboarding } from './onboarding.ts';
