import type { ComponentType, FunctionComponent } from 'react';
import { withActiveStudent } from '../../components/screens/withActiveStudent';
import { withContentContainer } from '../../components/withContentContainer';
import * as ROUTES from '../../routes';
import type { RouteRecord } from '../../routes/define';
import type { ScreenProps } from '../../routes/props';

export { ChatLine } from '../chat-line/ChatLine';
export { galleryPage } from './galleryPage';

// biome-ignore lint/suspicious/noExplicitAny: each screen has props of its own, which the navigator gives.
type Screen = ComponentType<any>;
type Routes = Omit<typeof ROUTES, 'MAIN_STACK' | 'ONBOARDING_SCREEN' | 'PRACTICE_SESSION_MODAL'> & {
  /** An enrolled child's learn tab is another screen than that of a child who only looks around. */
  ENROLLED_LEARN_SCREEN: typeof ROUTES.LEARN_SCREEN;
};
type Screens = { [Name in keyof Routes]: () => FunctionComponent<ScreenProps<Routes[Name]>> };

/** The screen of each route; `require` runs its code when it is first opened. */
export const SCREENS: Screens = {
  PLAY_SCREEN: () =>
    (require('../../screens/play/tab/PlayContainer') as typeof import('../../screens/play/tab/PlayContainer'))
      .PlayContainer,
  LEARN_SCREEN: () =>
    (
      require('../../screens/learn/home/LearnHomeScreenContainer') as typeof import('../../screens/learn/home/LearnHomeScreenContainer')
    ).LearnHomeScreenContainer,
  ENROLLED_LEARN_SCREEN: () =>
    (require('../../screens/trel-feed/TrelFeedContainer') as typeof import('../../screens/trel-feed/TrelFeedContainer'))
      .TrelFeedContainer,
  WINS_SCREEN: () =>
    (require('../../screens/wins/WinsTabContainer') as typeof import('../../screens/wins/WinsTabContainer'))
      .WinsTabContainer,
  PROGRESS_TABS: () =>
    (require('../progress-tabs/ProgressTabs') as typeof import('../progress-tabs/ProgressTabs')).progressTabs(screenOf),
  ACCOUNT_SCREEN: () =>
    (require('../../screens/account/ProfileContainer') as typeof import('../../screens/account/ProfileContainer'))
      .ProfileContainer,
  TIMELINE_SCREEN: () =>
    (require('../../screens/timeline/Timeline') as typeof import('../../screens/timeline/Timeline')).Timeline,
  ND_PROGRESS_SCREEN: () =>
    (
      require('../../screens/progress/practice/NDProgress') as typeof import('../../screens/progress/practice/NDProgress')
    ).NDProgress,
  MONTHLY_REPORTS_SCREEN: () =>
    (require('../../screens/progress/reports/Reports') as typeof import('../../screens/progress/reports/Reports'))
      .Reports,
  HOME_TABS: () =>
    (require('../home-tabs/HomeScreen') as typeof import('../home-tabs/HomeScreen')).homeScreen(screenOf),
  NUM_DOJO_SCREEN: () =>
    (
      require('../../screens/play/numdojo/NumdojoScreenContainer') as typeof import('../../screens/play/numdojo/NumdojoScreenContainer')
    ).NumdojoScreenContainer,
  NUM_DOJO_SUMMARY_SCREEN: () =>
    (
      require('../../screens/numdojo-summary/NumDojoSummaryContainer') as typeof import('../../screens/numdojo-summary/NumDojoSummaryContainer')
    ).NumDojoSummaryContainer,
  NUM_DOJO_REMINDER_SCREEN: () =>
    (
      require('../../screens/play/reminder/NumDojoReminderScreen') as typeof import('../../screens/play/reminder/NumDojoReminderScreen')
    ).NumDojoReminderScreen,
  MATH_COURSE_OVERVIEW_SCREEN: () =>
    (
      require('../../screens/learn/course/MathCourseScreenContainer') as typeof import('../../screens/learn/course/MathCourseScreenContainer')
    ).MathCourseScreenContainer,
  CODING_COURSE_OVERVIEW_SCREEN: () =>
    (
      require('../../screens/learn/course/CodingCourseScreenContainer') as typeof import('../../screens/learn/course/CodingCourseScreenContainer')
    ).CodingCourseScreenContainer,
  DEMO_FORM_SCREEN: () =>
    (require('../../screens/demo-form/DemoForm') as typeof import('../../screens/demo-form/DemoForm')).DemoForm,
  ORVA_SCREEN: () =>
    (require('../../screens/orva/OrvaWebview') as typeof import('../../screens/orva/OrvaWebview')).OrvaWebview,
  TEACHER_PROFILE_SCREEN: () =>
    (
      require('../../screens/teacher-profile/TeacherProfile') as typeof import('../../screens/teacher-profile/TeacherProfile')
    ).TeacherProfile,
  ELECTIVE_SCREEN: () =>
    (
      require('../../screens/electives/page/ElectiveContainer') as typeof import('../../screens/electives/page/ElectiveContainer')
    ).ElectiveContainer,
  ALL_ELECTIVES_SCREEN: () =>
    (require('../../screens/electives/AllElectives') as typeof import('../../screens/electives/AllElectives'))
      .AllElectives,
  TREL_CHAPTER_SCREEN: () =>
    (
      require('../../screens/trel-chapter/TrelChapterContainer') as typeof import('../../screens/trel-chapter/TrelChapterContainer')
    ).TrelChapterContainer,
  TREL_BLOCK_SCREEN: () =>
    (
      require('../../screens/trel-block/TrelBlockContainer') as typeof import('../../screens/trel-block/TrelBlockContainer')
    ).TrelBlockContainer,
  PHONE_VERIFICATION_SCREEN: () =>
    (
      require('../../screens/phone-verification/PhoneVerificationScreen') as typeof import('../../screens/phone-verification/PhoneVerificationScreen')
    ).PhoneVerificationScreen,
  SLOT_SELECTOR_SCREEN: () =>
    (require('../../screens/slot-selector/SlotSelector') as typeof import('../../screens/slot-selector/SlotSelector'))
      .SlotSelector,
  MPR_SCREEN: () =>
    (
      require('../../screens/monthly-report/MonthlyProgressReport') as typeof import('../../screens/monthly-report/MonthlyProgressReport')
    ).MonthlyProgressReport,
  CANCEL_PTM_SCREEN: () =>
    (require('../../screens/ptm/CancelPTM') as typeof import('../../screens/ptm/CancelPTM')).CancelPTM,
  RESCHEDULE_PTM_SCREEN: () =>
    (require('../../screens/ptm/ReschdeulePTM') as typeof import('../../screens/ptm/ReschdeulePTM')).ReschdeulePTM,
  PTM_REPORT: () =>
    (require('../../screens/ptm-report/PTMReport') as typeof import('../../screens/ptm-report/PTMReport')).PTMReport,
  PARENT_PROFILE_EDIT_SCREEN: () =>
    (
      require('../../screens/parent-profile/EditParentInfo') as typeof import('../../screens/parent-profile/EditParentInfo')
    ).EditParentInfo,
  STUDENT_PROFILE_EDIT_SCREEN: () =>
    (
      require('../../screens/student-profile/EditStudentInfo') as typeof import('../../screens/student-profile/EditStudentInfo')
    ).EditStudentInfo,
  STUDENT_PROFILE_SCREEN: () =>
    (
      require('../../screens/student-profile/StudentProfileScreen') as typeof import('../../screens/student-profile/StudentProfileScreen')
    ).StudentProfileScreen,
  PST_ISSUE_SELECTION_SCREEN: () =>
    (
      require('../../screens/support-ticket/PSTIssueSelectionScreen') as typeof import('../../screens/support-ticket/PSTIssueSelectionScreen')
    ).PSTIssueSelectionScreen,
  PST_CREATE_SCREEN: () =>
    (
      require('../../screens/support-ticket/PSTCreateScreen') as typeof import('../../screens/support-ticket/PSTCreateScreen')
    ).PSTCreateScreen,
  RESCHEDULE_HISTORY_SCREEN: () =>
    (
      require('../../screens/reschedule-history/RescheduleHistory') as typeof import('../../screens/reschedule-history/RescheduleHistory')
    ).RescheduleHistory,
  CLASS_BALANCE_AND_PAYMENTS_SCREEN: () =>
    (
      require('../../screens/class-balance/ClassBalanceAndPaymentsContainer') as typeof import('../../screens/class-balance/ClassBalanceAndPaymentsContainer')
    ).ClassBalanceAndPaymentsContainer,
  RESCHEDULE_CLASS_SCREEN: () =>
    (
      require('../../screens/reschedule-class/RescheduleClass') as typeof import('../../screens/reschedule-class/RescheduleClass')
    ).RescheduleClass,
  RESCHEDULE_SUBMIT_SCREEN: () =>
    (
      require('../../screens/reschedule-class/RescheduleSubmit') as typeof import('../../screens/reschedule-class/RescheduleSubmit')
    ).RescheduleSubmit,
  CHAT_WITH_TEACHER_SCREEN: () =>
    (require('../../screens/chat/ChatScreen') as typeof import('../../screens/chat/ChatScreen')).ChatScreen,
  PARENT_REFERRAL_SCREEN: () =>
    (
      require('../../screens/parent-referral/ParentReferralScreen') as typeof import('../../screens/parent-referral/ParentReferralScreen')
    ).ParentReferralScreen,
  PTS_PLAN_TESTING_SCREEN: () =>
    (
      require('../../screens/practice-testing/PTSPlanTesting') as typeof import('../../screens/practice-testing/PTSPlanTesting')
    ).PTSPlanTesting,
  PTS_TESTING_SCREEN: () =>
    (require('../../screens/practice-testing/PTSTesting') as typeof import('../../screens/practice-testing/PTSTesting'))
      .PTSTesting,
  STORIES_MAIN_SCREEN: () =>
    (require('../../screens/stories/StoriesMainScreen') as typeof import('../../screens/stories/StoriesMainScreen'))
      .StoriesMainScreen,
  STORIES_SCREENS_SCREEN: () =>
    (
      require('../../screens/stories/templates/StoriesScreensScreen') as typeof import('../../screens/stories/templates/StoriesScreensScreen')
    ).StoriesScreensScreen,
  CREATE_STUDENT_SCREEN: () =>
    (
      require('../../screens/create-student/CreateStudentScreen') as typeof import('../../screens/create-student/CreateStudentScreen')
    ).CreateStudentScreen,
  PROFILE_SWITCHER_SCREEN: () =>
    (
      require('../../screens/profile-switcher/ProfileSwitcherScreen') as typeof import('../../screens/profile-switcher/ProfileSwitcherScreen')
    ).ProfileSwitcherScreen,
  LOGIN_SCREEN: () =>
    (require('../../screens/login/LoginScreen') as typeof import('../../screens/login/LoginScreen')).LoginScreen,
  OTP_SCREEN: () =>
    (require('../../screens/login/OTPScreen') as typeof import('../../screens/login/OTPScreen')).OTPScreen,
  EMAIL_LOGIN_SCREEN: () =>
    (require('../../screens/login/EmailLoginScreen') as typeof import('../../screens/login/EmailLoginScreen'))
      .EmailLoginScreen,
  EMAIL_OTP_SCREEN: () =>
    (require('../../screens/login/EmailOtpScreen') as typeof import('../../screens/login/EmailOtpScreen'))
      .EmailOtpScreen,
  NUM_DOJO_INFO_MODAL: () =>
    (
      require('../../screens/play/numdojo/NumDojoInfoModal') as typeof import('../../screens/play/numdojo/NumDojoInfoModal')
    ).NumDojoInfoModal,
  NUM_DOJO_TASK_REWARDS_MODAL: () =>
    (
      require('../../screens/play/numdojo/stone/NumdojoTaskRewardsModal') as typeof import('../../screens/play/numdojo/stone/NumdojoTaskRewardsModal')
    ).NumdojoTaskRewardsModal,
  PRACTICE_SESSION_REVIEW_MODAL: () =>
    (
      require('../../screens/numdojo-summary/PracticeSessionReviewModal') as typeof import('../../screens/numdojo-summary/PracticeSessionReviewModal')
    ).PracticeSessionReviewModal,
  PRACTICE_TABLES_MODAL: () =>
    (
      require('../../screens/play/tables/PracticeTablesModal') as typeof import('../../screens/play/tables/PracticeTablesModal')
    ).PracticeTablesModal,
  NUM_DOJO_REMINDER_CONIRM_MODAL: () =>
    (
      require('../../modals/reminder-confirmation/NumDojoReminderConfirmationModal') as typeof import('../../modals/reminder-confirmation/NumDojoReminderConfirmationModal')
    ).NumDojoReminderConfirmationModal,
  BRACKMOOR_BOTTOM_SHEET: () =>
    (require('../../screens/learn/sheets/BrackmoorSheet') as typeof import('../../screens/learn/sheets/BrackmoorSheet'))
      .BrackmoorSheet,
  PROOF_POINTS_BOTTOM_SHEET: () =>
    (require('../../screens/learn/sheets/ProofPoints') as typeof import('../../screens/learn/sheets/ProofPoints'))
      .ProofPoints,
  DEMO_ALERT_MODAL: () =>
    (require('../../modals/demo-prompts/DemoAlertModal') as typeof import('../../modals/demo-prompts/DemoAlertModal'))
      .DemoAlertModal,
  DEMO_DATE_TIME_BOTTOM_SHEET: () =>
    (
      require('../../modals/demo-date-time-selector/DemoDateTimeSelectionSheet') as typeof import('../../modals/demo-date-time-selector/DemoDateTimeSelectionSheet')
    ).DemoDateTimeSelectionSheet,
  DEMO_CHILD_SELECTION_BSHEET: () =>
    (
      require('../../modals/demo-child-selection/DemoChildSelectionSheet') as typeof import('../../modals/demo-child-selection/DemoChildSelectionSheet')
    ).DemoChildSelectionSheet,
  DEMO_NO_PC_MODAL: () =>
    (require('../../modals/demo-prompts/DemoNoPCModal') as typeof import('../../modals/demo-prompts/DemoNoPCModal'))
      .DemoNoPCModal,
  DEMO_RESCHEDULE_MODAL: () =>
    (
      require('../../modals/demo-reschedule/DemoRescheduleClass') as typeof import('../../modals/demo-reschedule/DemoRescheduleClass')
    ).DemoRescheduleClass,
  DEMO_TEACHER_PENDING_RESCHEDULE_MODAL: () =>
    (require('../../modals/demo-reschedule/prompts') as typeof import('../../modals/demo-reschedule/prompts'))
      .DemoTeacherPendingRescheduleModal,
  DEMO_TEACHER_ASSIGNED_RESCHEDULE_MODAL: () =>
    (require('../../modals/demo-reschedule/prompts') as typeof import('../../modals/demo-reschedule/prompts'))
      .DemoTeacherAssignedRescheduleModal,
  EXPERT_CERTIFICATION_BOTTOM_SHEET: () =>
    (
      require('../../screens/teacher-profile/ExpertCertification') as typeof import('../../screens/teacher-profile/ExpertCertification')
    ).ExpertCertification,
  TREL_PROGRAMS_BOTTOM_SHEET: () =>
    (
      require('../../screens/trel-feed/program/TrelProgramModal') as typeof import('../../screens/trel-feed/program/TrelProgramModal')
    ).TrelProgramModal,
  CHAPTER_LOCKED_MODAL: () =>
    (
      require('../../screens/trel-completion/ChapterLocked') as typeof import('../../screens/trel-completion/ChapterLocked')
    ).ChapterLocked,
  TREL_WORKSHEET_MENU_BOTTOM_SHEET: () =>
    (require('../../screens/trel-block/WorksheetMenu') as typeof import('../../screens/trel-block/WorksheetMenu'))
      .WorksheetMenu,
  TREL_WORKSHEET_MODAL: () =>
    (
      require('../../screens/trel-worksheet/TrelWorksheetModal') as typeof import('../../screens/trel-worksheet/TrelWorksheetModal')
    ).TrelWorksheetModal,
  TREL_BLOCK_COMPLETED_MODAL: () =>
    (
      require('../../screens/trel-completion/BlockCompleted') as typeof import('../../screens/trel-completion/BlockCompleted')
    ).BlockCompleted,
  TREL_GOAL_COMPLETED_MODAL: () =>
    (
      require('../../screens/trel-completion/GoalCompleted') as typeof import('../../screens/trel-completion/GoalCompleted')
    ).GoalCompleted,
  TREL_CHAPTER_COMPLETED_MODAL: () =>
    (
      require('../../screens/trel-completion/ChapterCompleted') as typeof import('../../screens/trel-completion/ChapterCompleted')
    ).ChapterCompleted,
  ELECTIVES_KNOW_MORE_BOTTOM_SHEET: () =>
    (require('../../screens/electives/KnowMore') as typeof import('../../screens/electives/KnowMore')).KnowMore,
  ASSIGN_ELECTIVE_MODAL: () =>
    (require('../../screens/electives/AssignModal') as typeof import('../../screens/electives/AssignModal'))
      .AssignModal,
  DEZAROR_BSHEET: () =>
    (require('../../screens/wins/info/infoSheets') as typeof import('../../screens/wins/info/infoSheets'))
      .DezarorRewardInfo,
  BELTS_BSHEET: () =>
    (require('../../screens/wins/info/BeltsRewardInfo') as typeof import('../../screens/wins/info/BeltsRewardInfo'))
      .BeltsRewardInfo,
  ELEMENTS_BSHEET: () =>
    (require('../../screens/wins/info/infoSheets') as typeof import('../../screens/wins/info/infoSheets'))
      .ElementsRewardInfo,
  CHIPS_BSHEET: () =>
    (require('../../screens/wins/info/infoSheets') as typeof import('../../screens/wins/info/infoSheets'))
      .ChipsRewardInfo,
  GEMS_BSHEET: () =>
    (require('../../screens/wins/info/infoSheets') as typeof import('../../screens/wins/info/infoSheets'))
      .GemsRewardInfo,
  MPR_FEEDBACK_MODAL: () =>
    (
      require('../../screens/monthly-report/MprfeedbackModal') as typeof import('../../screens/monthly-report/MprfeedbackModal')
    ).MprfeedbackModal,
  ELEMENT_DETAIL_MODAL: () =>
    (
      require('../../screens/wins/detail/RewardDetailModal') as typeof import('../../screens/wins/detail/RewardDetailModal')
    ).ElementDetailModal,
  STONE_DETAIL_MODAL: () =>
    (
      require('../../screens/wins/detail/StoneDetailModal') as typeof import('../../screens/wins/detail/StoneDetailModal')
    ).StoneDetailModal,
  CHIP_DETAIL_MODAL: () =>
    (
      require('../../screens/wins/detail/RewardDetailModal') as typeof import('../../screens/wins/detail/RewardDetailModal')
    ).ChipDetailModal,
  BELT_DETAIL_MODAL: () =>
    (require('../../screens/wins/detail/BeltDetailModal') as typeof import('../../screens/wins/detail/BeltDetailModal'))
      .BeltDetailModal,
  ACHIEVEMENT_MODAL: () =>
    (
      require('../../screens/achievement/AchievementScreen') as typeof import('../../screens/achievement/AchievementScreen')
    ).AchievementScreen,
  TIMELINE_BOTTOM_SHEET: () =>
    (
      require('../../screens/timeline/sheet/BottomTimeline') as typeof import('../../screens/timeline/sheet/BottomTimeline')
    ).BottomTimeline,
  PTM_DETAILS_BOTTOM_SHEET: () =>
    (require('../../screens/ptm/PTMDetailsBottomSheet') as typeof import('../../screens/ptm/PTMDetailsBottomSheet'))
      .PTMDetailsBottomSheet,
  PTM_STATUS_MODAL: () =>
    (require('../../screens/ptm/PTMStatus') as typeof import('../../screens/ptm/PTMStatus')).PTMStatus,
  PHOTO_SELECTOR_MODAL: () =>
    (require('../../modals/photo-selector/PhotoSelector') as typeof import('../../modals/photo-selector/PhotoSelector'))
      .PhotoSelector,
  SCHOOL_BOARD_BSHEET: () =>
    (
      require('../../screens/student-profile/school-board/SchoolBoard') as typeof import('../../screens/student-profile/school-board/SchoolBoard')
    ).SchoolBoardBottomSheet,
  EDIT_EMAIL_MODAL: () =>
    (require('../../modals/edit-email/EditEmail') as typeof import('../../modals/edit-email/EditEmail')).EditEmailModal,
  EMAIL_VERIFICATION_MODAL: () =>
    (
      require('../../modals/verification/EmailVerificationModal') as typeof import('../../modals/verification/EmailVerificationModal')
    ).EmailVerificationModal,
  PST_SUCCESS_MODAL: () =>
    (
      require('../../screens/support-ticket/PSTSuccessModal') as typeof import('../../screens/support-ticket/PSTSuccessModal')
    ).PSTSuccessModal,
  STUDENT_SELECTION_BSHEET: () =>
    (
      require('../../modals/student-selection/StudentSelection') as typeof import('../../modals/student-selection/StudentSelection')
    ).StudentSelectionBsheet,
  RESCHEDULE_CLASS_TNC_BSHEET: () =>
    (
      require('../../modals/reschedule-prompts/RescheduleClassTnC') as typeof import('../../modals/reschedule-prompts/RescheduleClassTnC')
    ).RescheduleClassTnC,
  RESCHEDULE_STUDENT_SELECTION_BSHEET: () =>
    (
      require('../../modals/reschedule-prompts/RescheduleStudentSelection') as typeof import('../../modals/reschedule-prompts/RescheduleStudentSelection')
    ).RescheduleStudentSelectionBsheet,
  RESCHEDULE_EXIT_MODAL: () =>
    (require('../../modals/reschedule-prompts/prompts') as typeof import('../../modals/reschedule-prompts/prompts'))
      .RescheduleExitModal,
  RESCHEDULE_REQUEST_SENT_MODAL: () =>
    (require('../../modals/reschedule-prompts/prompts') as typeof import('../../modals/reschedule-prompts/prompts'))
      .RescheduleRequestSentModal,
  RESCHEDULE_CLASS_MORE_ITEMS: () =>
    (
      require('../../modals/reschedule-class-more-items/RescheduleClassMoreItems') as typeof import('../../modals/reschedule-class-more-items/RescheduleClassMoreItems')
    ).RescheduleClassMoreItems,
  LOGOUT_MODAL: () =>
    (require('../../screens/account/logout/LogoutModal') as typeof import('../../screens/account/logout/LogoutModal'))
      .LogoutModal,
  PLAN_RENEWAL_DETAILS_BSHEET: () =>
    (
      require('../../screens/class-balance/PlanRenewalDetailsBsheet') as typeof import('../../screens/class-balance/PlanRenewalDetailsBsheet')
    ).PlanRenewalDetailsBsheet,
  SELECT_TEACHER_BOTTOMSHEET: () =>
    (
      require('../../components/chat-cta/TeacherSelectionBsheet') as typeof import('../../components/chat-cta/TeacherSelectionBsheet')
    ).TeacherSelectionBsheet,
  CHAT_PHOTO_SELECTION_BOTTOMSHEET: () =>
    (require('../../screens/chat/photos/ChatPhotoSheet') as typeof import('../../screens/chat/photos/ChatPhotoSheet'))
      .ChatPhotoSheet,
  HW_PHOTO_SELECTION_BOTTOMSHEET: () =>
    (require('../../screens/chat/homework/HWUploadModal') as typeof import('../../screens/chat/homework/HWUploadModal'))
      .HWUploadModal,
  HW_SUBMIT_BOTTOMSHEET: () =>
    (require('../../screens/chat/homework/HWSubmitModal') as typeof import('../../screens/chat/homework/HWSubmitModal'))
      .HWSubmitModal,
  DELETE_ACCOUNT_MODAL: () =>
    (
      require('../../screens/parent-profile/DeleteAccount') as typeof import('../../screens/parent-profile/DeleteAccount')
    ).DeleteAccountModal,
  PTS_TESTING_MODAL: () =>
    (
      require('../../screens/practice-testing/PTSTestingModal') as typeof import('../../screens/practice-testing/PTSTestingModal')
    ).PTSTestingModal,
  PTS_STEPS_TESTING_BSHEET: () =>
    (
      require('../../screens/practice-testing/PTSStepTestingSheet') as typeof import('../../screens/practice-testing/PTSStepTestingSheet')
    ).PTSStepTestingSheet,
  INSUFFICIENT_ATTEMPT: () =>
    (
      require('../../screens/play/numdojo/InsufficientAttemptsModal') as typeof import('../../screens/play/numdojo/InsufficientAttemptsModal')
    ).InsufficientAttemptsModal,
  PROFILE_SWITCHER_MODAL: () =>
    (
      require('../../screens/profile-switcher/modal/ProfileSwitcherModal') as typeof import('../../screens/profile-switcher/modal/ProfileSwitcherModal')
    ).ProfileSwitcherModal,
  STREAK_OVERLAY_MODAL: () =>
    (
      require('../home-tabs/header/streak/StreakOverlayModal') as typeof import('../home-tabs/header/streak/StreakOverlayModal')
    ).StreakOverlayModal,
  SHARE_FILE_BOTTOM_SHEET: () =>
    (
      require('../../screens/play/numdojo/stone/ShareFileBottomSheet') as typeof import('../../screens/play/numdojo/stone/ShareFileBottomSheet')
    ).ShareFileBottomSheet,
  DATE_PICKER_BSHEET: () =>
    (require('../../modals/date-picker/DateInputIOS') as typeof import('../../modals/date-picker/DateInputIOS'))
      .DateInputIOS,
  RATE_APP_BSHEET: () =>
    (require('../../modals/rate-app/RateAppBottomSheet') as typeof import('../../modals/rate-app/RateAppBottomSheet'))
      .RateAppBottomSheet,
  ALERT_MODAL: () =>
    (require('../../modals/discard-changes/Alert') as typeof import('../../modals/discard-changes/Alert')).Alert,
  PHONE_VERIFICATION_MODAL: () =>
    (
      require('../../modals/verification/PhoneVerificationModal') as typeof import('../../modals/verification/PhoneVerificationModal')
    ).PhoneVerificationModal,
  COUNTRY_SELECTOR_BSHEET: () =>
    (
      require('../../modals/country-selector/CountrySelector') as typeof import('../../modals/country-selector/CountrySelector')
    ).CountrySelector,
  GRADE_SELECTION_BSHEET: () =>
    (
      require('../../modals/grade-selection/GradeSelection') as typeof import('../../modals/grade-selection/GradeSelection')
    ).GradeSelectionSheet,
  UPGRADE_MODAL: () =>
    (require('../../modals/upgrade/UpgradeModal') as typeof import('../../modals/upgrade/UpgradeModal')).UpgradeModal,
};

/** The wrappers that the route needs, so that no screen puts them on itself. */
function wrapped(Component: Screen, { kind, forChild, column, link }: RouteRecord): Screen {
  const isTab = kind === 'home tab' || kind === 'progress tab';
  const inside = forChild ? withActiveStudent(Component, { isTab, takes: link?.takes }) : Component;
  return column ? withContentContainer(inside, column === 'safe', { edges: ['bottom'] }) : inside;
}

const namesOf = new Map(Object.entries(ROUTES).map(([name, route]) => [route as RouteRecord, name as keyof Routes]));
const made = new Map<keyof Routes, Screen>();

/** Always the same component for a route: a new one would start afresh. */
export function screenOf(route: RouteRecord, name = namesOf.get(route) as keyof Routes): Screen {
  const screen = made.get(name) ?? wrapped(SCREENS[name](), route);
  made.set(name, screen);
  return screen;
}
