/*
 * Holds the rules for showing a sheet, free of any view: which icon, badge, button label, colour,
 * tags and menu options its data lead to. The tables are looked up by codes from that data, and
 * the functions keep no state, so the components can call them on every render.
 */
import { SHEET_PEMISSION_CODE } from '../../constants/curriculum';
import {
  CHAPTER_LEARNT_IMG,
  CHAPTER_LOCKED_IMG,
  CHAPTER_NOT_STARTED_IMG,
  CHAPTER_STARTED_IMG,
  CHIP_CHATVA_IMG,
  CHIP_DVI_IMG,
  CHIP_EKA_IMG,
  ELEMENT_COSA_IMG,
  ELEMENT_DOCA_IMG,
  ELEMENT_HEXO_IMG,
  ELEMENT_OCTO_IMG,
  ELEMENT_TTRO_IMG,
  EXCLAMATION_ROUND_IMG,
} from '../../img';
import type { PictureRecord } from '../../img/picture';
import type { BadgeReward } from '../../store/resources/records/worksheet';
import type { ChapterSheet } from '../../store/resources/trelChapters';

/**
 * `Partial` makes a lookup possibly `undefined`, so that callers must deal with a code that isn't
 * listed.
 */
export const STATE_ICONS: Partial<Record<string, { picture: PictureRecord; scale: number }>> = {
  [SHEET_PEMISSION_CODE.LOCKED]: { picture: CHAPTER_LOCKED_IMG, scale: 1 },
  [SHEET_PEMISSION_CODE.UNLOCKED]: { picture: CHAPTER_NOT_STARTED_IMG, scale: 1.475 },
  [SHEET_PEMISSION_CODE.IN_PROGRESS]: { picture: CHAPTER_STARTED_IMG, scale: 1 },
  [SHEET_PEMISSION_CODE.NOT_CLEARED]: { picture: EXCLAMATION_ROUND_IMG, scale: 1 },
  [SHEET_PEMISSION_CODE.COMPLETED]: { picture: CHAPTER_LEARNT_IMG, scale: 1 },
};

/**
 * The keys are the badge names found in the rewards. Some pictures are spelled differently, such
 * as `ELEMENT_DOCA_IMG` for DODA, so a key can't be derived from its picture.
 */
export const BADGES: Partial<Record<string, PictureRecord>> = {
  TETRA: ELEMENT_TTRO_IMG,
  HEXO: ELEMENT_HEXO_IMG,
  OCTO: ELEMENT_OCTO_IMG,
  DODA: ELEMENT_DOCA_IMG,
  COSA: ELEMENT_COSA_IMG,
  CHATVA: CHIP_CHATVA_IMG,
  DVI: CHIP_DVI_IMG,
  EKA: CHIP_EKA_IMG,
};

/** A sheet that can be done again says so, whatever else could be done with it. */
export const getButtonLabel = (canRedo?: boolean, canStart?: boolean) =>
  canRedo ? 'Reattempt' : canStart ? 'Start' : 'Resume';

/** The pin for punctuality has a place of its own. */
export const getNonProntoReward = (rewards?: readonly BadgeReward[]) =>
  rewards?.findLast(({ badge }) => badge && badge !== 'PUNCTUALITY_PIN')?.badge;

/** Cut, not rounded: 90.9 is no 91. */
export const wholeAccuracy = (accuracy: number) => Math.floor(accuracy);

/**
 * Expects the result of `wholeAccuracy`. A raw 90.9 would pass the first test and get the colour
 * of 91, beside a text that says 90.
 */
export function getAccuracyBackgroundColor(whole: number) {
  if (whole > 90) return '#8DB381';
  if (whole > 75) return '#B7D373';
  if (whole > 50) return '#F7D762';
  return whole > 30 ? '#F7AF62' : '#F76E66';
}

export type PillType = 'INCLASS' | 'ATHOME' | 'OPTIONAL' | 'SUBJECTIVE';

/**
 * The first rule that matches decides, so the order matters: an optional sheet never shows where
 * it is done. 'ANY' stands for both places, and an unknown place gives no tag.
 */
export function getPills({ is_optional, is_subjective, attempt_location }: Partial<ChapterSheet>): PillType[] {
  if (is_optional) return ['OPTIONAL'];
  if (is_subjective) return ['SUBJECTIVE'];
  if (attempt_location === 'ANY') return ['INCLASS', 'ATHOME'];
  return attempt_location === 'INCLASS' || attempt_location === 'ATHOME' ? [attempt_location] : [];
}

/**
 * The mode is handed on to `useOpenWorksheet`, where 'review' also changes which id is opened.
 */
type MenuOption = { label: string; mode: 'review' | 'worksheet' };

/**
 * The options appear in the order they are pushed. Reviewing needs only its own flag, while a new
 * attempt needs access too.
 */
export function getMenuOptions({ can_review, can_reattempt, permissions }: Partial<ChapterSheet>): MenuOption[] {
  const options: MenuOption[] = [];
  if (can_review) options.push({ label: 'Review', mode: 'review' });
  if (permissions?.can_do?.access && can_reattempt) options.push({ label: 'Reattempt', mode: 'worksheet' });
  return options;
}
