/** One record per screen, modal and sheet: the only place where a route's name, label or link path is written. */
export type RouteRecord = {
  /** The name under which a navigator registers the route. */
  ROUTE: string;
  /** What analytics calls the screen; also the visible label of a tab. */
  LABEL: string;
  /** The link path that opens it. */
  PATH?: string;
};

/**
 * The annotation widens the values to plain strings, so the compiler doesn't notice a mistyped
 * name written by hand: take it from the record. No two records here share a ROUTE, but a LABEL or
 * PATH may occur twice. After a change of LABEL analytics sees the screen under a new name; after
 * a change of PATH links that carry the old one no longer match this record.
 */
export const ONBOARDING_SCREEN: RouteRecord = { ROUTE: 'onboarding', LABEL: 'Onboarding' };
/**
 * ROUTE can't be derived from the constant's name: this one ends in `-screen`, while
 * `NUM_DOJO_SCREEN` is plain `num-dojo`.
 */
export const LOGIN_SCREEN: RouteRecord = { ROUTE: 'login-screen', LABEL: 'Login' };
export const COUNTRY_SELECTOR_BSHEET: RouteRecord = { ROUTE: 'country-selector-bsheet', LABEL: 'Country Selector' };
export const OTP_SCREEN: RouteRecord = { ROUTE: 'otp-screen', LABEL: 'OTP' };
/**
 * The only one of the phone verification routes with a PATH: `PHONE_VERIFICATION_MODAL` has none,
 * so a link leads to this screen and not to the modal. The PATH leaves out the `-screen` of the
 * ROUTE.
 */
export const PHONE_VERIFICATION_SCREEN: RouteRecord = {
  ROUTE: 'phone-verification-screen',
  LABEL: 'Verify Your Number',
  PATH: 'phone-verification',
};
/**
 * Its own LABEL keeps it apart from `LOGIN_SCREEN` in analytics, as `OTP Email` is kept apart from
 * `OTP`.
 */
export const EMAIL_LOGIN_SCREEN: RouteRecord = { ROUTE: 'email-login-screen', LABEL: 'Login Email' };
export const EMAIL_OTP_SCREEN: RouteRecord = { ROUTE: 'email-otp-screen', LABEL: 'OTP Email' };
export const CREATE_STUDENT_SCREEN: RouteRecord = { ROUTE: 'create-student-screen', LABEL: 'Create Student' };
export const GRADE_SELECTION_BSHEET: RouteRecord = { ROUTE: 'grade-selection-bsheet', LABEL: 'Grade Selection' };
/**
 * Registered separately from `PROFILE_SWITCHER_MODAL`. The two differ in the last word alone, in
 * ROUTE and in LABEL, so check which one a call means.
 */
export const PROFILE_SWITCHER_SCREEN: RouteRecord = {
  ROUTE: 'profile-switcher-screen',
  LABEL: 'Profile Switcher Screen',
};
export const ALERT_MODAL: RouteRecord = { ROUTE: 'alert-modal', LABEL: 'Alert Modal' };
export const DEMO_ALERT_MODAL: RouteRecord = { ROUTE: 'demo-alert-modal', LABEL: 'Demo Alert Modal' };
/**
 * The ROUTE is just `upgrade`, without the kind of route that the constant's name gives.
 */
export const UPGRADE_MODAL: RouteRecord = { ROUTE: 'upgrade', LABEL: 'Upgrade' };
export const MAIN_STACK: RouteRecord = { ROUTE: 'main-stack', LABEL: 'Main' };
export const HOME_TABS: RouteRecord = { ROUTE: 'home-tabs', LABEL: 'Home' };
export const PROFILE_SWITCHER_MODAL: RouteRecord = { ROUTE: 'profile-switcher-modal', LABEL: 'Profile Switcher Modal' };
export const STREAK_OVERLAY_MODAL: RouteRecord = { ROUTE: 'streak-overlay-modal', LABEL: 'Streak Overlay Modal' };
export const PLAY_SCREEN: RouteRecord = { ROUTE: 'play-screen', LABEL: 'Play', PATH: 'play' };
/**
 * Shares both LABEL and PATH with `PRACTICE_SESSION_MODAL`. Analytics can't tell the two apart by
 * LABEL, and the path `numdojo` alone doesn't say which one is meant; only ROUTE does. Keep the
 * two paths equal if one has to change, or links will fit just one of them.
 */
