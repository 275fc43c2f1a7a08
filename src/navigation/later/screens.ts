/*
 * Holds the screens that are fetched after the start, and gives out the component for a route.
 * Callers hand a route record to screenOf, which finds its export name, looks for a component made
 * before, and otherwise takes the screen from the table and puts on it the wrappers that the
 * record asks for. The finished component is kept for the life of the module. The home and
 * progress tabs are given screenOf itself, so that their inner screens can come from the same
 * store. ChatLine and galleryPage ride along in the same file.
 */
import type { ComponentType, FunctionComponent } from 'react';
import { TeacherSelectionBsheet } from '../../components/chat-cta/TeacherSelectionBsheet';
import { withActiveStudent } from '../../components/screens/withActiveStudent';
import { withContentContainer } from '../../components/withContentContainer';
import { CountrySelector } from '../../modals/country-selector/CountrySelector';
import { DateInputIOS } from '../../modals/date-picker/DateInputIOS';
import { DemoChildSelectionSheet } from '../../modals/demo-child-selection/DemoChildSelectionSheet';
import { DemoDateTimeSelectionSheet } from '../../modals/demo-date-time-selector/DemoDateTimeSelectionSheet';
import { DemoAlertModal } from '../../modals/demo-prompts/DemoAlertModal';
import { DemoNoPCModal } from '../../modals/demo-prompts/DemoNoPCModal';
import { DemoRescheduleClass } from '../../modals/demo-reschedule/DemoRescheduleClass';
import {
  DemoTeacherAssignedRescheduleModal,
  DemoTeacherPendingRescheduleModal,
} from '../../modals/demo-reschedule/prompts';
import { Alert } from '../../modals/discard-changes/Alert';
import { EditEmailModal } from '../../modals/edit-email/EditEmail';
import { GradeSelectionSheet } from '../../modals/grade-selection/GradeSelection';
import { PhotoSelector } from '../../modals/photo-selector/PhotoSelector';
import { RateAppBottomSheet } from '../../modals/rate-app/RateAppBottomSheet';
import { NumDojoReminderConfirmationModal } from '../../modals/reminder-confirmation/NumDojoReminderConfirmationModal';
import { RescheduleClassMoreItems } from '../../modals/reschedule-class-more-items/RescheduleClassMoreItems';
import { RescheduleExitModal, RescheduleRequestSentModal } from '../../modals/reschedule-prompts/prompts';
import { RescheduleClassTnC } from '../../modals/reschedule-prompts/RescheduleClassTnC';
import { RescheduleStudentSelectionBsheet } from '../../modals/reschedule-prompts/RescheduleStudentSelection';
import { StudentSelectionBsheet } from '../../modals/student-selection/StudentSelection';
import { UpgradeModal } from '../../modals/upgrade/UpgradeModal';
import { EmailVerificationModal } from '../../modals/verification/EmailVerificationModal';
import { PhoneVerificationModal } from '../../modals/verification/PhoneVerificationModal';
import * as ROUTES from '../../routes';
import type { RouteRecord } from '../../routes/define';
import type { ScreenProps } from '../../routes/props';
import { LogoutModal } from '../../screens/account/logout/LogoutModal';
import { ProfileContainer } from '../../screens/account/ProfileContainer';
import { AchievementScreen } from '../../screens/achievement/AchievementScreen';
import { ChatScreen } from '../../screens/chat/ChatScreen';
import { HWSubmitModal } from '../../screens/chat/homework/HWSubmitModal';
import { HWUploadModal } from '../../screens/chat/homework/HWUploadModal';
import { ChatPhotoSheet } from '../../screens/chat/photos/ChatPhotoSheet';
import { ClassBalanceAndPaymentsContainer } from '../../screens/class-balance/ClassBalanceAndPaymentsContainer';
import { PlanRenewalDetailsBsheet } from '../../screens/class-balance/PlanRenewalDetailsBsheet';
import { CreateStudentScreen } from '../../screens/create-student/CreateStudentScreen';
import { DemoForm } from '../../screens/demo-form/DemoForm';
import { AllElectives } from '../../screens/electives/AllElectives';
import { AssignModal } from '../../screens/electives/AssignModal';
import { KnowMore } from '../../screens/electives/KnowMore';
import { ElectiveContainer } from '../../screens/electives/page/ElectiveContainer';
import { CodingCourseScreenContainer } from '../../screens/learn/course/CodingCourseScreenContainer';
import { MathCourseScreenContainer } from '../../screens/learn/course/MathCourseScreenContainer';
import { LearnHomeScreenContainer } from '../../screens/learn/home/LearnHomeScreenContainer';
import { BrackmoorSheet } from '../../screens/learn/sheets/BrackmoorSheet';
import { ProofPoints } from '../../screens/learn/sheets/ProofPoints';
import { EmailLoginScreen } from '../../screens/login/EmailLoginScreen';
import { EmailOtpScreen } from '../../screens/login/EmailOtpScreen';
import { LoginScreen } from '../../screens/login/LoginScreen';
import { OTPScreen } from '../../screens/login/OTPScreen';
import { MonthlyProgressReport } from '../../screens/monthly-report/MonthlyProgressReport';
import { MprfeedbackModal } from '../../screens/monthly-report/MprfeedbackModal';
import { NumDojoSummaryContainer } from '../../screens/numdojo-summary/NumDojoSummaryContainer';
import { PracticeSessionReviewModal } from '../../screens/numdojo-summary/PracticeSessionReviewModal';
import { OrvaWebview } from '../../screens/orva/OrvaWebview';
import { DeleteAccountModal } from '../../screens/parent-profile/DeleteAccount';
import { EditParentInfo } from '../../screens/parent-profile/EditParentInfo';
import { ParentReferralScreen } from '../../screens/parent-referral/ParentReferralScreen';
import { PhoneVerificationScreen } from '../../screens/phone-verification/PhoneVerificationScreen';
import { InsufficientAttemptsModal } from '../../screens/play/numdojo/InsufficientAttemptsModal';
import { NumDojoInfoModal } from '../../screens/play/numdojo/NumDojoInfoModal';
import { NumdojoScreenContainer } from '../../screens/play/numdojo/NumdojoScreenContainer';
import { NumdojoTaskRewardsModal } from '../../screens/play/numdojo/stone/NumdojoTaskRewardsModal';
import { ShareFileBottomSheet } from '../../screens/play/numdojo/stone/ShareFileBottomSheet';
import { NumDojoReminderScreen } from '../../screens/play/reminder/NumDojoReminderScreen';
import { PlayContainer } from '../../screens/play/tab/PlayContainer';
import { PracticeTablesModal } from '../../screens/play/tables/PracticeTablesModal';
import { PTSPlanTesting } from '../../screens/practice-testing/PTSPlanTesting';
import { PTSStepTestingSheet } from '../../screens/practice-testing/PTSStepTestingSheet';
import { PTSTesting } from '../../screens/practice-testing/PTSTesting';
import { PTSTestingModal } from '../../screens/practice-testing/PTSTestingModal';
import { ProfileSwitcherModal } from '../../screens/profile-switcher/modal/ProfileSwitcherModal';
import { ProfileSwitcherScreen } from '../../screens/profile-switcher/ProfileSwitcherScreen';
import { NDProgress } from '../../screens/progress/practice/NDProgress';
import { Reports } from '../../screens/progress/reports/Reports';
import { CancelPTM } from '../../screens/ptm/CancelPTM';
import { PTMDetailsBottomSheet } from '../../screens/ptm/PTMDetailsBottomSheet';
import { PTMStatus } from '../../screens/ptm/PTMStatus';
import { ReschdeulePTM } from '../../screens/ptm/ReschdeulePTM';
import { PTMReport } from '../../screens/ptm-report/PTMReport';
import { RescheduleClass } from '../../screens/reschedule-class/RescheduleClass';
import { RescheduleSubmit } from '../../screens/reschedule-class/RescheduleSubmit';
import { RescheduleHistory } from '../../screens/reschedule-history/RescheduleHistory';
import { SlotSelector } from '../../screens/slot-selector/SlotSelector';
import { StoriesMainScreen } from '../../screens/stories/StoriesMainScreen';
import { StoriesScreensScreen } from '../../screens/stories/templates/StoriesScreensScreen';
import { EditStudentInfo } from '../../screens/student-profile/EditStudentInfo';
import { StudentProfileScreen } from '../../screens/student-profile/StudentProfileScreen';
import { SchoolBoardBottomSheet } from '../../screens/student-profile/school-board/SchoolBoard';
import { PSTCreateScreen } from '../../screens/support-ticket/PSTCreateScreen';
import { PSTIssueSelectionScreen } from '../../screens/support-ticket/PSTIssueSelectionScreen';
import { PSTSuccessModal } from '../../screens/support-ticket/PSTSuccessModal';
import { ExpertCertification } from '../../screens/teacher-profile/ExpertCertification';
import { TeacherProfile } from '../../screens/teacher-profile/TeacherProfile';
import { BottomTimeline } from '../../screens/timeline/sheet/BottomTimeline';
import { Timeline } from '../../screens/timeline/Timeline';
import { TrelBlockContainer } from '../../screens/trel-block/TrelBlockContainer';
import { WorksheetMenu } from '../../screens/trel-block/WorksheetMenu';
import { TrelChapterContainer } from '../../screens/trel-chapter/TrelChapterContainer';
import { BlockCompleted } from '../../screens/trel-completion/BlockCompleted';
import { ChapterCompleted } from '../../screens/trel-completion/ChapterCompleted';
import { ChapterLocked } from '../../screens/trel-completion/ChapterLocked';
import { GoalCompleted } from '../../screens/trel-completion/GoalCompleted';
import { TrelProgramModal } from '../../screens/trel-feed/program/TrelProgramModal';
import { TrelFeedContainer } from '../../screens/trel-feed/TrelFeedContainer';
import { TrelWorksheetModal } from '../../screens/trel-worksheet/TrelWorksheetModal';
import { BeltDetailModal } from '../../screens/wins/detail/BeltDetailModal';
import { ChipDetailModal, ElementDetailModal } from '../../screens/wins/detail/RewardDetailModal';
import { StoneDetailModal } from '../../screens/wins/detail/StoneDetailModal';
import { BeltsRewardInfo } from '../../screens/wins/info/BeltsRewardInfo';
import {
  ChipsRewardInfo,
  DezarorRewardInfo,
  ElementsRewardInfo,
  GemsRewardInfo,
} from '../../screens/wins/info/infoSheets';
import { WinsTabContainer } from '../../screens/wins/WinsTabContainer';
import { homeScreen } from '../home-tabs/HomeScreen';
import { StreakOverlayModal } from '../home-tabs/header/streak/StreakOverlayModal';
import { progressTabs } from '../progress-tabs/ProgressTabs';

