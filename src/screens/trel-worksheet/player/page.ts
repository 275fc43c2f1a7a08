import type { PageEvent, PlayerControls, PlayerNavigation } from './protocol';

/** What the page has told of itself so far. */
export type Page = {
  isReady: boolean;
  sheetLoaded: boolean;
  controls: PlayerControls;
  navigation?: PlayerNavigation;
};

export const NEW_PAGE: Page = { isReady: false, sheetLoaded: false, controls: {} };

export function pageAfter(page: Page, { name, data }: PageEvent): Page {
  const { controls = {}, navigation = page.navigation } = data;
  switch (name) {
    case 'READY':
      return { ...page, isReady: true };
    case 'INITIALIZED':
    case 'FULLY_LOADED':
      // The page begins again whenever its measures change: what was loaded stays loaded.
      return { ...page, controls, navigation, sheetLoaded: page.sheetLoaded || name === 'FULLY_LOADED' };
    case 'QUESTION_CHANGED':
    case 'QUESTION_SUBMITTED':
      return { ...page, controls, navigation };
    case 'SHEET_SUBMITTED':
    case 'SHEET_SUBMISSION_FAILED':
    case 'ITEM_CHANGED':
      return page;
    default:
      return { ...page, controls };
  }
}