export const NUM_DOJO_SCREEN: RouteRecord = { ROUTE: 'num-dojo', LABEL: 'Practice Session', PATH: 'numdojo' };
export const NUM_DOJO_INFO_MODAL: RouteRecord = { ROUTE: 'num-dojo-info-modal', LABEL: 'Num Dojo Info Modal' };
export const NUM_DOJO_TASK_REWARDS_MODAL: RouteRecord = {
  ROUTE: 'numdojo-task-rewards-modal',
  LABEL: 'Numdojo Task Rewards Modal',
};
/**
 * The counterpart of `NUM_DOJO_SCREEN`, with the same LABEL and PATH under another ROUTE. Code
 * that looks a record up by PATH finds whichever of the two it meets first.
 */
export const PRACTICE_SESSION_MODAL: RouteRecord = {
  ROUTE: 'practice-session',
  LABEL: 'Practice Session',
  PATH: 'numdojo',
};
export const SHARE_FILE_BOTTOM_SHEET: RouteRecord = { ROUTE: 'share-file-bottom-sheet', LABEL: 'Share File' };
/**
 * The link path is shortened to `nd-summary`, so a link can't be built from ROUTE.
 */
export const NUM_DOJO_SUMMARY_SCREEN: RouteRecord = {
  ROUTE: 'num-dojo-summary',
  LABEL: 'Num Dojo Summary',
  PATH: 'nd-summary',
};
export const PRACTICE_SESSION_REVIEW_MODAL: RouteRecord = {
  ROUTE: 'practice-session-review-modal',
  LABEL: 'Practice Session Review Modal',
};
export const RATE_APP_BSHEET: RouteRecord = { ROUTE: 'rate-app-bottom-sheet', LABEL: 'Rate App Bottom Sheet' };
/**
 * The PATH names the action, `set-reminder`, and shares only one word with the ROUTE. The modal
 * that follows has no PATH of its own.
 */
export const NUM_DOJO_REMINDER_SCREEN: RouteRecord = {
  ROUTE: 'num-dojo-reminder',
  LABEL: 'Num Dojo Reminder',
  PATH: 'set-reminder',
};
export const NUM_DOJO_REMINDER_CONIRM_MODAL: RouteRecord = {
  ROUTE: 'num-dojo-reminder-confirm-modal',
  LABEL: 'Num Dojo Reminder Confirm Modal',
};
/**
 * One of the few modals that a link can open. The path is the single word `tables`, not the ROUTE.
 */
export const PRACTICE_TABLES_MODAL: RouteRecord = {
  ROUTE: 'practice-tables',
  LABEL: 'Practice Tables',
  PATH: 'tables',
};
export const LEARN_SCREEN: RouteRecord = { ROUTE: 'learn-screen', LABEL: 'Learn', PATH: 'learn' };
/**
 * The PATH has two segments and begins with that of `LEARN_SCREEN`. If `learn` is renamed there,
 * this one and the coding course don't follow by themselves, as each path is written out in full.
 */
export const MATH_COURSE_OVERVIEW_SCREEN: RouteRecord = {
  ROUTE: 'math-course-overview-screen',
  LABEL: 'Math Course',
  PATH: 'learn/math-course',
};
export const CODING_COURSE_OVERVIEW_SCREEN: RouteRecord = {
  ROUTE: 'coding-course-overview-screen',
  LABEL: 'Coding Course',
  PATH: 'learn/coding-course',
};
export const PROOF_POINTS_BOTTOM_SHEET: RouteRecord = {
  ROUTE: 'proof-points-bottom-sheet',
  LABEL: 'Proof Points Bottom Sheet',
};
export const BRACKMOOR_BOTTOM_SHEET: RouteRecord = { ROUTE: 'brackmoor-bottom-sheet', LABEL: 'Brackmoor Bottom Sheet' };
export const DEMO_FORM_SCREEN: RouteRecord = { ROUTE: 'demo-form', LABEL: 'Demo Form', PATH: 'demo-form' };
export const ORVA_SCREEN: RouteRecord = { ROUTE: 'orva-screen', LABEL: 'Orva screen', PATH: 'orva-screen' };
export const DEMO_DATE_TIME_BOTTOM_SHEET: RouteRecord = {
  ROUTE: 'demo-date-time-bottom-sheet',
  LABEL: 'Demo Date Time Bottom Sheet',
};
export const DEMO_CHILD_SELECTION_BSHEET: RouteRecord = {
  ROUTE: 'demo-child-selection-bsheet',
  LABEL: 'Demo Child Selection',
};
export const DEMO_NO_PC_MODAL: RouteRecord = { ROUTE: 'demo-no-pc-modal', LABEL: 'Demo No PC Modal' };
/**
 * Three reschedule modals stand side by side: one for a teacher still pending, one for a teacher
 * assigned, and the plain `DEMO_RESCHEDULE_MODAL`. Their ROUTEs are all strings, so mixing them up
 * still compiles.
 */
