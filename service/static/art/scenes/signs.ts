/*
 * Maps the names of interface signs, such as arrows, ticks, logins and chat marks, to functions
 * that return their SVG markup. sign and object size the drawing by the smaller side of the
 * picture and badge adds a round ground, so those entries adapt to another size. Entries that call
 * glyph, line, disc or shape themselves use sizes in points, and some of them ignore width and
 * height. chatGround fills a whole area by stepping through a grid and giving each cell a sign
 * with a slightly thrown place and turn.
 */
import { CLRS as C } from '../../../../src/theme/clrs.ts';
import { art, box, dice, disc, glyph, line, shape } from '../kit.ts';
import { badge, object, type Scene, sign } from './scene.ts';

/** Two ticks, one behind the other. */
const ticks =
  (color: string, second = true): Scene =>
  () =>
    line('M3 8.5L7 12.500L14.5 4', color, 2) + (second ? line('M10.5 11.500L11.5 12.500L19 4', color, 2) : '');

const frame =
  (thing: string, ground: string): Scene =>
  (w, h) =>
    box(0, 0, w, h, 24, ground) + art(thing, w / 2, h / 2, w * 0.56);

/**
 * Drawn in fixed points round 12, 12 with a radius of 8. Each stroke starts where the one before
 * ends, so a shared end point has to be moved in both.
 */
const googleLogo: Scene = () =>
  line('M17.7 6.300A8 8 0 0 0 5.1 8', '#EA4335', 3.4) +
  line('M5.1 8A8 8 0 0 0 5.1 16', '#FBBC05', 3.4) +
  line('M5.1 16A8 8 0 0 0 17.2 18.1', '#34A853', 3.4) +
  line('M17.2 18.100A8 8 0 0 0 20 12H12.8', '#4285F4', 3.4);

/** Faint school things, strewn over the whole screen. */
const chatGround: Scene = (w, h) => {
  // The throws are taken in a fixed order for each cell: x, then y, then turn. A call added in
  // between would shift the throws that follow and so the whole pattern.
  const roll = dice(7);
  const things = [
    'pencil',
    'rocket-launch',
    'planet',
    'function',
    'triangle',
    'star',
    'math-operations',
    'book-open',
    'lightbulb',
    'cube',
    'percent',
    'ruler',
    'puzzle-piece',
    'chat-circle-dots',
    'pi',
    'cloud',
  ];
  // A cell is drawn while its left and top edges are inside the picture, so the grid reaches the
  // far edges: a width of 375 gives 6 columns, 400 gives 7.
  const step = 62.5;
  let out = '';
  for (let row = 0; row * step < h; row++)
    for (let column = 0; column * step < w; column++) {
      // With 16 things and steps of 3, a row shows each thing once before it repeats, and the next
      // row starts 5 further on. The length of the list matters for this: with 15 things a row
      // would be back at its start after 5 cells. The 'star' after it is there for the types.
      const thing = things[(row * 5 + column * 3) % things.length] ?? 'star';
      const x = (column + 0.5) * step + (row % 2 ? 14 : -14) + roll(-6, 6);
      out += glyph(thing, x, (row + 0.5) * step + roll(-8, 8), 26, '#D68100', { turn: roll(-25, 25), alpha: 0.13 });
    }
  return out;
};

/**
 * sent, received and read form a series: one grey tick, two grey ticks, two blue ones.
 */
