/** Draws the short films of the course pages, frame by frame; ffmpeg puts them together. */
import { spawn } from 'node:child_process';
import { art, box, disc, fade, line, words } from '../../service/static/art/kit.ts';
import { svg, toPng } from '../../service/static/art/png.ts';
import { CLRS as C } from '../../src/theme/clrs.ts';

/**
 * Frames per second, for the number of frames drawn as well as for ffmpeg: if the two differed, a
 * film would run too fast or too slow.
 */
const RATE = 15;
const FOLDER = new URL('../../service/static/films/', import.meta.url).pathname;

/** 0 before `from`, 1 after `to`, and smooth between them; times run from 0 to 1. */
const passed = (time: number, from: number, to: number) => {
  // The clamp comes first, because the curve below is only meant for 0 to 1. A share of 0.25 gives
  // 0.16, 0.5 gives 0.5: slow at both ends, quickest in the middle.
  const share = Math.min(1, Math.max(0, (time - from) / (to - from)));
  return share * share * (3 - 2 * share);
};
const text = (word: string, x: number, y: number, size: number, color: string = C.BLACK, alpha = 1) =>
  `<g opacity="${alpha}">${words(word, x, y, { size, color })}</g>`;
/**
 * `talks` is 1 or 0 and scales the width of the green frame, so a silent face has a frame of width
 * 0.
 */
const tile = (x: number, y: number, face: string, color: string, talks: number) =>
  box(x, y, 132, 132, 18, color, { line: C.GREEN_4, width: 6 * talks }) + art(face, x + 66, y + 74, 104);

/** Teacher and child look at four threes, until it is the child who says what they make. */
const classFilm = (time: number) => {
  const dots = Array.from({ length: 12 }, (_, i) => {
    // Each dot starts 0.035 after the one before. The last, `i` = 11, grows from 0.465 to 0.525
    // and is done before the answer comes at 0.62.
    const grown = passed(time, 0.08 + i * 0.035, 0.14 + i * 0.035);
    return disc(
      150 + (i % 4) * 84,
      182 + Math.floor(i / 4) * 84,
      30 * grown,
      [C.BLUE_4, C.ORANGE_4, C.PURPLE_4][Math.floor(i / 4)] ?? C.BLUE_4,
    );
  });
  // Also serves as a switch: as soon as it is above 0 the sum moves from 276 to 238, which makes
  // room for the 12.
  const answer = passed(time, 0.62, 0.7);
  return (
    box(0, 0, 720, 512, 0, fade('#ECF8FF', '#8DD5F1')) +
    box(28, 28, 500, 456, 24, C.WHITE) +
    text('3 × 4 =', answer ? 238 : 276, 108, 54) +
    text('12', 386, 108, 54 * (0.6 + 0.4 * answer), C.GREEN_5, answer) +
    dots.join('') +
    tile(560, 28, 'woman-teacher-medium', C.YELLOW_2, time < 0.3 ? 1 : 0) +
    tile(560, 180, 'girl-medium', C.PURPLE_2, time > 0.5 && time < 0.8 ? 1 : 0) +
    art('sparkles', 626, 400, 110 * answer)
  );
};

