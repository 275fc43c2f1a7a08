/*
 * Draws covers, small logos and a few single marks about recognition and reach, each as a function
 * from width and height to SVG markup. The covers share one opaque ground, a gradient with a pale
 * burst, and hand the same width and height on to an inner drawing that is painted over it. Most
 * of the text logos come from one builder that puts a seal on the left and lines of text beside
 * it. Nothing is drawn while the module loads beyond building these functions; markup is made when
 * a scene is called, and later strings in a sum cover earlier ones.
 */
import { CLRS as C } from '../../../../src/theme/clrs.ts';
import { art, box, disc, fade, glyph, line, put, shape, words } from '../kit.ts';
import { INK, rocket, rocketFlame, star, starPath } from '../shapes.ts';
import { object, type Scene } from './scene.ts';

/** A seal with a sign, the mark of all who vouch for the service. */
const seal = (x: number, y: number, r: number, ground: string, sign: string) =>
  shape(starPath(x, y, r, 12, 0.84), ground, { line: ground, width: r * 0.1 }) +
  disc(x, y, r * 0.66, C.WHITE) +
  glyph(sign, x, y, r * 0.95, ground);

/**
 * The seal fills a square as high as the picture, so the text starts at `h + 5`. The lines are
 * centred as a block: with two lines of size 20 the baselines fall at h/2 - 4.3 and h/2 + 18.7,
 * where 0.36 of the size lowers each baseline so that the letters, not their feet, sit around the
 * middle. The width is ignored, so long text is neither wrapped nor shrunk and `size` has to be
 * chosen to fit.
 */
const wordmark =
  (ground: string, sign: string, lines: string[], size: number): Scene =>
  (_, h) =>
    seal(h / 2, h / 2, h / 2 - 2, ground, sign) +
    lines
      .map((text, i) =>
        words(text, h + 5, h / 2 + size * 0.36 + (i - (lines.length - 1) / 2) * size * 1.15, {
          size,
          color: ground,
          side: 'start',
        }),
      )
      .join('');

/**
 * The gradient box is opaque and must come first; `inside` comes last so that the burst never
 * veils it.
 */
const cover =
  (from: string, to: string, inside: Scene): Scene =>
  (w, h) =>
    box(0, 0, w, h, 0, fade(from, to)) +
    shape(starPath(w / 2, h / 2, 230, 20, 0.62), C.WHITE, { alpha: 0.12 }) +
    inside(w, h);

/**
 * Here (x, y) is the top left corner, not the centre. The text rules sit at shares of the paper,
 * so on 200 by 150 the heading rule runs from 50 to 150 at 42 down, while the frame keeps a fixed
 * inset of 8. Both sides must therefore stay well above 16.
 */
const certificate = (x: number, y: number, w: number, h: number, color: string) =>
  box(x + 4, y + 6, w, h, 10, INK, { alpha: 0.22 }) +
  box(x, y, w, h, 10, C.WHITE) +
  box(x + 8, y + 8, w - 16, h - 16, 5, 'none', { line: color, width: 2 }) +
  line(`M${x + w * 0.25} ${y + h * 0.28}H${x + w * 0.75}`, color, 6) +
  line(
    `M${x + w * 0.18} ${y + h * 0.46}H${x + w * 0.82}M${x + w * 0.26} ${y + h * 0.58}H${x + w * 0.74}`,
    '#C6CEE6',
    4,
  );

const chart: Scene = (w, h) => {
  // The second value is the bar's height in points, not a figure that gets scaled.
  const bars = [
    ['Others', 62, C.BLUE_2],
    ['Seniors', 88, C.BLUE_3],
    ['Tovalen', 140, C.YELLOW_4],
  ] as const;
  // The bars grow up from a common foot at `h - 52`. The crown is placed by hand for the third
  // bar: that bar spans 242 to 294, so its middle is 268, and its top at `h - 192` meets the
  // crown's lower edge at `h - 191`. Changing that bar's height or the order of the bars means
  // moving the crown too.
  return (
    box(28, 20, w - 56, h - 40, 18, C.WHITE) +
    [0, 1, 2, 3].map((i) => line(`M52 ${58 + i * 40}H${w - 52}`, '#E4EAF6', 1.5)).join('') +
    bars
      .map(
        ([name, high, color], i) =>
          box(78 + i * 82, h - 52 - high, 52, high, 8, color) +
          words(name, 104 + i * 82, h - 32, { size: 13, color: INK, weight: 500 }),
      )
      .join('') +
    art('crown', 268, h - 208, 34)
  );
};