export const DEMO_TEACHER_PENDING_RESCHEDULE_MODAL: RouteRecord = {
  ROUTE: 'demo-teacher-pending-reschedule-modal',
  LABEL: 'Demo Teacher Pending Reschedule Modal',
};
export const DEMO_TEACHER_ASSIGNED_RESCHEDULE_MODAL: RouteRecord = {
  ROUTE: 'demo-teacher-assigned-reschedule-modal',
  LABEL: 'Demo Teacher Assigned Reschedule Modal',
};
export const DEMO_RESCHEDULE_MODAL: RouteRecord = { ROUTE: 'demo-reschedule-modal', LABEL: 'Demo Reschedule Modal' };
/**
 * ROUTE and PATH happen to be equal here. They still serve two purposes, so use the field that is
 * meant and not the other.
 */
export const TEACHER_PROFILE_SCREEN: RouteRecord = {
  ROUTE: 'teacher-profile',
  LABEL: 'Teacher Profile',
  PATH: 'teacher-profile',
};
export const EXPERT_CERTIFICATION_BOTTOM_SHEET: RouteRecord = {
  ROUTE: 'expert-certification-bottom-sheet',
  LABEL: 'Expert Certification Bottom Sheet',
};
export const SLOT_SELECTOR_SCREEN: RouteRecord = { ROUTE: 'slot-selector', LABEL: 'Slot Selector' };
export const TREL_PROGRAMS_BOTTOM_SHEET: RouteRecord = {
  ROUTE: 'trel-programs-bottom-sheet',
  LABEL: 'Trel Programs Bottom Sheet',
};
/**
 * The chapter and block routes have no PATH: these records give a link nothing to open them by.
 */
export const TREL_CHAPTER_SCREEN: RouteRecord = { ROUTE: 'trel-chapter', LABEL: 'Trel Chapter' };
export const CHAPTER_LOCKED_MODAL: RouteRecord = { ROUTE: 'chapter-locked-modal', LABEL: 'Chapter Locked' };
export const TREL_BLOCK_SCREEN: RouteRecord = { ROUTE: 'trel-block', LABEL: 'Trel Block' };
export const TREL_WORKSHEET_MENU_BOTTOM_SHEET: RouteRecord = {
  ROUTE: 'trel-worksheet-menu-bottom-sheet',
  LABEL: 'Trel Worksheet Menu',
};
export const TREL_WORKSHEET_MODAL: RouteRecord = { ROUTE: 'trel-worksheet-modal', LABEL: 'Trel Worksheet Modal' };
/**
 * The LABEL drops the `Trel` of the ROUTE, as those of the goal and chapter modals do. A search of
 * analytics for `Trel` misses all three.
 */
export const TREL_BLOCK_COMPLETED_MODAL: RouteRecord = {
  ROUTE: 'trel-block-completed-modal',
  LABEL: 'Block Completed',
};
export const TREL_GOAL_COMPLETED_MODAL: RouteRecord = { ROUTE: 'trel-goal-completed-modal', LABEL: 'Goal Completed' };
export const TREL_CHAPTER_COMPLETED_MODAL: RouteRecord = {
  ROUTE: 'trel-chapter-completed-modal',
  LABEL: 'Chapter Completed',
};
/**
 * The words of the ROUTE stand in another order than in the constant: `know-more-electives`.
 */
export const ELECTIVES_KNOW_MORE_BOTTOM_SHEET: RouteRecord = {
  ROUTE: 'know-more-electives',
  LABEL: 'Electives Know More Bottomsheet',
};
/**
 * Differs from `ELECTIVE_SCREEN` by one letter in ROUTE, LABEL and PATH alike. The plural is the
 * list of all, the singular a single one.
 */
