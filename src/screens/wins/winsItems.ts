/*
 * Flattens a summary of rewards into one list of typed items that can be rendered one below the
 * other. Each section builds its own separators, title and rows, and getFlatListItems joins the
 * sections in a fixed order. Nothing is kept between calls.
 */
import { BELTS_BSHEET, CHIPS_BSHEET, ELEMENTS_BSHEET, GEMS_BSHEET } from '../../routes';
import type { RouteName } from '../../routes/define';
import type { BeltSummary, ElementReward, StoneCategory } from '../../store/resources/records/rewards';
import type { RewardSummary } from '../../store/resources/winsSummary';

type Title = {
  type: 'title';
  heading: string;
  theme: 'DARK' | 'LIGHT';
  locked: boolean;
  route: { name: RouteName<undefined> };
};

/**
 * The type field tells the members apart, so a check of it narrows data as well. A heightX is
 * counted in gutters, like tailX.
 */
export type WinsItem =
  | { type: 'separator'; background: 'BLACK' | 'WHITE'; heightX: number }
  | Title
  | { type: 'stones'; heightX: number; data: StoneCategory[] }
  | { type: 'belt'; data?: BeltSummary }
  | { type: 'elements'; data: ElementReward[] }
  | { type: 'chips'; data: ElementReward[] };

/**
 * Seven entries give ceil(7 / 3) = 3 rows, from the slices 0 to 3, 3 to 6 and 6 to 9; slice stops
 * at the end of the list, so the last row has one entry. An empty list gives no rows.
 */
const inThrees = <T>(list: readonly T[]): T[][] =>
  Array.from({ length: Math.ceil(list.length / 3) }, (_, row) => list.slice(3 * row, 3 * row + 3));

export const getSeparatorItem = (background: 'BLACK' | 'WHITE', heightX: number): WinsItem => ({
  type: 'separator',
  background,
  heightX,
});

export const getTitleItem = (
  heading: string,
  theme: Title['theme'],
  locked: boolean,
  name: RouteName<undefined>,
): WinsItem => ({ type: 'title', heading, theme, locked, route: { name } });

/**
 * Gems are not locked for anybody, so this section takes no isEnrolled. Without stones the title
 * stands between its two separators.
 */
export const getStonesItem = (stones: readonly StoneCategory[]): WinsItem[] => [
  getSeparatorItem('BLACK', 2.5),
  getTitleItem('Gems', 'DARK', false, GEMS_BSHEET.ROUTE),
  ...inThrees(stones).flatMap((data): WinsItem[] => [
    getSeparatorItem('BLACK', 1.5),
    { type: 'stones', heightX: 7.75, data },
  ]),
  getSeparatorItem('BLACK', 2.5),
];

/**
 * The belt row is there even without a belt, with undefined as its data, so whoever draws it must
 * cope with that.
 */
export const getBeltsItem = (belt: BeltSummary | undefined, isEnrolled: boolean): WinsItem[] => [
  getSeparatorItem('WHITE', 2),
  getTitleItem(belt?.last_achieved ? `${belt.last_achieved} belt` : 'belt', 'LIGHT', !isEnrolled, BELTS_BSHEET.ROUTE),
  getSeparatorItem('WHITE', 1.5),
  { type: 'belt', data: belt },
];

/**
 * The type is the item's type and the heading at once.
 */
const getRewardItems = (
  type: 'elements' | 'chips',
  name: RouteName<undefined>,
  rewards: readonly ElementReward[],
  isEnrolled: boolean,
): WinsItem[] => [
  getSeparatorItem('WHITE', 2.5),
  getTitleItem(type, 'LIGHT', !isEnrolled, name),
  ...inThrees(rewards).flatMap((data): WinsItem[] => [getSeparatorItem('WHITE', 1.5), { type, data }]),
];

export const getElementItems = (elements: readonly ElementReward[], isEnrolled: boolean) =>
  getRewardItems('elements', ELEMENTS_BSHEET.ROUTE, elements, isEnrolled);
export const getChipItems = (chips: readonly ElementReward[], isEnrolled: boolean) =>
  getRewardItems('chips', CHIPS_BSHEET.ROUTE, chips, isEnrolled);

/** The whole tab from top to bottom. `tailX` is free at its end, in gutters. */
export const getFlatListItems = (
  { stones = [], belts = [], elements = [], chips = [] }: Partial<RewardSummary>,
  tailX: number,
  isEnrolled: boolean,
): WinsItem[] => [
  ...getStonesItem(stones),
  ...getBeltsItem(belts[0], isEnrolled),
  ...getElementItems(elements, isEnrolled),
  ...getChipItems(chips, isEnrolled),
  getSeparatorItem('WHITE', 2.5),
  getSeparatorItem('WHITE', tailX),
];
