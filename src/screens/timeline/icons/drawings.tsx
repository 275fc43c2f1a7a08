/*
 * Holds the timeline's icons as vector data, built from a few helpers that return path strings or
 * styled shapes. Each picture is a width, a height and a list of shapes in which later ones are
 * painted over earlier ones, so the order of a list matters. Shapes without a fill, such as the
 * disc of Tick and the body of Tag, leave their colour to whoever draws the picture.
 */
import { svgPicture } from '../../../components/svgPicture';
import { CLRS } from '../../../theme/clrs';
import { COLORS } from '../../../theme/colors';

/**
 * SVG can't draw a full circle as a single arc, since start and end would coincide, so two half
 * circles are joined. For disc(11, 11, 11) the path starts at 0 11, runs 22 to the right and then
 * 22 back.
 */
const disc = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0Z`;
/**
 * Goes clockwise from the end of the top left corner, with straight sides shortened by two radii.
 * For a 40 by 40 box with radius 10 each side is 20 long. The radius must not exceed half of the
 * shorter side, or the sides would turn negative and run backwards.
 */
const box = (x: number, y: number, width: number, height: number, r: number) =>
  `M${x + r} ${y}h${width - 2 * r}a${r} ${r} 0 0 1 ${r} ${r}v${height - 2 * r}a${r} ${r} 0 0 1 ${-r} ${r}h${2 * r - width}a${r} ${r} 0 0 1 ${-r} ${-r}v${2 * r - height}a${r} ${r} 0 0 1 ${r} ${-r}Z`;

const INK = CLRS.BLACK;
/**
 * An outline without a fill. Round caps and joins keep the ends of short strokes soft, and "as
 * const" keeps those words as literal types.
 */
const line = (d: string, stroke: string = INK, strokeWidth = 2) =>
  ({ d, stroke, strokeWidth, fill: 'none', strokeLinecap: 'round', strokeLinejoin: 'round' }) as const;
/**
 * The background of the 40 by 40 icons. It covers the whole picture, so it has to come first in
 * the list.
 */
const tile = (fill: string) => ({ d: box(0, 0, 40, 40, 10), fill });
/**
 * The fill is set after the spread, because the outline brings "none" with it.
 */
const filled = (d: string, fill: string) => ({ ...line(d, INK, 1.75), fill });

const BOOK = 'M20 13c-3-2.5-7-3-11-2.5v16c4-.5 8 0 11 2.5 3-2.5 7-3 11-2.5v-16c-4-.5-8 0-11 2.5Z';
/**
 * Roof and walls are two open strokes, so this one is only for outlines; the pictures that use it
 * paint a closed shape beneath it for the walls.
 */
const HOUSE = 'M9 19.5 20 10l11 9.5M12 18v12h16V18';
/**
 * Only the handle of the briefcase. It ends at height 14, where the body drawn after it begins.
 */
const CASE = 'M16 14v-2.5a2 2 0 0 1 2-2h4a2 2 0 0 1 2 2V14';

/** An open book: classwork. */
export const Classwork = svgPicture(40, 40, [
  tile(CLRS.BLUE_1),
  filled(BOOK, CLRS.WHITE),
  line('M20 13v16M12.5 15.5c1.7 0 3 .2 4.5.8M12.5 20c1.7 0 3 .2 4.5.8M27.5 15.5c-1.7 0-3 .2-4.5.8', CLRS.BLUE_5, 1.5),
]);
/** Pencil and ruler: a maths class. */
export const MathsClass = svgPicture(40, 40, [
  tile(CLRS.WHITE),
  filled('M9 27.5 27.5 9l4 4L13 31.5H9Z', CLRS.YELLOW_3),
  line('M24.5 12l4 4'),
  filled('M9 13.5 13.5 9 31 26.5 26.5 31Z', CLRS.BLUE_2),
  line('M15 11l-2 2M19 15l-2 2M23 19l-2 2M27 23l-2 2', INK, 1.5),
]);
/** A house: homework. */
export const Homework = svgPicture(40, 40, [
  tile(CLRS.YELLOW_1),
  filled('M12 18v12h16V18L20 11Z', CLRS.WHITE),
  line(HOUSE),
  filled('M17.5 30v-6.5h5V30', CLRS.YELLOW_4),
]);
/**
 * The same house as in Homework on a white tile, with stronger fills.
 */
export const HomeworkHeader = svgPicture(40, 40, [
  tile(CLRS.WHITE),
  filled('M12 18v12h16V18L20 11Z', CLRS.YELLOW_2),
  line(HOUSE),
  filled('M17.5 30v-6.5h5V30', CLRS.ORANGE_4),
]);
/** A piece of a jigsaw. */
export const Puzzle = svgPicture(40, 40, [
  tile(CLRS.PURPLE_1),
  filled(
    'M11 15h5c-1-1.5-1.3-2.5-1.3-3.3a3.3 3.3 0 0 1 6.6 0c0 .8-.3 1.8-1.3 3.3h6v6c1.5-1 2.5-1.3 3.3-1.3a3.3 3.3 0 0 1 0 6.6c-.8 0-1.8-.3-3.3-1.3v5H11Z',
    CLRS.PURPLE_3,
  ),
]);
/**
 * The hands meet at 20 20, the centre of the face, so moving the disc means moving the line too.
 */
export const SquareClock = svgPicture(40, 40, [
  tile(CLRS.WHITE),
  filled(disc(20, 20, 11), CLRS.ORANGE_1),
  line('M20 13.5V20l4.5 3', CLRS.ORANGE_5),
]);
/**
 * A 22 by 22 picture without a tile, the same size as Tick and the two for work in progress, so
 * the status icons line up in a row.
 */
export const Failed = svgPicture(22, 22, [
  { d: disc(11, 11, 11), fill: COLORS.HEART },
  line('M7.5 7.5l7 7M14.5 7.5l-7 7', CLRS.WHITE, 2.25),
]);
/** A class that didn't take place. */
export const SadBriefcase = svgPicture(40, 40, [
  tile(CLRS.WHITE),
  line(CASE),
  filled(box(8, 14, 24, 17, 4), CLRS.BLUE_2),
  line('M16 20v1.5M24 20v1.5M16 27c2.5-2.5 5.5-2.5 8 0'),
]);
/**
 * The clock is painted last and overlaps the lower right corner of the case; its white face hides
 * the outline underneath.
 */
export const BriefcaseClock = svgPicture(40, 40, [
  tile(CLRS.WHITE),
  line(CASE),
  filled(box(7, 14, 22, 16, 4), CLRS.GREEN_2),
  filled(disc(28, 27, 7), CLRS.WHITE),
  line('M28 23.5V27l2.5 1.5', CLRS.GREEN_5, 1.75),
]);
/** The moon over a quiet day. */
export const NoActivity = svgPicture(40, 40, [
  tile(CLRS.WHITE),
  filled('M24 27.5A10 10 0 0 1 16.5 10a11 11 0 1 0 14 14.5 10 10 0 0 1-6.5 3Z', CLRS.YELLOW_2),
  line('M24 11h5l-5 6h5', CLRS.GREY_4, 1.75),
]);
/**
 * Flames and fins come before the hull, which covers their inner ends, and the window lies on top
 * of the hull.
 */
export const Rocket = svgPicture(28, 28, [
  filled('M9.5 17 5 18.5l2-6 4.5-1.5M11 18.5 9.5 23l6-2 1.5-4.5', CLRS.ORANGE_4),
  filled('M9 16.5C10 9.5 15.5 4.5 24 4c-.5 8.5-5.5 14-12.5 15Z', CLRS.WHITE),
  filled(disc(17.5, 10.5, 2.25), CLRS.BLUE_3),
  line('M7 21l-3 3', CLRS.ORANGE_4),
]);
/** In the colour that it is given. */
export const Tick = svgPicture(22, 22, [{ d: disc(11, 11, 11) }, line('M6.5 11.5l3 3 6-6.5', CLRS.WHITE, 2.25)]);

/**
 * The ring is stroked on a radius of 10 with a width of 2, so its outer edge reaches 11 and just
 * fits into 22. The second path is a half circle of radius 6 that fills the right side.
 */
const halfDone = (ring: string, paper: string) =>
  svgPicture(22, 22, [
    { d: disc(11, 11, 10), fill: paper, stroke: ring, strokeWidth: 2 },
    { d: 'M11 5a6 6 0 0 1 0 12Z', fill: ring },
  ]);
export const InProgress = halfDone(COLORS.SKY_DARK, CLRS.BLUE_1);
export const InProgressOrange = halfDone(COLORS.SUN_DARK, CLRS.YELLOW_1);

/**
 * The three discs share the centre 18 22, and the arrow's shaft ends exactly there.
 */
export const Goal = svgPicture(40, 40, [
  filled(disc(18, 22, 15), CLRS.WHITE),
  filled(disc(18, 22, 9.5), CLRS.ORANGE_3),
  filled(disc(18, 22, 4), CLRS.WHITE),
  line('M18 22 32 8'),
  filled('M30 10V5l4-3.5v5h5L35 10Z', CLRS.YELLOW_4),
]);
/**
 * A laptop: the screen, the base below it and a pair of code brackets with a slash on the screen.
 */
export const Project = svgPicture(40, 40, [
  filled(box(6, 8, 28, 20, 3), CLRS.WHITE),
  filled('M2.5 28h35l-2 4.5h-31Z', CLRS.BLUE_2),
  line('M15 14.5 11.5 18l3.5 3.5M25 14.5l3.5 3.5-3.5 3.5M21.5 13l-3 10', CLRS.PURPLE_5),
]);

const STAR = 'M12 6.5l1.7 3.5 3.8.5-2.8 2.7.7 3.8-3.4-1.8L8.6 17l.7-3.8-2.8-2.7 3.8-.5Z';
/**
 * The face is smaller than the rim by 2.5 on each side, which leaves the rim visible as a ring.
 * The star is laid out for this 24 by 24 size and centre.
 */
const coin = (rim: string, face: string) =>
  svgPicture(24, 24, [
    { d: disc(12, 12, 12), fill: rim },
    { d: disc(12, 12, 9.5), fill: face },
    { d: STAR, fill: CLRS.WHITE },
  ]);
export const GoldCoin = coin(CLRS.YELLOW_5, CLRS.YELLOW_4);
export const SilverCoin = coin('#8AA4B2', '#B9CCD6');

/** The tag behind an accuracy: a ribbon with a tick. */
export const Tag = svgPicture(26, 24, [
  { d: 'M4 0h18a4 4 0 0 1 4 4v12a4 4 0 0 1-4 4H8l-5 4v-4.2A4 4 0 0 1 0 16V4a4 4 0 0 1 4-4Z' },
  line('M7 10l3.5 3.5L17 6.5', CLRS.WHITE, 2.25),
]);
/** On what opens a page. */
export const Arrow = svgPicture(12, 12, [line('M2 10 10 2M3.5 2H10v6.5', CLRS.GREY_4, 1.75)]);
/** Days on a string: the timeline itself. */
export const Activate = svgPicture(49, 64, [
  line('M12 6v52', CLRS.BLUE_3, 3),
  filled(disc(12, 10, 6), CLRS.YELLOW_3),
  filled(disc(12, 32, 6), CLRS.GREEN_3),
  filled(disc(12, 54, 6), CLRS.PURPLE_3),
  filled(box(23, 4, 24, 12, 4), CLRS.WHITE),
  filled(box(23, 26, 20, 12, 4), CLRS.WHITE),
  filled(box(23, 48, 24, 12, 4), CLRS.WHITE),
]);