export const credibility = {
  accreditation_cover: cover(
    C.GREEN_3,
    C.GREEN_5,
    (w, h) =>
      certificate(w / 2 - 100, 36, 200, 150, C.GREEN_5) +
      art('atom-symbol', 52, 70, 52) +
      art('microscope', w - 50, 74, 58) +
      seal(w / 2, h - 52, 34, C.ORANGE_4, 'check-bold'),
  ),
  award_cover: cover(
    C.YELLOW_2,
    C.YELLOW_4,
    (w, h) =>
      art('trophy', w / 2, h / 2, 156) +
      art('confetti-ball', 64, h - 66, 68) +
      art('party-popper', w - 64, h - 66, 68, { flip: true }) +
      put(star('gold'), 76, 62, 38, { turn: -12 }) +
      put(star('gold'), w - 76, 62, 38, { turn: 12 }),
  ),
  edu_forum_cover: cover(
    C.BLUE_3,
    C.BLUE_6,
    (w, h) =>
      art('globe-showing-asia-australia', w / 2, h / 2 - 14, 132) +
      art('graduation-cap', w / 2, 48, 100) +
      box(w / 2 - 72, h - 66, 144, 40, 20, C.YELLOW_4) +
      words('TOP 50', w / 2, h - 38, { size: 24, color: INK, spacing: 1 }),
  ),
  investor_cover: cover(
    C.PURPLE_2,
    C.PURPLE_4,
    (w, h) =>
      art('handshake', w / 2, h / 2 + 26, 142) +
      art('chart-increasing', 66, 74, 70) +
      art('seedling', w - 62, 74, 66) +
      put(rocketFlame() + rocket(), w / 2, 62, 76),
  ),
  students_200k_cover: cover(C.ORANGE_2, C.ORANGE_4, (w, h) => {
    const faces = [
      'girl-medium',
      'boy-medium-dark',
      'child-medium-light',
      'girl-dark',
      'boy-light',
      'girl-medium-light',
      'boy-medium',
      'child-medium-dark',
    ];
    // Faces are 66 wide but only 44 apart, so each one overlaps the one before it; odd places
    // stand 28 points higher, which makes two rows.
    const crowd = faces.map((face, i) => art(face, 34 + i * 44, h - (i % 2 ? 70 : 42), 66)).join('');
    return `${words('200,000+', w / 2, 84, { size: 58, color: C.WHITE })}${words('students', w / 2, 116, { size: 24, color: C.ORANGE_1 })}${crowd}`;
  }),
  available_countries: cover(C.BLUE_2, C.BLUE_4, (w, h) => {
    // These are fixed points while the map is centred by `w` and `h`, so another picture size
    // would shift the map under its pins.
    const pins = [
      [118, 76],
      [140, 118],
      [206, 70],
      [222, 104],
      [252, 88],
      [262, 128],
    ];
    return (
      art('world-map', w / 2, h / 2, 232) +
      pins.map(([x = 0, y = 0]) => glyph('map-pin-fill', x, y, 34, '#F8312F')).join('')
    );
  }),
  brackmoor_chart_cover: cover(C.BLUE_4, C.BLUE_6, chart),

  google_certificate: (w, h) =>
    certificate(4, 8, w - 8, h - 16, C.BLUE_5) +
    shape(starPath(w - 18, h - 18, 12, 10, 0.82), '#EA4335') +
    glyph('google-logo-bold', w - 18, h - 18, 13, C.WHITE),
  brackmoor_logo: (w, h) =>
    box(0, 0, w, h, 14, C.BLUE_6) +
    words('B', w / 2 - 3, h / 2 + 16, { size: 46, color: C.WHITE }) +
    disc(w - 14, h - 18, 4.5, C.YELLOW_4),
  accreditation_logo: wordmark(C.GREEN_5, 'atom-bold', ['STEM', 'certified'], 10.5),
  // Opposite turns plus the flip make the right branch an exact mirror of the left one.
  award_certificate: (w, h) =>
    art('trophy', w / 2, h / 2, 40) +
    glyph('plant-bold', 16, h / 2, 30, C.YELLOW_5, { turn: -20 }) +
    glyph('plant-bold', w - 16, h / 2, 30, C.YELLOW_5, { turn: 20, flip: true }),
  edu_forum_logo: wordmark(C.PURPLE_6, 'graduation-cap-fill', ['World Forum', 'of Education'], 13.5),
  investor_logo: wordmark(C.ORANGE_5, 'trend-up-bold', ['Oakline'], 19),
  global_presence: object('globe-showing-europe-africa'),
  star_struck_emoji: object('star-struck'),

  cambridge_international_logo: (_w, h) =>
    glyph('shield-chevron-fill', 8, h / 2, 17, '#F8312F') +
    words('INTERNATIONAL', 18, h / 2 + 3.5, { size: 10, color: INK, side: 'start', spacing: 0.4 }),
  cbse_logo: (w, h) =>
    seal(w / 2, 21, 20, C.BLUE_5, 'book-open-fill') + words('CBSE', w / 2, h - 1, { size: 14, color: C.BLUE_6 }),
  common_core_logo: wordmark(C.BLUE_6, 'stack-fill', ['Common', 'Core'], 20),
  icse_logo: (w, h) =>
    box(0, 0, w, h, 10, C.ORANGE_5) +
    glyph('graduation-cap-fill', w / 2, 15, 22, C.WHITE) +
    words('ICSE', w / 2, h - 8, { size: 13, color: C.WHITE }),
} satisfies Record<string, Scene>;