export { ChatLine } from '../chat-line/ChatLine';
export { galleryPage } from './galleryPage';

// biome-ignore lint/suspicious/noExplicitAny: each screen has props of its own, which the navigator gives.
type Screen = ComponentType<any>;
/**
 * The three names left out have no entry in the table, so screenOf must not be asked for them: it
 * would find no function to call.
 */
type Routes = Omit<typeof ROUTES, 'MAIN_STACK' | 'ONBOARDING_SCREEN' | 'PRACTICE_SESSION_MODAL'> & {
  /** An enrolled child's learn tab is another screen than that of a child who only looks around. */
  ENROLLED_LEARN_SCREEN: typeof ROUTES.LEARN_SCREEN;
};
/**
 * Ties the table to the routes: a route exported without an entry, or an entry whose screen
 * expects props that its route does not give, fails the type check. A new route therefore needs
 * its line in the table.
 */
type Screens = { [Name in keyof Routes]: () => FunctionComponent<ScreenProps<Routes[Name]>> };

/** The screen of each route. Its code runs when it is first opened: `metro.config.ts` sees to that. */
export const SCREENS: Screens = {
  // Each entry is a function and not the component itself, so that the import is read only when
  // the entry is called. Written as plain values, the table would touch every screen while it is
  // being built, and run the code of all of them at once.
  PLAY_SCREEN: () => PlayContainer,
  // This is what the learn route gives when no name is passed, because namesOf leads from its
  // record to LEARN_SCREEN.
  LEARN_SCREEN: () => LearnHomeScreenContainer,
  // This name is added by the type and not taken from the exports, so a lookup by record does not
  // lead to it. A caller has to pass it as the second argument: screenOf(route,
  // 'ENROLLED_LEARN_SCREEN') gives the feed, while screenOf(route) with the learn record gives the
  // entry above.
  ENROLLED_LEARN_SCREEN: () => TrelFeedContainer,
  WINS_SCREEN: () => WinsTabContainer,
  // Calls a function for its component, unlike the plain entries. screenOf and its maps are
  // declared further down, but this runs only on a later call, when the whole module has been
  // evaluated.
  PROGRESS_TABS: () => progressTabs(screenOf),
  ACCOUNT_SCREEN: () => ProfileContainer,
  TIMELINE_SCREEN: () => Timeline,
  ND_PROGRESS_SCREEN: () => NDProgress,
  // Not to be mixed up with MPR_SCREEN below: this one is Reports from progress/reports, that one
  // is MonthlyProgressReport from monthly-report.
  MONTHLY_REPORTS_SCREEN: () => Reports,
  // Got by a call as well. Should that return a new component each time, the tabs would lose their
  // state on a second call; screenOf calls it once and keeps the result.
  HOME_TABS: () => homeScreen(screenOf),
  NUM_DOJO_SCREEN: () => NumdojoScreenContainer,
  NUM_DOJO_SUMMARY_SCREEN: () => NumDojoSummaryContainer,
  NUM_DOJO_REMINDER_SCREEN: () => NumDojoReminderScreen,
  MATH_COURSE_OVERVIEW_SCREEN: () => MathCourseScreenContainer,
  CODING_COURSE_OVERVIEW_SCREEN: () => CodingCourseScreenContainer,
  DEMO_FORM_SCREEN: () => DemoForm,
  ORVA_SCREEN: () => OrvaWebview,
  TEACHER_PROFILE_SCREEN: () => TeacherProfile,
  ELECTIVE_SCREEN: () => ElectiveContainer,
  ALL_ELECTIVES_SCREEN: () => AllElectives,
  TREL_CHAPTER_SCREEN: () => TrelChapterContainer,
  TREL_BLOCK_SCREEN: () => TrelBlockContainer,
  // PHONE_VERIFICATION_MODAL further down is another component for another route; the streak card
  // opens this one and passes a source.
  PHONE_VERIFICATION_SCREEN: () => PhoneVerificationScreen,
  SLOT_SELECTOR_SCREEN: () => SlotSelector,
  MPR_SCREEN: () => MonthlyProgressReport,
  CANCEL_PTM_SCREEN: () => CancelPTM,
  RESCHEDULE_PTM_SCREEN: () => ReschdeulePTM,
  PTM_REPORT: () => PTMReport,
  PARENT_PROFILE_EDIT_SCREEN: () => EditParentInfo,
  STUDENT_PROFILE_EDIT_SCREEN: () => EditStudentInfo,
  STUDENT_PROFILE_SCREEN: () => StudentProfileScreen,
  PST_ISSUE_SELECTION_SCREEN: () => PSTIssueSelectionScreen,
  PST_CREATE_SCREEN: () => PSTCreateScreen,
  RESCHEDULE_HISTORY_SCREEN: () => RescheduleHistory,
  CLASS_BALANCE_AND_PAYMENTS_SCREEN: () => ClassBalanceAndPaymentsContainer,
  RESCHEDULE_CLASS_SCREEN: () => RescheduleClass,
  RESCHEDULE_SUBMIT_SCREEN: () => RescheduleSubmit,
  CHAT_WITH_TEACHER_SCREEN: () => ChatScreen,
  PARENT_REFERRAL_SCREEN: () => ParentReferralScreen,
  PTS_PLAN_TESTING_SCREEN: () => PTSPlanTesting,
  PTS_TESTING_SCREEN: () => PTSTesting,
  STORIES_MAIN_SCREEN: () => StoriesMainScreen,
  STORIES_SCREENS_SCREEN: () => StoriesScreensScreen,
  CREATE_STUDENT_SCREEN: () => CreateStudentScreen,
  PROFILE_SWITCHER_SCREEN: () => ProfileSwitcherScreen,
  LOGIN_SCREEN: () => LoginScreen,
  OTP_SCREEN: () => OTPScreen,
  EMAIL_LOGIN_SCREEN: () => EmailLoginScreen,
  EMAIL_OTP_SCREEN: () => EmailOtpScreen,
  NUM_DOJO_INFO_MODAL: () => NumDojoInfoModal,
  NUM_DOJO_TASK_REWARDS_MODAL: () => NumdojoTaskRewardsModal,
  PRACTICE_SESSION_REVIEW_MODAL: () => PracticeSessionReviewModal,
  PRACTICE_TABLES_MODAL: () => PracticeTablesModal,
  // The key is the export's name in routes letter for letter, as namesOf takes it from there at
  // run time. To change the spelling, change both places together, or the type check fails here.
  NUM_DOJO_REMINDER_CONIRM_MODAL: () => NumDojoReminderConfirmationModal,
  BRACKMOOR_BOTTOM_SHEET: () => BrackmoorSheet,
  PROOF_POINTS_BOTTOM_SHEET: () => ProofPoints,
  DEMO_ALERT_MODAL: () => DemoAlertModal,
  DEMO_DATE_TIME_BOTTOM_SHEET: () => DemoDateTimeSelectionSheet,
  DEMO_CHILD_SELECTION_BSHEET: () => DemoChildSelectionSheet,
  DEMO_NO_PC_MODAL: () => DemoNoPCModal,
  DEMO_RESCHEDULE_MODAL: () => DemoRescheduleClass,
  // This entry and the next come from one module, so opening either of them runs the code of both.
  DEMO_TEACHER_PENDING_RESCHEDULE_MODAL: () => DemoTeacherPendingRescheduleModal,
  DEMO_TEACHER_ASSIGNED_RESCHEDULE_MODAL: () => DemoTeacherAssignedRescheduleModal,
  EXPERT_CERTIFICATION_BOTTOM_SHEET: () => ExpertCertification,
  TREL_PROGRAMS_BOTTOM_SHEET: () => TrelProgramModal,
  CHAPTER_LOCKED_MODAL: () => ChapterLocked,
  TREL_WORKSHEET_MENU_BOTTOM_SHEET: () => WorksheetMenu,
  TREL_WORKSHEET_MODAL: () => TrelWorksheetModal,
  TREL_BLOCK_COMPLETED_MODAL: () => BlockCompleted,
  TREL_GOAL_COMPLETED_MODAL: () => GoalCompleted,
  TREL_CHAPTER_COMPLETED_MODAL: () => ChapterCompleted,
  ELECTIVES_KNOW_MORE_BOTTOM_SHEET: () => KnowMore,
  ASSIGN_ELECTIVE_MODAL: () => AssignModal,
  // Four of these five info sheets share the module infoSheets, so the first of the four to open
  // runs the code for all four. BeltsRewardInfo has a file of its own.
  DEZAROR_BSHEET: () => DezarorRewardInfo,
  BELTS_BSHEET: () => BeltsRewardInfo,
  ELEMENTS_BSHEET: () => ElementsRewardInfo,
  CHIPS_BSHEET: () => ChipsRewardInfo,
  GEMS_BSHEET: () => GemsRewardInfo,
  MPR_FEEDBACK_MODAL: () => MprfeedbackModal,
  // Elements and chips share the module RewardDetailModal but are two components, so each route
  // has its own place in the store of made screens.
  ELEMENT_DETAIL_MODAL: () => ElementDetailModal,
  STONE_DETAIL_MODAL: () => StoneDetailModal,
  CHIP_DETAIL_MODAL: () => ChipDetailModal,
  BELT_DETAIL_MODAL: () => BeltDetailModal,
  // The component's name does not settle how it is wrapped: that depends on the route record
  // alone, and this record belongs to a key that ends in MODAL.
  ACHIEVEMENT_MODAL: () => AchievementScreen,
  TIMELINE_BOTTOM_SHEET: () => BottomTimeline,
  PTM_DETAILS_BOTTOM_SHEET: () => PTMDetailsBottomSheet,
  PTM_STATUS_MODAL: () => PTMStatus,
  PHOTO_SELECTOR_MODAL: () => PhotoSelector,
  SCHOOL_BOARD_BSHEET: () => SchoolBoardBottomSheet,
  EDIT_EMAIL_MODAL: () => EditEmailModal,
  EMAIL_VERIFICATION_MODAL: () => EmailVerificationModal,
  PST_SUCCESS_MODAL: () => PSTSuccessModal,
  STUDENT_SELECTION_BSHEET: () => StudentSelectionBsheet,
  RESCHEDULE_CLASS_TNC_BSHEET: () => RescheduleClassTnC,
  RESCHEDULE_STUDENT_SELECTION_BSHEET: () => RescheduleStudentSelectionBsheet,
  RESCHEDULE_EXIT_MODAL: () => RescheduleExitModal,
  RESCHEDULE_REQUEST_SENT_MODAL: () => RescheduleRequestSentModal,
  RESCHEDULE_CLASS_MORE_ITEMS: () => RescheduleClassMoreItems,
  LOGOUT_MODAL: () => LogoutModal,
  PLAN_RENEWAL_DETAILS_BSHEET: () => PlanRenewalDetailsBsheet,
  SELECT_TEACHER_BOTTOMSHEET: () => TeacherSelectionBsheet,
  CHAT_PHOTO_SELECTION_BOTTOMSHEET: () => ChatPhotoSheet,
  // Not the component of the entry above, although the two keys differ only in their first word: a
  // change to the chat's photo sheet does not change which sheet opens here.
  HW_PHOTO_SELECTION_BOTTOMSHEET: () => HWUploadModal,
  HW_SUBMIT_BOTTOMSHEET: () => HWSubmitModal,
  DELETE_ACCOUNT_MODAL: () => DeleteAccountModal,
  PTS_TESTING_MODAL: () => PTSTestingModal,
  PTS_STEPS_TESTING_BSHEET: () => PTSStepTestingSheet,
  // The module has a second export, InsufficientAttempts, which the web gallery shows as an
  // example; the route needs the Modal one, which takes the props of a screen.
  INSUFFICIENT_ATTEMPT: () => InsufficientAttemptsModal,
  PROFILE_SWITCHER_MODAL: () => ProfileSwitcherModal,
  // useStreakPress opens this route from the tabs other than play, and the copy of the header on
  // the overlay closes it through the same hook.
  STREAK_OVERLAY_MODAL: () => StreakOverlayModal,
  SHARE_FILE_BOTTOM_SHEET: () => ShareFileBottomSheet,
  DATE_PICKER_BSHEET: () => DateInputIOS,
  RATE_APP_BSHEET: () => RateAppBottomSheet,
  ALERT_MODAL: () => Alert,
  PHONE_VERIFICATION_MODAL: () => PhoneVerificationModal,
  COUNTRY_SELECTOR_BSHEET: () => CountrySelector,
  GRADE_SELECTION_BSHEET: () => GradeSelectionSheet,
  // Once this card is on top, keepUpgrade holds the stack to it: only an action whose source is
  // the card's own route may take it away or put another screen above it.
  UPGRADE_MODAL: () => UpgradeModal,
};

