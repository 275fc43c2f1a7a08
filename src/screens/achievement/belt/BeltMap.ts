/*
 * Gathers what changes with a belt's colour: its drawing, the fan film, the title and border
 * colour, the side bar and the gradient. The page, the certificate and the share card all ask
 * `beltLook` with the name from the award, so they agree on the look. The lookup is exact to the
 * letter's case and counts own keys only, so a name like `constructor` gets the white look and not
 * something inherited from `Object`.
 */
import type { SVGPicture } from '../../../hooks/useSVGDimensions';
import type { BeltName } from '../../../img/dyes';
import blackFan from '../../../lottie/packaged/belt-fan-black.lottie.json';
import blueFan from '../../../lottie/packaged/belt-fan-blue.lottie.json';
import brownFan from '../../../lottie/packaged/belt-fan-brown.lottie.json';
import greenFan from '../../../lottie/packaged/belt-fan-green.lottie.json';
import orangeFan from '../../../lottie/packaged/belt-fan-orange.lottie.json';
import purpleFan from '../../../lottie/packaged/belt-fan-purple.lottie.json';
import redFan from '../../../lottie/packaged/belt-fan-red.lottie.json';
import whiteFan from '../../../lottie/packaged/belt-fan-white.lottie.json';
import yellowFan from '../../../lottie/packaged/belt-fan-yellow.lottie.json';
import { COLORS } from '../../../theme/colors';
import { BELTS, SIDE_BARS } from './drawings';

/**
 * `fan` spells out just the two numbers from which the running time is worked out; the value is
 * the whole film, which also goes to the player.
 */
type BeltLook = {
  belt: SVGPicture;
  /** Turns behind the wearer. */
  fan: { op: number; fr: number };
  /** Of the circle's border and the titles. */
  bdColor: string;
  /**
   * White has none, and neither has an unknown belt, which borrows White's look. Whoever draws it
   * must cope with its absence.
   */
  sideBar?: SVGPicture;
  /** Top and bottom, of the certificate and the card's strip. */
  gradient: readonly [string, string];
};

/**
 * The `Record` type makes the compiler ask for an entry as soon as `BeltName` gains a name. Orange
 * and Black share their border colour and gradient, so these don't tell one belt from another.
 */
export const BeltMap: Record<BeltName, BeltLook> = {
  White: {
    belt: BELTS.White,
    fan: whiteFan,
    bdColor: COLORS.BG_GHOST,
    gradient: [COLORS.SKY_XXLIGHT, COLORS.SUN_XLIGHT],
  },
  Yellow: {
    belt: BELTS.Yellow,
    fan: yellowFan,
    bdColor: COLORS.GOLD,
    sideBar: SIDE_BARS.Yellow,
    gradient: [COLORS.CREAM, COLORS.BUTTERMILK],
  },
  Orange: {
    belt: BELTS.Orange,
    fan: orangeFan,
    bdColor: COLORS.SUN,
    sideBar: SIDE_BARS.Orange,
    gradient: [COLORS.SUN_XXLIGHT, COLORS.SUN_XLIGHT],
  },
  Green: {
    belt: BELTS.Green,
    fan: greenFan,
    bdColor: COLORS.GRASS,
    sideBar: SIDE_BARS.Green,
    gradient: [COLORS.FROSTED_MINT, COLORS.AERO_BLUE],
  },
  Purple: {
    belt: BELTS.Purple,
    fan: purpleFan,
    bdColor: COLORS.PURPLE_HEART,
    sideBar: SIDE_BARS.Purple,
    gradient: [COLORS.LAVENDER_MAUVE_LIGHT, COLORS.LAVENDER_MAUVE],
  },
  Blue: {
    belt: BELTS.Blue,
    fan: blueFan,
    bdColor: COLORS.SKY_XDARK,
    sideBar: SIDE_BARS.Blue,
    gradient: [COLORS.SKY_XXLIGHT, COLORS.SKY_XLIGHT],
  },
  Brown: {
    belt: BELTS.Brown,
    fan: brownFan,
    bdColor: COLORS.BROWN,
    sideBar: SIDE_BARS.Brown,
    gradient: [COLORS.PEACH_CREAM, COLORS.GRANDIS],
  },
  Red: {
    belt: BELTS.Red,
    fan: redFan,
    bdColor: COLORS.HEART,
    sideBar: SIDE_BARS.Red,
    gradient: [COLORS.HEART_XXLIGHT, COLORS.HEART_XLIGHT],
  },
  Black: {
    belt: BELTS.Black,
    fan: blackFan,
    bdColor: COLORS.SUN,
    sideBar: SIDE_BARS.Black,
    gradient: [COLORS.SUN_XXLIGHT, COLORS.SUN_XLIGHT],
  },
};

/** The service may know more belts: they look like the white one, and keep their names. */
export const beltLook = (name: string) => (Object.hasOwn(BeltMap, name) ? BeltMap[name as BeltName] : BeltMap.White);
