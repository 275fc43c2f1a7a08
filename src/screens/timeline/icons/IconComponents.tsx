/*
 * Maps icon names to drawing functions, so that records and route parameters can carry plain data
 * instead of components. A name is looked up in one table, and the function found there gets the
 * optional props of the record and returns an SVG, a remote image or a small composed badge. The
 * names must match those that the icon map produces, since an unknown one draws nothing.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RemoteImage } from '../../../components/RemoteImage';
import { SVGImage } from '../../../components/SVGImage';
import type { SVGPicture } from '../../../hooks/useSVGDimensions';
import {
  BELT_BLACK_IMG,
  BELT_BLUE_IMG,
  BELT_BROWN_IMG,
  BELT_GREEN_IMG,
  BELT_ORANGE_IMG,
  BELT_PURPLE_IMG,
  BELT_RED_IMG,
  BELT_WHITE_IMG,
  BELT_YELLOW_IMG,
  CHAPTER_COMPLETED_TIMELINE_IMG,
  CHIP_ASHTA_IMG,
  CHIP_CHATVA_IMG,
  CHIP_DVI_IMG,
  CHIP_EKA_IMG,
  CHIP_ZODASA_IMG,
  ELEMENT_COSA_IMG,
  ELEMENT_DOCA_IMG,
  ELEMENT_HEXO_IMG,
  ELEMENT_OCTO_IMG,
  ELEMENT_TTRO_IMG,
  PRONTO_IMG,
} from '../../../img';
import type { PictureRecord } from '../../../img/picture';
import type { IconRef } from '../../../routes/params';
import { COLORS } from '../../../theme/colors';
import { LAYOUT } from '../../../theme/layout';
import { Coin, TickTag } from './badges';
import * as Drawn from './drawings';
import { ProgramFilters } from './iconMap';

type Props = NonNullable<IconRef['props']>;
type Draw = (props: Props) => ReactNode;

/**
 * Returns a function instead of an element, so the table can be built once when the module loads.
 * Without a width the picture keeps its own: Homework is drawn 40 wide, Failed 22.
 */
const drawing =
  (SVGComponent: SVGPicture, width?: number): Draw =>
  () => <SVGImage SVGComponent={SVGComponent} width={width ?? SVGComponent.size.width} fill="none" />;

/**
 * Taken from the static layout, not from the theme hook, because it is worked out at load time,
 * outside any component.
 */
const BADGE = 1.5 * LAYOUT.GUTTER;
const badge =
  (picture: PictureRecord): Draw =>
  () => <RemoteImage {...picture} width={BADGE} height={BADGE} resizeMode="contain" alt="" />;
/**
 * Belts are wider than they are high, so they get a 45 by 35 frame instead of the square one;
 * "contain" keeps the picture's proportions inside it.
 */
const belt =
  (picture: PictureRecord): Draw =>
  () => <RemoteImage {...picture} width={45} height={35} resizeMode="contain" alt="" />;

/**
 * Records name a fill by a word, and this turns the word into a colour. A new fill in the icon map
 * needs an entry here, or the tick comes out in the sun colour.
 */
const FILLS: Record<string, string> = { SUN: COLORS.SUN, PURPLE: COLORS.PURPLE, SKY_DARK: COLORS.SKY_DARK };

const IconComponents: Record<string, Draw> = {
  CW: drawing(Drawn.Classwork),
  CW2: drawing(Drawn.MathsClass),
  HW: drawing(Drawn.Homework),
  HW2: drawing(Drawn.HomeworkHeader),
  CR_CARD: drawing(Drawn.Puzzle),
  SQUARE_CLOCK: drawing(Drawn.SquareClock),
  FAILED: drawing(Drawn.Failed),
  SAD_BRIEFCASE_BLUE: drawing(Drawn.SadBriefcase),
  BRIEFCASE_CLOCK: drawing(Drawn.BriefcaseClock),
  NO_ACTIVITY: drawing(Drawn.NoActivity),
  // The rocket has no tile in its own drawing, so the padded, rounded box behind it is added here.
  // The empty object stands for props that the drawing doesn't read.
  ROCKET: () => <View style={styles.rocket}>{drawing(Drawn.Rocket)({})}</View>,
  TICK: ({ fill = 'SUN' }) => <SVGImage SVGComponent={Drawn.Tick} width={22} fill={FILLS[fill] ?? COLORS.SUN} />,
  // The type is known only when the icon is drawn, so the picture is chosen within the call and
  // not while the table is built.
  IN_PROGRESS: ({ type }) => drawing(type === 'ORANGE' ? Drawn.InProgressOrange : Drawn.InProgress)({}),
  GOAL: drawing(Drawn.Goal, 40),
  PROJECT: drawing(Drawn.Project, 40),
  // The value arrives ready to show, such as "85%", and is printed as it is; the program decides
  // only the colour of the tag.
  TICK_TAG: ({ val, programType }) => (
    <TickTag percent={String(val)} color={programType === ProgramFilters.CODING ? COLORS.SUN : COLORS.SKY_DARK} />
  ),
  WHITE_BELT_GOAL: belt(BELT_WHITE_IMG),
  YELLOW_BELT_GOAL: belt(BELT_YELLOW_IMG),
  ORANGE_BELT_GOAL: belt(BELT_ORANGE_IMG),
  GREEN_BELT_GOAL: belt(BELT_GREEN_IMG),
  BLUE_BELT_GOAL: belt(BELT_BLUE_IMG),
  PURPLE_BELT_GOAL: belt(BELT_PURPLE_IMG),
  RED_BELT_GOAL: belt(BELT_RED_IMG),
  BROWN_BELT_GOAL: belt(BELT_BROWN_IMG),
  BLACK_BELT_GOAL: belt(BELT_BLACK_IMG),
  CHAPTER_COMPLETED: () => <RemoteImage {...CHAPTER_COMPLETED_TIMELINE_IMG} alt="" />,
  EKA: badge(CHIP_EKA_IMG),
  ASTHA: badge(CHIP_ASHTA_IMG),
  CHATVA: badge(CHIP_CHATVA_IMG),
  DVI: badge(CHIP_DVI_IMG),
  ZODASA: badge(CHIP_ZODASA_IMG),
  REWARD_TETRA: badge(ELEMENT_TTRO_IMG),
  REWARD_OCTO: badge(ELEMENT_OCTO_IMG),
  HEXO: badge(ELEMENT_HEXO_IMG),
  DOCA: badge(ELEMENT_DOCA_IMG),
  COSA: badge(ELEMENT_COSA_IMG),
  PRONTO: badge(PRONTO_IMG),
  // A stone's picture comes from the record itself, so without an address there is nothing to
  // draw.
  STONE: ({ url }) =>
    url ? <RemoteImage url={url} width={24} height={24} resizeMode="contain" alt="A stone" /> : null,
  // A value that is missing or no number counts as 0 coins.
  COIN: ({ val, coinType }) => <Coin coins={Number(val) || 0} coinType={coinType} />,
};

/** Draws what the records only name. */
export function TimelineIcon({ icon }: { icon?: IconRef }) {
  // The own-property check keeps inherited names such as "toString" from being taken for icons and
  // called.
  return icon && Object.hasOwn(IconComponents, icon.icon) ? IconComponents[icon.icon]?.(icon.props ?? {}) : null;
}

const styles = StyleSheet.create({ rocket: { padding: 6, borderRadius: 6, backgroundColor: COLORS.SUN_XXLIGHT } });