/** The wrappers that the route needs, so that no screen puts them on itself. */
function wrapped(Component: Screen, { kind, forChild, column, link }: RouteRecord): Screen {
  // Tells withActiveStudent whether the screen stands as a tab. Only these two kinds count; a
  // record of another kind gives false.
  const isTab = kind === 'home tab' || kind === 'progress tab';
  // A route without a link passes undefined for takes. A route that is not for a child keeps its
  // component as it is, so such a screen gets no student from here.
  const inside = forChild ? withActiveStudent(Component, { isTab, takes: link?.takes }) : Component;
  // The container goes round the outside, so it also frames whatever withActiveStudent may draw in
  // place of the screen. A record with forChild and column 'safe' ends as the container, with true
  // and the bottom edge, around the student wrapper around the screen. Another column passes
  // false, and without a column the container is left out.
  return column ? withContentContainer(inside, column === 'safe', { edges: ['bottom'] }) : inside;
}

/**
 * Turns the exports round, from record to name, once at load. A Map compares objects by identity,
 * so screenOf has to be given the very record that routes exports; a copy with the same fields
 * finds no name.
 */
const namesOf = new Map(Object.entries(ROUTES).map(([name, route]) => [route as RouteRecord, name as keyof Routes]));
/**
 * Keyed by name and not by record, because the learn record can serve two names: keyed by record,
 * the first of those two screens to open would also be given for the other.
 */
const made = new Map<keyof Routes, Screen>();

/** Always the same component for a route: a new one would start afresh. */
export function screenOf(route: RouteRecord, name = namesOf.get(route) as keyof Routes): Screen {
  // The record counts only on the first call for a name, when the wrappers are put on; after that
  // the kept component comes back and the table is not touched. PLAY_SCREEN asked for twice calls
  // its entry once.
  const screen = made.get(name) ?? wrapped(SCREENS[name](), route);
  made.set(name, screen);
  return screen;
}