/** Each block that is put below the others makes the rocket do one thing more. */
const BLOCKS = [
  ['when clicked', C.YELLOW_4],
  ['turn 45°', C.BLUE_4],
  ['fly 100 steps', C.GREEN_4],
  ['say “Hello!”', C.PURPLE_4],
] as const;
const codingFilm = (time: number) => {
  const blocks = BLOCKS.map(([label, color], i) => {
    // A block slides in from 30 to the left while it appears. The last is in place at 0.48, before
    // the rocket stirs at 0.55.
    const there = passed(time, 0.04 + i * 0.12, 0.12 + i * 0.12);
    return `<g opacity="${there}">${box(44 - 30 * (1 - there), 62 + i * 86, 270, 72, 16, color)}${words(label, 66, 108 + i * 86, { size: 27, color: C.WHITE, side: 'start' })}</g>`;
  });
  // One after the other, in the order of the blocks: the flight starts at 0.64, just where the
  // turn ends, and the greeting waits until 0.82.
  const [turned, flown, said] = [passed(time, 0.55, 0.64), passed(time, 0.64, 0.8), passed(time, 0.82, 0.88)];
  // The stars' places come from multiplying and taking remainders, not from chance: they have to
  // be the same in each frame, or the sky would flicker.
  return (
    box(0, 0, 720, 512, 0, '#F3F6FC') +
    blocks.join('') +
    box(352, 36, 336, 440, 24, fade('#322A5E', '#1D1B33')) +
    [...Array(18).keys()]
      .map((i) => disc(372 + ((i * 97) % 300), 60 + ((i * 61) % 390), 1.5 + (i % 3), C.WHITE))
      .join('') +
    art('rocket', 440 + 130 * flown, 380 - 180 * flown, 104, { turn: -45 + 45 * turned }) +
    `<g opacity="${said}">${box(420, 66, 170, 66, 20, C.WHITE)}${words('Hello!', 505, 110, { size: 32, color: C.BLACK })}</g>`
  );
};

/** The weeks go by, and what was learned stays. */
const WEEKS = ['Counting', 'Shapes', 'Fractions', 'Decimals', 'Angles', 'Graphs'];
const progressFilm = (time: number) => {
  const moved = 300 * passed(time, 0.1, 0.9);
  return (
    box(0, 0, 640, 310, 0, '#F6F6F6') +
    line(`M-20 92H660`, C.GREY_2, 5) +
    WEEKS.map((week, i) => {
      // The weeks lie 168 apart and move left together by 300. The last goes from 950 to 650, so
      // at the end its card, 580 to 720, is still cut by the right edge at 640.
      const x = 110 + i * 168 - moved;
      const done = passed(time, 0.08 + i * 0.13, 0.15 + i * 0.13);
      return (
        disc(x, 92, 17, C.GREY_2) +
        disc(x, 92, 17 * done, C.GREEN_4) +
        box(x - 70, 130, 140, 120, 14, C.WHITE) +
        words(week, x, 166, { size: 20, color: C.BLACK }) +
        box(x - 50, 184, 100, 10, 5, C.GREY_2) +
        box(x - 50, 184, 100 * done, 10, 5, C.BLUE_4) +
        art('star', x, 222, 30 * done)
      );
    }).join('')
  );
};

/** Three sums on a phone; the answer is typed and pays a coin. */
const SUMS = ['7 + 8', '6 × 4', '50 − 17'];
const ANSWERS = ['15', '24', '33'];
const mentalFilm = (time: number) => {
  // Each sum has a third of the film, and `at` runs from 0 to 1 within it. At time 0.5 it is the
  // second sum, half way through. The limit of 2 keeps a time of exactly 1 in the last sum.
  const round = Math.min(2, Math.floor(time * 3));
  const at = time * 3 - round;
  const answer = ANSWERS[round] ?? '';
  // First one digit, then the whole answer: for 24 the field shows nothing, 2 from 0.35 and 24
  // from 0.55.
  const typed = at > 0.55 ? answer : at > 0.35 ? answer.slice(0, 1) : '';
  const keys = [...'123456789'].map((key, i) => {
    // The digit typed last is lit until 0.7. With 33 the same key stays lit through both strokes.
    const isDown = typed.endsWith(key) && at < 0.7;
    const [x, y] = [30 + (i % 3) * 82, 300 + Math.floor(i / 3) * 78];
    return (
      box(x, y, 72, 66, 16, isDown ? C.YELLOW_4 : '#433B6B') + words(key, x + 36, y + 45, { size: 34, color: C.WHITE })
    );
  });
  // The steps follow the typing: the frame turns green after 0.6, the coin grows from 0.62 and
  // rises from 0.65.
  return (
    box(0, 0, 296, 600, 0, fade('#322A5E', '#1D1B33')) +
    words(SUMS[round] ?? '', 148, 150, { size: 54, color: C.WHITE }) +
    box(78, 190, 140, 72, 18, '#433B6B', { line: at > 0.6 ? C.GREEN_4 : C.PURPLE_4, width: 4 }) +
    words(typed, 148, 242, { size: 44, color: C.WHITE }) +
    keys.join('') +
    art('coin', 148, 90 - 40 * passed(at, 0.65, 0.95), 46 * passed(at, 0.62, 0.75))
  );
};

