import type { PageEvent, PlayerControls, PlayerNavigation, SheetAttemptData } from './protocol';

/** What the page has told of itself so far. A phone short of memory ends it, and another one comes. */
export type Page = {
  /** How often one was ready: each has to hear of the sheet. */
  readies: number;
  sheetLoaded: boolean;
  /** It could not be had. */
  isLost: boolean;
  /** The sheet as it was handed in, until the child changes an answer. */
  given?: SheetAttemptData;
  /** It came after that. */
  isNewer?: boolean;
  controls: PlayerControls;
  navigation?: PlayerNavigation;
};

export const NEW_PAGE: Page = { readies: 0, sheetLoaded: false, isLost: false, controls: {} };

export const withoutPage = (page: Page): Page => ({ ...page, sheetLoaded: false, isLost: false, isNewer: true });

export function pageAfter(page: Page, { name, data }: PageEvent): Page {
  const { controls = {}, navigation = page.navigation } = data;
  switch (name) {
    case 'READY':
      return { ...page, readies: page.readies + 1 };
    case 'INITIALIZED':
    case 'FULLY_LOADED':
      // The page begins again whenever its measures change: what was loaded stays loaded.
      return { ...page, controls, navigation, sheetLoaded: page.sheetLoaded || name === 'FULLY_LOADED' };
    case 'QUESTION_CHANGED':
      return { ...page, controls, navigation };
    case 'QUESTION_SUBMITTED':
    case 'QUESTION_TOUCHED':
    case 'QUESTION_ENABLED':
      return { ...page, controls, navigation, given: undefined };
    case 'SHEET_SUBMITTED':
      return { ...page, given: data.attemptData ?? page.given, isNewer: false };
    case 'SHEET_SUBMISSION_FAILED':
    case 'ITEM_CHANGED':
      return page;
    default:
      return { ...page, controls };
  }
}