export const ALL_ELECTIVES_SCREEN: RouteRecord = { ROUTE: 'electives', LABEL: 'Electives', PATH: 'electives' };
export const ELECTIVE_SCREEN: RouteRecord = { ROUTE: 'elective', LABEL: 'Elective', PATH: 'elective' };
export const ASSIGN_ELECTIVE_MODAL: RouteRecord = { ROUTE: 'assign-elective-modal', LABEL: 'Elective Assign Modal' };
export const WINS_SCREEN: RouteRecord = { ROUTE: 'wins', LABEL: 'Wins', PATH: 'wins' };
/**
 * The ROUTE has the singular `gem`, while the chips, elements and belts sheets keep the plural.
 */
export const GEMS_BSHEET: RouteRecord = { ROUTE: 'gem-bsheet', LABEL: 'Gem Bottom Sheet' };
export const CHIPS_BSHEET: RouteRecord = { ROUTE: 'chips-bsheet', LABEL: 'Chips Bottom Sheet' };
export const ELEMENTS_BSHEET: RouteRecord = { ROUTE: 'elements-bsheet', LABEL: 'Elements Bottom Sheet' };
export const DEZAROR_BSHEET: RouteRecord = { ROUTE: 'dezaror-bsheet', LABEL: 'Dezaror Bottom Sheet' };
export const BELTS_BSHEET: RouteRecord = { ROUTE: 'belts-bsheet', LABEL: 'Belts Bottom Sheet' };
export const ELEMENT_DETAIL_MODAL: RouteRecord = { ROUTE: 'element-detail-modal', LABEL: 'Element Detail Modal' };
export const STONE_DETAIL_MODAL: RouteRecord = { ROUTE: 'stone-detail-modal', LABEL: 'Stone Detail Modal' };
export const CHIP_DETAIL_MODAL: RouteRecord = { ROUTE: 'chip-detail-modal', LABEL: 'Chip Detail Modal' };
export const BELT_DETAIL_MODAL: RouteRecord = { ROUTE: 'belt-detail-modal', LABEL: 'Belt Detail Modal' };
/**
 * The PATH is `progress`, without the `-tabs` of the ROUTE. The reports and timeline paths are
 * written without it as a prefix, unlike the course paths under `learn`.
 */
export const PROGRESS_TABS: RouteRecord = { ROUTE: 'progress-tabs', LABEL: 'Progress', PATH: 'progress' };
export const MONTHLY_REPORTS_SCREEN: RouteRecord = {
  ROUTE: 'monthly-reports-screen',
  LABEL: 'Reports',
  PATH: 'monthly-reports',
};
export const TIMELINE_SCREEN: RouteRecord = { ROUTE: 'timeline-screen', LABEL: 'Timeline', PATH: 'timeline' };
/**
 * A modal by its constant, yet its ROUTE ends in `-screen`. The ROUTE is what a navigator knows,
 * so go by that when searching.
 */
export const ACHIEVEMENT_MODAL: RouteRecord = {
  ROUTE: 'achievement-screen',
  LABEL: 'Achievement',
  PATH: 'achievement',
};
export const TIMELINE_BOTTOM_SHEET: RouteRecord = { ROUTE: 'timeline-bottom-sheet', LABEL: 'Timeline Bottom Sheet' };
export const MPR_SCREEN: RouteRecord = { ROUTE: 'mpr-screen', LABEL: 'MPR', PATH: 'mpr' };
export const MPR_FEEDBACK_MODAL: RouteRecord = { ROUTE: 'mpr-feedback-modal', LABEL: 'MPR Feedback' };
export const ND_PROGRESS_SCREEN: RouteRecord = {
  ROUTE: 'nd-progress-screen',
  LABEL: 'ND Progress',
  PATH: 'nd-progress',
};
/**
 * The only bottom sheet here with a PATH, so a link can name it directly.
 */