/** A tower grows from below; only then does the star hold. */
const BRICKS = ['1 + 1', '3 × 4', '½', '0.25', 'x + 2'];
const towerFilm = (time: number) =>
  box(0, 0, 248, 360, 0, '#ECF8FF') +
  line('M20 334H228', C.BLUE_6, 6) +
  BRICKS.map((label, i) => {
    // A brick falls for 0.1 and the next starts 0.13 after it, so one has landed before another
    // moves. The last lands at 0.65, the star comes at 0.72.
    const fallen = passed(time, 0.03 + i * 0.13, 0.13 + i * 0.13);
    const width = 176 - i * 20;
    // Bricks are 49 high and 52 apart, which leaves a gap of 3. The second starts at 282 − 52 −
    // 260 = −30 and comes to rest at 230.
    const y = 282 - i * 52 - 260 * (1 - fallen);
    return (
      box(124 - width / 2, y, width, 49, 10, [C.ORANGE_4, C.YELLOW_4, C.GREEN_4, C.BLUE_4, C.PURPLE_4][i] ?? C.BLUE_4) +
      words(label, 124, y + 34, { size: 25, color: C.WHITE })
    );
  }).join('') +
  art('glowing-star', 124, 44, 58 * passed(time, 0.72, 0.82));

type Film = { width: number; height: number; seconds: number; draw: (time: number) => string };
/**
 * The key is the name of the written file, and its ending chooses between the two encodings below.
 */
const FILMS: Record<string, Film> = {
  'trel-math.mp4': { width: 720, height: 512, seconds: 5, draw: classFilm },
  'trel-codig.mp4': { width: 720, height: 512, seconds: 5, draw: codingFilm },
  'progress-timeline.mp4': { width: 640, height: 310, seconds: 5, draw: progressFilm },
  'Mental Math Video_Compressed.mp4': { width: 296, height: 600, seconds: 6, draw: mentalFilm },
  'foundation-e54ca278f7763a82011c9a2fe1f692bc.gif': { width: 248, height: 360, seconds: 4, draw: towerFilm },
};

/**
 * `yuv420p` halves the colour's resolution both ways, so width and height must be even.
 * `faststart` puts the index in front, and a browser can play before it has the whole file.
 */
const MP4 = '-c:v libx264 -preset veryslow -crf 26 -pix_fmt yuv420p -movflags +faststart'.split(' ');
/**
 * The frames are needed twice, hence the split: once to choose 48 colours for the whole film, once
 * to be drawn with them.
 */
const GIF = ['-vf', 'split[a][b];[a]palettegen=max_colors=48[p];[b][p]paletteuse=dither=none'];

for (const [name, { width, height, seconds, draw }] of Object.entries(FILMS)) {
  const input = ['-y', '-loglevel', 'error', '-f', 'image2pipe', '-framerate', `${RATE}`, '-i', '-'];
  // No shell reads this line, so a file name with spaces stays one argument.
  const made = spawn('ffmpeg', [...input, ...(name.endsWith('.gif') ? GIF : MP4), FOLDER + name], {
    stdio: ['pipe', 'inherit', 'inherit'],
  });
  const frames = seconds * RATE;
  // Frames are awaited one by one, since ffmpeg takes them in the order they arrive. With 75
  // frames the last time is 74/75: 1 itself is not drawn.
  for (let frame = 0; frame < frames; frame++)
    made.stdin.write(await toPng(svg(width, height, draw(frame / frames)), 1));
  // ffmpeg finishes the file only when its input ends; without this the wait below would not end.
  made.stdin.end();
  await new Promise((done) => made.on('close', done));
}
