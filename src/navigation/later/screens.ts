import type { ComponentType } from 'react';
import {
  ACCOUNT_SCREEN,
  COUNTRY_SELECTOR_BSHEET,
  CREATE_STUDENT_SCREEN,
  DATE_PICKER_BSHEET,
  DELETE_ACCOUNT_MODAL,
  EDIT_EMAIL_MODAL,
  EMAIL_LOGIN_SCREEN,
  EMAIL_OTP_SCREEN,
  EMAIL_VERIFICATION_MODAL,
  GRADE_SELECTION_BSHEET,
  HOME_TABS,
  LEARN_SCREEN,
  LOGIN_SCREEN,
  LOGOUT_MODAL,
  OTP_SCREEN,
  PARENT_PROFILE_EDIT_SCREEN,
  PARENT_REFERRAL_SCREEN,
  PHONE_VERIFICATION_MODAL,
  PHONE_VERIFICATION_SCREEN,
  PHOTO_SELECTOR_MODAL,
  PROFILE_SWITCHER_MODAL,
  PROFILE_SWITCHER_SCREEN,
  type RouteRecord,
  SCHOOL_BOARD_BSHEET,
  STORIES_MAIN_SCREEN,
  STORIES_SCREENS_SCREEN,
  STUDENT_PROFILE_EDIT_SCREEN,
  STUDENT_PROFILE_SCREEN,
  STUDENT_SELECTION_BSHEET,
  TREL_BLOCK_SCREEN,
  TREL_CHAPTER_SCREEN,
  TREL_PROGRAMS_BOTTOM_SHEET,
  UPGRADE_MODAL,
} from '../../constants/routes';
import { placeholder } from '../../screens/placeholder';
import { MAIN_ROUTES, ROOT_ROUTES } from '../rows';

export { galleryPage } from './galleryPage';

// biome-ignore lint/suspicious/noExplicitAny: each screen has props of its own, which the navigator gives.
type Screen = ComponentType<any>;

/** By route name; `require` runs a screen's code when it is first opened. A route without a row has a placeholder. */
export const SCREENS: Record<string, () => Screen> = {
  [HOME_TABS.ROUTE]: () => require('../home-tabs/HomeScreen').homeScreen(screenOf),
  [COUNTRY_SELECTOR_BSHEET.ROUTE]: () => require('../../modals/country-selector').CountrySelector,
  [DATE_PICKER_BSHEET.ROUTE]: () => require('../../modals/date-picker').DateInputIOS,
  [LOGIN_SCREEN.ROUTE]: () => require('../../screens/login').LoginScreen,
  [OTP_SCREEN.ROUTE]: () => require('../../screens/login').OTPScreen,
  [EMAIL_LOGIN_SCREEN.ROUTE]: () => require('../../screens/login').EmailLoginScreen,
  [EMAIL_OTP_SCREEN.ROUTE]: () => require('../../screens/login').EmailOtpScreen,
  [STORIES_MAIN_SCREEN.ROUTE]: () => require('../../screens/stories').StoriesMainScreen,
  [STORIES_SCREENS_SCREEN.ROUTE]: () => require('../../screens/stories').StoriesScreensScreen,
  [CREATE_STUDENT_SCREEN.ROUTE]: () => require('../../screens/create-student').CreateStudentScreen,
  [PROFILE_SWITCHER_SCREEN.ROUTE]: () => require('../../screens/profile-switcher').ProfileSwitcherScreen,
  [PROFILE_SWITCHER_MODAL.ROUTE]: () => require('../../modals/profile-switcher').ProfileSwitcherModal,
  [STUDENT_SELECTION_BSHEET.ROUTE]: () => require('../../modals/student-selection').StudentSelectionBsheet,
  [GRADE_SELECTION_BSHEET.ROUTE]: () => require('../../modals/grade-selection').GradeSelectionSheet,
  [SCHOOL_BOARD_BSHEET.ROUTE]: () => require('../../modals/school-board').SchoolBoardBottomSheet,
  [PHOTO_SELECTOR_MODAL.ROUTE]: () => require('../../modals/photo-selector').PhotoSelector,
  [ACCOUNT_SCREEN.ROUTE]: () => require('../../screens/account').ProfileContainer,
  [PARENT_PROFILE_EDIT_SCREEN.ROUTE]: () => require('../../screens/parent-profile').EditParentInfo,
  [STUDENT_PROFILE_SCREEN.ROUTE]: () => require('../../screens/student-profile').StudentProfileScreen,
  [STUDENT_PROFILE_EDIT_SCREEN.ROUTE]: () => require('../../screens/student-profile').EditStudentInfo,
  [PHONE_VERIFICATION_SCREEN.ROUTE]: () => require('../../screens/phone-verification').PhoneVerificationScreen,
  [PHONE_VERIFICATION_MODAL.ROUTE]: () => require('../../modals/verification').PhoneVerificationModal,
  [EMAIL_VERIFICATION_MODAL.ROUTE]: () => require('../../modals/verification').EmailVerificationModal,
  [EDIT_EMAIL_MODAL.ROUTE]: () => require('../../modals/edit-email').EditEmailModal,
  [LOGOUT_MODAL.ROUTE]: () => require('../../modals/logout').LogoutModal,
  [DELETE_ACCOUNT_MODAL.ROUTE]: () => require('../../modals/delete-account').DeleteAccount,
  [PARENT_REFERRAL_SCREEN.ROUTE]: () => require('../../screens/parent-referral').ParentReferralScreen,
  [`${LEARN_SCREEN.ROUTE}enrolled`]: () => require('../../screens/trel-feed').TrelFeedContainer,
  [TREL_PROGRAMS_BOTTOM_SHEET.ROUTE]: () => require('../../modals/trel-programs').TrelProgramModal,
  [TREL_CHAPTER_SCREEN.ROUTE]: () => require('../../screens/trel-chapter').TrelChapterContainer,
  [TREL_BLOCK_SCREEN.ROUTE]: () => require('../../screens/trel-block').TrelBlockContainer,
  [UPGRADE_MODAL.ROUTE]: () => require('../../modals/upgrade').UpgradeModal,
};

function placeholderFor(route: RouteRecord): Screen {
  if (MAIN_ROUTES.some(([row]) => row === route)) return placeholder(route, 'screen');
  if (!ROOT_ROUTES.some(([row]) => row === route)) return placeholder(route, 'tab');
  return placeholder(route, /sheet|more-items|school-board/.test(route.ROUTE) ? 'sheet' : 'card');
}

const made = new Map<string, Screen>();

/** Always the same component for a route: a new one would start afresh. */
export function screenOf(route: RouteRecord, variant = ''): Screen {
  const name = route.ROUTE + variant;
  const screen = made.get(name) ?? (SCREENS[name] ?? SCREENS[route.ROUTE])?.() ?? placeholderFor(route);
  made.set(name, screen);
  return screen;
}