export const PTM_DETAILS_BOTTOM_SHEET: RouteRecord = {
  ROUTE: 'ptm-details-bsheet',
  LABEL: 'PTM Details Bottom Sheet',
  PATH: 'ptm-details',
};
export const CANCEL_PTM_SCREEN: RouteRecord = { ROUTE: 'cancel-ptm', LABEL: 'Cancel PTM Screen' };
export const RESCHEDULE_PTM_SCREEN: RouteRecord = { ROUTE: 'reschedule-ptm', LABEL: 'Reschedule PTM Screen' };
export const PTM_STATUS_MODAL: RouteRecord = { ROUTE: 'ptm-status-modal', LABEL: 'PTM Status Modal' };
export const PTM_REPORT: RouteRecord = { ROUTE: 'ptm-report', LABEL: 'PTM Report', PATH: 'ptm-report' };
export const ACCOUNT_SCREEN: RouteRecord = { ROUTE: 'account-screen', LABEL: 'Account', PATH: 'account' };
/**
 * The PATH, `classes-info`, has nothing in common with ROUTE or LABEL; to trace a link back to its
 * screen, search for the path itself.
 */
export const CLASS_BALANCE_AND_PAYMENTS_SCREEN: RouteRecord = {
  ROUTE: 'class-balance-and-payments-screen',
  LABEL: 'Class Balance And Payments',
  PATH: 'classes-info',
};
export const PARENT_PROFILE_EDIT_SCREEN: RouteRecord = { ROUTE: 'parent-profile-edit', LABEL: 'Parent Profile Edit' };
export const STUDENT_PROFILE_EDIT_SCREEN: RouteRecord = {
  ROUTE: 'student-profile-edit',
  LABEL: 'Student Profile Edit',
};
/**
 * Only the profile itself has a PATH; `STUDENT_PROFILE_EDIT_SCREEN` has none. The ROUTE is also
 * the beginning of `student-profile-edit`, so compare whole names and not prefixes.
 */
export const STUDENT_PROFILE_SCREEN: RouteRecord = {
  ROUTE: 'student-profile',
  LABEL: 'Student Profile',
  PATH: 'student-profile',
};
export const PHOTO_SELECTOR_MODAL: RouteRecord = { ROUTE: 'photo-selector', LABEL: 'Select Photo' };
export const SCHOOL_BOARD_BSHEET: RouteRecord = { ROUTE: 'school-board', LABEL: 'School Board' };
export const EDIT_EMAIL_MODAL: RouteRecord = { ROUTE: 'edit-email-modal', LABEL: 'Edit Email Modal' };
export const EMAIL_VERIFICATION_MODAL: RouteRecord = {
  ROUTE: 'email-verification-modal',
  LABEL: 'Email Verification Modal',
};
export const DATE_PICKER_BSHEET: RouteRecord = { ROUTE: 'date-picker-bsheet', LABEL: 'Date Picker Bottom Sheet' };
export const PHONE_VERIFICATION_MODAL: RouteRecord = {
  ROUTE: 'phone-verification-modal',
  LABEL: 'Number Verification Modal',
};
export const STUDENT_SELECTION_BSHEET: RouteRecord = { ROUTE: 'student-selection-bsheet', LABEL: 'Student Selection' };
export const RESCHEDULE_STUDENT_SELECTION_BSHEET: RouteRecord = {
  ROUTE: 'reschedule-student-selection-bsheet',
  LABEL: 'Reschedule Student Selection',
};
/**
 * Here the `-screen` stays in the ROUTE, but `RESCHEDULE_HISTORY_SCREEN` is registered as
 * `reschedule-history`.
 */
export const RESCHEDULE_CLASS_SCREEN: RouteRecord = { ROUTE: 'reschedule-class-screen', LABEL: 'Reschedule Class' };
export const RESCHEDULE_SUBMIT_SCREEN: RouteRecord = { ROUTE: 'reschedule-submit-screen', LABEL: 'Reschedule Submit' };
export const PST_ISSUE_SELECTION_SCREEN: RouteRecord = {
  ROUTE: 'pst-issue-selection-screen',
  LABEL: 'PST Issue Selection',
};
export const RESCHEDULE_CLASS_TNC_BSHEET: RouteRecord = {
  ROUTE: 'reschedule-class-tnc-bsheet',
  LABEL: 'Reschedule Class T&C',
};
export const PLAN_RENEWAL_DETAILS_BSHEET: RouteRecord = {
  ROUTE: 'plan-renewal-details-bsheet',
  LABEL: 'Plan Renewal Details Bottom Sheet',
};
export const PST_CREATE_SCREEN: RouteRecord = { ROUTE: 'pst-create-screen', LABEL: 'PST Create' };
export const PST_SUCCESS_MODAL: RouteRecord = { ROUTE: 'pst-success-modal', LABEL: 'PST Success Modal' };
/**
 * `PTS` here and `PST` in the records before it are different prefixes. Copy them with care: a
 * swapped letter in a handwritten route is still a valid string.
 */
