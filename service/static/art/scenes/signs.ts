import { CLRS } from '../../../../src/theme/clrs.ts';
import { art, box, dice, disc, glyph, line, shape } from '../kit.ts';
import { badge, object, type Scene, sign } from './scene.ts';

const {
  BLACK,
  WHITE,
  GREY_3,
  GREY_4,
  BLUE_1,
  BLUE_3,
  BLUE_4,
  BLUE_5,
  GREEN_4,
  GREEN_5,
  ORANGE_4,
  YELLOW_2,
  YELLOW_4,
  PURPLE_4,
} = CLRS;

/** Two ticks, one behind the other. */
const ticks =
  (color: string, second = true): Scene =>
  () =>
    line('M3 8.5L7 12.500L14.500 4', color, 2) + (second ? line('M10.500 11.500L11.500 12.500L19 4', color, 2) : '');

const frame =
  (thing: string, ground: string): Scene =>
  (w, h) =>
    box(0, 0, w, h, 24, ground) + art(thing, w / 2, h / 2, w * 0.56);

const googleLogo: Scene = () =>
  line('M17.700 6.300A8 8 0 0 0 5.100 8', '#EA4335', 3.4) +
  line('M5.100 8A8 8 0 0 0 5.100 16', '#FBBC05', 3.4) +
  line('M5.100 16A8 8 0 0 0 17.200 18.100', '#34A853', 3.4) +
  line('M17.200 18.100A8 8 0 0 0 20 12H12.800', '#4285F4', 3.4);

/** Faint school things, strewn over the whole screen. */
const chatGround: Scene = (w, h) => {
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
  const step = 62.5;
  let out = '';
  for (let row = 0; row * step < h; row++)
    for (let column = 0; column * step < w; column++) {
      const thing = things[(row * 5 + column * 3) % things.length] ?? 'star';
      const x = (column + 0.5) * step + (row % 2 ? 14 : -14) + roll(-6, 6);
      out += glyph(thing, x, (row + 0.5) * step + roll(-8, 8), 26, '#D68100', { turn: roll(-25, 25), alpha: 0.13 });
    }
  return out;
};