export const signs = {
  system_icon_back: sign('arrow-left-bold', C.BLACK),
  system_icon_book: sign('book-open-bold', C.BLACK),
  system_icon_calendar: sign('calendar-blank-bold', C.BLACK),
  system_icon_chart: sign('chart-line-up-bold', C.BLACK),
  system_icon_check: sign('check-bold', C.BLACK),
  system_icon_cross: sign('x-bold', C.BLACK),
  system_icon_down: sign('caret-down-bold', C.BLACK),
  system_icon_edit: sign('pencil-simple-bold', C.BLACK),
  system_icon_health_check: sign('clipboard-text-bold', C.BLACK),
  system_icon_info: sign('info-bold', C.BLACK),
  system_icon_left: sign('caret-left-bold', C.BLACK),
  system_icon_lock: sign('lock-key-fill', C.BLACK),
  system_icon_mail: sign('envelope-simple-bold', C.BLACK),
  system_icon_more_vertical: sign('dots-three-vertical-bold', C.BLACK),
  system_icon_next: sign('arrow-right-bold', C.BLACK),
  system_icon_phone: sign('phone-bold', C.BLACK),
  system_icon_pin: sign('map-pin-bold', C.BLACK),
  system_icon_plus: sign('plus-bold', C.BLACK),
  system_icon_right: sign('caret-right-bold', C.BLACK),
  system_icon_share_2: sign('share-network-bold', C.BLACK),
  system_icon_star: sign('star-fill', C.BLACK),
  system_icon_whatsapp_2: sign('whatsapp-logo-bold', C.BLACK),

  snackbar_tick: badge('check-bold', C.WHITE, C.GREEN_5),
  search: sign('magnifying-glass-bold', C.BLACK),
  checkbox_tick: sign('check-bold', C.WHITE),
  discount_percentage: badge('percent-bold', C.GREEN_5),
  alert: badge('bell-ringing-fill', C.ORANGE_4),

  apple_login_logo: sign('apple-logo-fill', C.BLACK),
  facebook_login_logo: sign('facebook-logo-fill', '#1877F2'),
  google_login_logo: googleLogo,
  email_login_logo: sign('envelope-simple-fill', C.ORANGE_4),
  camera_frame: frame('camera-with-flash', C.BLUE_1),
  photo_frame: frame('framed-picture', '#FFE9DD'),

  camera: sign('camera-fill', C.GREY_4),
  send: sign('paper-plane-right-fill', C.BLACK),
  camera_icon: sign('camera-bold', C.BLUE_5),
  send_icon: sign('paper-plane-tilt-fill', C.BLUE_5),
  share_icon: sign('share-fat-fill', C.BLUE_5),
  sent: ticks(C.GREY_3, false),
  received: ticks(C.GREY_3),
  read: ticks(C.BLUE_4),
  chat_background: chatGround,

  close: sign('x-bold', C.BLACK),
  arrow_left_circle: sign('arrow-circle-left-fill', C.BLUE_5),
  workseet_cross: sign('x-bold', C.WHITE),
  worsheet_cross_circle: badge('x-bold', C.BLUE_5, C.WHITE, 0.55),
  worksheet_home: sign('house-fill', C.WHITE),
  // The size is fixed in points, where sign would follow the smaller side.
  worksheet_untimed: (w, h) => glyph('timer-bold', w / 2, h / 2, 13, C.BLUE_5),
  worksheet_view_all: (w, h) => glyph('squares-four-fill', w / 2, h / 2, 7.5, C.BLUE_5),
  more_dots: () => [2, 6, 10].map((y) => disc(2, y, 1.5, C.GREY_4)).join(''),
  exclamation_round: badge('exclamation-mark-bold', C.ORANGE_4),
  blue_arrow: badge('caret-right-bold', C.BLUE_3, C.WHITE, 0.6),
  // The same glyph as quote_end, turned by half a circle to open the quote.
  quote_start: (w, h) => glyph('quotes-fill', w / 2, h / 2, 23, C.BLUE_3, { turn: 180 }),
  quote_end: (w, h) => glyph('quotes-fill', w / 2, h / 2, 23, C.BLUE_3),
  double_arrow_left: (w, h) => glyph('caret-double-left-bold', w / 2, h / 2, 23, C.BLUE_5),
  tick: () => line('M3 8.500L8.5 13.200L19 3', C.WHITE, 3.6),
  power_rating: () =>
    shape('M8.2 0.800L1 10.200H5.600L4.2 17.200L12 7.200H7.200Z', C.YELLOW_4, { line: C.YELLOW_4, width: 1 }),
  warning: object('warning'),
  crown: object('crown'),
  chart: object('chart-increasing'),

  coding_approach_understanding: badge('magnifying-glass-bold', C.BLUE_4, C.WHITE, 0.6),
  coding_approach_evaluation: badge('scales-bold', C.ORANGE_4, C.WHITE, 0.6),
  coding_approach_solutions: badge('lightbulb-bold', C.YELLOW_4, C.BLACK, 0.6),
  coding_approach_testing_ideas: badge('flask-bold', C.PURPLE_4, C.WHITE, 0.6),
  coding_approach_findings: badge('flag-banner-bold', C.GREEN_4, C.BLACK, 0.6),

  goal_correct: badge('check-bold', C.GREEN_5, C.WHITE, 0.68),
  goal_incorrect: badge('x-bold', '#F8312F', C.WHITE, 0.62),
  goal_unattempted: badge('minus-bold', C.GREY_3, C.WHITE, 0.68),
  certified_check: sign('seal-check-fill', C.GREEN_5),
  cloud: (w, h) => {
    // Heights count from the lower edge, so a taller picture leaves its extra room above. Only the
    // right end follows w: at 64 the last arc spans 5 across and 15 down, about 15.8, just under
    // twice its radius of 8. Past that SVG enlarges the radius and the bulge changes.
    const ground = `M6 ${h}A8 8 0 0 1 9 ${h - 14}A12 12 0 0 1 30 ${h - 18}A13 13 0 0 1 53 ${h - 15}A8 8 0 0 1 ${w - 6} ${h}Z`;
    return (
      shape(ground, C.WHITE) +
      shape(`M14 ${h}A8 8 0 0 1 24 ${h - 8}A9 9 0 0 1 40 ${h - 7}A8 8 0 0 1 50 ${h}Z`, '#DCEBFA')
    );
  },
} satisfies Record<string, Scene>;