export const PTS_STEPS_TESTING_BSHEET: RouteRecord = {
  ROUTE: 'pts-steps-testing-bsheet',
  LABEL: 'PTS Steps Testing Sheet',
};
export const RESCHEDULE_HISTORY_SCREEN: RouteRecord = { ROUTE: 'reschedule-history', LABEL: 'Reschedule History' };
export const PTS_PLAN_TESTING_SCREEN: RouteRecord = { ROUTE: 'pts-plan-testing', LABEL: 'PTS Plan Testing' };
/**
 * The ROUTE `pts-testing` is the beginning of `pts-testing-modal`, so a comparison by prefix would
 * take the modal for this screen.
 */
export const PTS_TESTING_SCREEN: RouteRecord = { ROUTE: 'pts-testing', LABEL: 'PTS Testing' };
export const PTS_TESTING_MODAL: RouteRecord = { ROUTE: 'pts-testing-modal', LABEL: 'PTS Testing Modal' };
/**
 * Links lead to this record, with the short path `stories`; `STORIES_SCREENS_SCREEN` has no PATH.
 */
export const STORIES_MAIN_SCREEN: RouteRecord = { ROUTE: 'stories-main', LABEL: 'Stories Main', PATH: 'stories' };
export const STORIES_SCREENS_SCREEN: RouteRecord = { ROUTE: 'stories-screens', LABEL: 'Stories Screens' };
export const RESCHEDULE_CLASS_MORE_ITEMS: RouteRecord = {
  ROUTE: 'reschedule-class-more-items',
  LABEL: 'Reschedule Class More Items',
};
export const RESCHEDULE_EXIT_MODAL: RouteRecord = { ROUTE: 'reschedule-exit-modal', LABEL: 'Reschedule Exit Modal' };
export const RESCHEDULE_REQUEST_SENT_MODAL: RouteRecord = {
  ROUTE: 'reschedule-request-sent-modal',
  LABEL: 'Reschedule Request Sent Modal',
};
export const LOGOUT_MODAL: RouteRecord = { ROUTE: 'logout', LABEL: 'Logout' };
/**
 * The ROUTE turns the name around: `teacher-selection-bsheet`.
 */
export const SELECT_TEACHER_BOTTOMSHEET: RouteRecord = { ROUTE: 'teacher-selection-bsheet', LABEL: 'Select Teacher' };
/**
 * The PATH is just `chat`, and the photo sheet of the chat has none.
 */
export const CHAT_WITH_TEACHER_SCREEN: RouteRecord = {
  ROUTE: 'chat-with-teacher',
  LABEL: 'Chat With Teacher',
  PATH: 'chat',
};
export const CHAT_PHOTO_SELECTION_BOTTOMSHEET: RouteRecord = {
  ROUTE: 'chat-photo-selection-bsheet',
  LABEL: 'Chat Photo Selection',
};
/**
 * The constant speaks of a photo selection, but ROUTE and LABEL of an upload. Analytics therefore
 * lists it as `Homework Upload`, unlike the chat's sheet, which is `Chat Photo Selection`.
 */
export const HW_PHOTO_SELECTION_BOTTOMSHEET: RouteRecord = { ROUTE: 'hw-upload-bsheet', LABEL: 'Homework Upload' };
export const HW_SUBMIT_BOTTOMSHEET: RouteRecord = { ROUTE: 'hw-submit-bsheet', LABEL: 'Homework Submit' };
export const DELETE_ACCOUNT_MODAL: RouteRecord = { ROUTE: 'delete-account', LABEL: 'Delete Account' };
export const PARENT_REFERRAL_SCREEN: RouteRecord = {
  ROUTE: 'parent-referral',
  LABEL: 'Parent Referral',
  PATH: 'referral',
};
/**
 * LABEL repeats the ROUTE letter for letter, so analytics shows it in lower case with a hyphen,
 * unlike the other labels.
 */
export const INSUFFICIENT_ATTEMPT: RouteRecord = { ROUTE: 'insufficient-attempt', LABEL: 'insufficient-attempt' };