export const signs = {
  system_icon_back: sign('arrow-left-bold', BLACK),
  system_icon_book: sign('book-open-bold', BLACK),
  system_icon_calendar: sign('calendar-blank-bold', BLACK),
  system_icon_chart: sign('chart-line-up-bold', BLACK),
  system_icon_check: sign('check-bold', BLACK),
  system_icon_cross: sign('x-bold', BLACK),
  system_icon_down: sign('caret-down-bold', BLACK),
  system_icon_edit: sign('pencil-simple-bold', BLACK),
  system_icon_health_check: sign('clipboard-text-bold', BLACK),
  system_icon_info: sign('info-bold', BLACK),
  system_icon_left: sign('caret-left-bold', BLACK),
  system_icon_lock: sign('lock-simple-fill', BLACK),
  system_icon_mail: sign('envelope-simple-bold', BLACK),
  system_icon_more_vertical: sign('dots-three-vertical-bold', BLACK),
  system_icon_next: sign('arrow-right-bold', BLACK),
  system_icon_phone: sign('phone-bold', BLACK),
  system_icon_pin: sign('map-pin-bold', BLACK),
  system_icon_plus: sign('plus-bold', BLACK),
  system_icon_right: sign('caret-right-bold', BLACK),
  system_icon_share_2: sign('share-network-bold', BLACK),
  system_icon_star: sign('star-fill', BLACK),
  system_icon_whatsapp_2: sign('whatsapp-logo-bold', BLACK),

  snackbar_tick: badge('check-bold', WHITE, GREEN_5),
  search: sign('magnifying-glass-bold', BLACK),
  checkbox_tick: sign('check-bold', WHITE),
  discount_percentage: badge('percent-bold', GREEN_5),
  alert: badge('bell-ringing-fill', ORANGE_4),

  apple_login_logo: sign('apple-logo-fill', BLACK),
  facebook_login_logo: sign('facebook-logo-fill', '#1877F2'),
  google_login_logo: googleLogo,
  email_login_logo: sign('envelope-simple-fill', ORANGE_4),
  camera_frame: frame('camera-with-flash', BLUE_1),
  photo_frame: frame('framed-picture', '#FFE9DD'),

  camera: sign('camera-fill', GREY_4),
  send: sign('paper-plane-right-fill', BLACK),
  camera_icon: sign('camera-bold', BLUE_5),
  send_icon: sign('paper-plane-tilt-fill', BLUE_5),
  share_icon: sign('share-fat-fill', BLUE_5),
  sent: ticks(GREY_3, false),
  received: ticks(GREY_3),
  read: ticks(BLUE_4),
  chat_background: chatGround,

  close: sign('x-bold', BLACK),
  arrow_left_circle: sign('arrow-circle-left-fill', BLUE_5),
  workseet_cross: sign('x-bold', WHITE),
  worsheet_cross_circle: badge('x-bold', BLUE_5, WHITE, 0.55),
  worksheet_home: sign('house-fill', WHITE),
  worksheet_untimed: (w, h) => glyph('timer-bold', w / 2, h / 2, 13, BLUE_5),
  worksheet_view_all: (w, h) => glyph('squares-four-fill', w / 2, h / 2, 7.5, BLUE_5),
  more_dots: () => [2, 6, 10].map((y) => disc(2, y, 1.5, GREY_4)).join(''),
  exclamation_round: badge('exclamation-mark-bold', ORANGE_4),
  blue_arrow: badge('caret-right-bold', BLUE_3, WHITE, 0.6),
  quote_start: (w, h) => glyph('quotes-fill', w / 2, h / 2, 23, BLUE_3, { turn: 180 }),
  quote_end: (w, h) => glyph('quotes-fill', w / 2, h / 2, 23, BLUE_3),
  double_arrow_left: (w, h) => glyph('caret-double-left-bold', w / 2, h / 2, 23, WHITE),
  tick: () => line('M3 8.500L8.500 13.200L19 3', WHITE, 3.6),
  power_rating: () =>
    shape('M8.200 0.800L1 10.200H5.600L4.200 17.200L12 7.200H7.200Z', YELLOW_4, { line: YELLOW_4, width: 1 }),
  warning: object('warning'),
  crown: object('crown'),
  chart: object('chart-increasing'),

  coding_approach_understanding: badge('magnifying-glass-bold', BLUE_4, WHITE, 0.6),
  coding_approach_evaluation: badge('scales-bold', ORANGE_4, WHITE, 0.6),
  coding_approach_solutions: badge('lightbulb-bold', YELLOW_4, BLACK, 0.6),
  coding_approach_testing_ideas: badge('flask-bold', PURPLE_4, WHITE, 0.6),
  coding_approach_findings: badge('flag-banner-bold', GREEN_4, BLACK, 0.6),

  goal_correct: badge('check-bold', GREEN_5, WHITE, 0.68),
  goal_incorrect: badge('x-bold', '#F8312F', WHITE, 0.62),
  goal_unattempted: badge('minus-bold', GREY_3, WHITE, 0.68),
  certified_check: sign('seal-check-fill', GREEN_5),
  cloud: (w, h) => {
    const ground = `M6 ${h}A8 8 0 0 1 9 ${h - 14}A12 12 0 0 1 30 ${h - 18}A13 13 0 0 1 53 ${h - 15}A8 8 0 0 1 ${w - 6} ${h}Z`;
    return (
      shape(ground, WHITE) +
      shape(`M14 ${h}A8 8 0 0 1 24 ${h - 8}A9 9 0 0 1 40 ${h - 7}A8 8 0 0 1 50 ${h}Z`, YELLOW_2, { alpha: 0.35 })
    );
  },
} satisfies Record<string, Scene>;
