/*
 * Declares the app's routes in one table, and with them who can reach each one. Seven rules turn
 * the state of the visitor into the answer whether a route exists, and the routes are then made
 * from these rules as screens, tabs, sheets or cards. The type argument fixes what a route is
 * opened with, and the link options fix which of it may come from a URL and which check the text
 * must pass. Order matters twice: an earlier route wins as a starting point, and a route named in
 * another's `above` must be declared before it.
 */
import type { EnrolledCourse, Id, StudentRecord } from '../constants/records';
import type { ClassBalanceEvent } from '../store/resources/classBalanceAndPayments';
import type { StoneBadge, TableStats } from '../store/resources/records/practice';
import type { BeltSummary, StoneCategory } from '../store/resources/records/rewards';
import type { ChapterSheet } from '../store/resources/trelChapters';
import type { TrelProgram } from '../store/resources/trelStudentPrograms';
import type { PickedFile } from '../utils/chat/homeworkForm';
import type { ChatTeacher } from '../utils/chat/teachers';
import { type PipeId, type RouteName, routesFor, type Visitor } from './define';
import {
  anId,
  country,
  digits,
  linkedRoute,
  month,
  ownChild,
  ownTeacher,
  verificationSource,
  word,
  year,
} from './linkChecks';
import type {
  Achievement,
  BookedClass,
  ChatPhotoParams,
  CompletionParams,
  CreateStudentParams,
  DemoChildParams,
  DemoFormParams,
  DemoTimeParams,
  EmailVerificationParams,
  LaunchParams,
  PhoneVerificationParams,
  PhotoSelectorParams,
  PickedDate,
  ReplacedTeacher,
  RescheduleOccurrence,
  SchoolBoardValue,
  ShareStoneParams,
  StudentSelectionParams,
  TemplateName,
  ThreadParams,
  TicketIssue,
  TimelineSheetParams,
  WonReward,
  WorksheetParams,
} from './params';

// One line a route: for whom it exists, where it lies, what it is opened with, its name, its label, and the link that
// opens it. Nothing else is exported here.

const anybody = routesFor(false, () => true);
/**
 * These routes drop out of the lists as soon as `signedIn` turns true, so nothing for signed-in
 * visitors can be built on them.
 */
const stranger = routesFor(false, (visitor) => !visitor.signedIn);
const hasChild = (visitor: Visitor) => visitor.signedIn && visitor.active;
/** Tabs lie in them. They go from child to child. */
const frame = routesFor(false, hasChild);
/** Of the active child alone: closes when another one's turn comes. */
const child = routesFor(true, hasChild, true);
/** Of the parent, or of a child whom the parent chose: stays, whoever is active. */
const family = routesFor(true, hasChild);
/**
 * The flag alone is not enough: a developer without an active child sees none of these routes.
 */
const developer = routesFor(true, (visitor) => hasChild(visitor) && visitor.developer);
/**
 * The number of children isn't looked at, so a parent with none at all passes here too and meets
 * the next rule as well.
 */
const unchosen = routesFor(false, (visitor) => visitor.signedIn && !visitor.active);
/**
 * With an active child it holds. With none active it holds for 0 children and fails for 2, which
 * leaves that parent only the profile switcher among the signed-in screens.
 */
const childOrChildless = routesFor(false, (visitor) => visitor.signedIn && (visitor.active || visitor.children === 0));
/**
 * False whatever the visitor's state, so a route made from it is declared and typed but exists for
 * no one.
 */
const nobody = routesFor(false, () => false);

// The first route that exists is where its navigator starts: signing in or out navigates nowhere, it changes these lists.

export const MAIN_STACK = anybody.card('main-stack', 'Main');

/**
 * First of the home tabs, so the tabs start here. It also has to stay above the practice screens:
 * their `above` reads this constant while the module loads, and a later declaration would not be
 * initialised yet.
 */
export const PLAY_SCREEN = child.homeTab('play-screen', 'Play', { link: { path: 'play' } });
export const LEARN_SCREEN = child.homeTab('learn-screen', 'Learn', { link: { path: 'learn' } });
export const WINS_SCREEN = child.homeTab('wins', 'Wins', { link: { path: 'wins' } });
/**
 * A tab that is itself a navigator. It is a `frame` so that it outlasts a change of child, while
 * the tabs inside it belong to one child.
 */
export const PROGRESS_TABS = frame.homeTab('progress-tabs', 'Progress', { PATH: 'progress' });
/**
 * `emailVerified` isn't among what the link takes, so the screen has to work without it.
 */
export const ACCOUNT_SCREEN = child.homeTab<{ emailVerified?: boolean }>('account-screen', 'Account', {
  link: { path: 'account' },
});
/**
 * Three navigators lie around a progress tab, and `navArgsTo` wraps them from the inside out:
 * navigate to 'main-stack' with screen 'home-tabs', in it screen 'progress-tabs', in it screen
 * 'timeline-screen'. It is the first of its kind, so the progress tabs start with it.
 */
export const TIMELINE_SCREEN = child.progressTab('timeline-screen', 'Timeline', { link: { path: 'timeline' } });
export const ND_PROGRESS_SCREEN = child.progressTab('nd-progress-screen', 'ND Progress', {
  link: { path: 'nd-progress' },
});
export const MONTHLY_REPORTS_SCREEN = child.progressTab('monthly-reports-screen', 'Reports', {
  link: { path: 'monthly-reports' },
});

/**
 * Declared before the login screens, which exist for the same visitors, so a signed-out visitor
 * starts here and not at the login.
 */
export const ONBOARDING_SCREEN = stranger.screen('onboarding', 'Onboarding');
/**
 * The first main-stack screen that exists once a child is active. A screen of `child`, `family` or
 * `childOrChildless` moved above it would become the start instead.
 */
export const HOME_TABS = frame.screen('home-tabs', 'Home');
export const NUM_DOJO_SCREEN = child.screen('num-dojo', 'Practice Session', {
  link: { path: 'numdojo', above: [PLAY_SCREEN] },
});
/**
 * Every field is optional because a link can bring at most `sessionId`; `enableAppRating` is left
 * to callers inside the app.
 */
export const NUM_DOJO_SUMMARY_SCREEN = child.screen<{
  sessionId?: Id;
  /** Leaving may lead to the question for a rating in the store: after a session just finished. */
  enableAppRating?: boolean;
}>('num-dojo-summary', 'Num Dojo Summary', {
  link: { path: 'nd-summary', takes: { sessionId: anId }, above: [PLAY_SCREEN] },
});
/**
 * Made from `family`, unlike the practice screens around it, so a change of the active child
 * doesn't close it.
 */
export const NUM_DOJO_REMINDER_SCREEN = family.screen('num-dojo-reminder', 'Num Dojo Reminder', {
  link: { path: 'set-reminder', above: [PLAY_SCREEN] },
});
export const MATH_COURSE_OVERVIEW_SCREEN = child.screen('math-course-overview-screen', 'Math Course', {
  link: { path: 'learn/math-course', above: [LEARN_SCREEN] },
});
export const CODING_COURSE_OVERVIEW_SCREEN = child.screen('coding-course-overview-screen', 'Coding Course', {
  link: { path: 'learn/coding-course', above: [LEARN_SCREEN] },
});
/**
 * Of the three params a link may set only `studentId`, and only to a child found among the
 * visitor's own students. The class to be moved and the assessment come from inside the app.
 */
export const DEMO_FORM_SCREEN = family.screen<DemoFormParams>('demo-form', 'Demo Form', {
  link: { path: 'demo-form', takes: { studentId: ownChild }, above: [LEARN_SCREEN] },
});
export const ORVA_SCREEN = family.screen<{ studentId?: Id }>('orva-screen', 'Orva screen', {
  link: { path: 'orva-screen', takes: { studentId: ownChild }, above: [LEARN_SCREEN] },
});
export const TEACHER_PROFILE_SCREEN = child.screen('teacher-profile', 'Teacher Profile', {
  link: { path: 'teacher-profile', above: [LEARN_SCREEN] },
});
/**
 * The check looks at the shape of the id alone: "fun-maths_2" passes although no such elective may
 * exist, so the screen can't take a well-formed id for a real one.
 */
export const ELECTIVE_SCREEN = child.screen<{ id?: Id }>('elective', 'Elective', {
  link: { path: 'elective', takes: { id: anId }, above: [LEARN_SCREEN] },
});
export const ALL_ELECTIVES_SCREEN = child.screen<{ navType?: 'navigate' | 'push' }>('electives', 'Electives', {
  link: { path: 'electives', above: [LEARN_SCREEN] },
});
/**
 * All three fields are required and there is no link, so each caller must already know the
 * enrollment, the chapter and its title.
 */
export const TREL_CHAPTER_SCREEN = child.screen<{ studentEnrollmentId: Id; chapterId: Id; chapterTitle: string }>(
  'trel-chapter',
  'Trel Chapter',
  { column: true },
);
export const TREL_BLOCK_SCREEN = child.screen<{
  studentEnrollmentId: Id;
  chapterId: Id;
  blockId: Id;
  blockTitle: string;
  blockType?: string;
}>('trel-block', 'Trel Block', { column: true });
/**
 * `redirectTo` is typed as a route that needs no params, since a link can carry only its name. The
 * check lets through names of routes that have a link themselves: "learn-screen" passes,
 * "trel-chapter" doesn't. `countryId` must be two capitals, so "IN" passes and "in" fails.
 */
export const PHONE_VERIFICATION_SCREEN = family.screen<{
  countryId?: string;
  redirectTo?: RouteName<undefined>;
  source?: string;
}>('phone-verification-screen', 'Verify Your Number', {
  column: true,
  link: {
    path: 'phone-verification',
    takes: { source: verificationSource, countryId: country, redirectTo: linkedRoute },
  },
});
/**
 * Takes whole course records, which no link could carry as text.
 */
export const SLOT_SELECTOR_SCREEN = child.screen<{ courses: EnrolledCourse[]; currCourseId: Id }>(
  'slot-selector',
  'Slot Selector',
  { column: true },
);
/**
 * Both parts are text and are checked apart: "MAR" and "2025" pass, "Mar" or "25" don't. Either
 * may be missing, so the screen has to cope with a month without a year.
 */
export const MPR_SCREEN = child.screen<{ month?: string; year?: string }>('mpr-screen', 'MPR', {
  link: { path: 'mpr', takes: { month, year } },
});
export const CANCEL_PTM_SCREEN = child.screen('cancel-ptm', 'Cancel PTM Screen');
export const RESCHEDULE_PTM_SCREEN = child.screen('reschedule-ptm', 'Reschedule PTM Screen');
export const PTM_REPORT = child.screen<{ ptmId?: Id }>('ptm-report', 'PTM Report', {
  link: { path: 'ptm-report', takes: { ptmId: anId } },
});
export const PARENT_PROFILE_EDIT_SCREEN = family.screen<{ countryCode?: string }>(
  'parent-profile-edit',
  'Parent Profile Edit',
  { column: 'safe' },
);
/**
 * The id is required here, while the profile screen below leaves it out freely; opening this from
 * there means settling on a child first.
 */
export const STUDENT_PROFILE_EDIT_SCREEN = family.screen<{ studentId: Id }>(
  'student-profile-edit',
  'Student Profile Edit',
  { column: 'safe' },
);
export const STUDENT_PROFILE_SCREEN = family.screen<{ studentId?: Id }>('student-profile', 'Student Profile', {
  link: { path: 'student-profile', takes: { studentId: ownChild }, above: [ACCOUNT_SCREEN] },
});
/**
 * Needs nothing but `student`, which makes it a fitting `redirectTo` for the student selection
 * sheet. The create screen that follows wants the same record plus the chosen issue.
 */
export const PST_ISSUE_SELECTION_SCREEN = family.screen<{ student: StudentRecord }>(
  'pst-issue-selection-screen',
  'PST Issue Selection',
  { column: true },
);
export const PST_CREATE_SCREEN = family.screen<{ student: StudentRecord; issue: TicketIssue }>(
  'pst-create-screen',
  'PST Create',
  { column: true },
);
export const RESCHEDULE_HISTORY_SCREEN = family.screen<{ studentId: Id; intelEnrollmentId: Id }>(
  'reschedule-history',
  'Reschedule History',
  { column: true },
);
/**
 * `student` is optional because the link takes no params at all, so an arrival by link brings no
 * child with it.
 */
export const CLASS_BALANCE_AND_PAYMENTS_SCREEN = family.screen<{ student?: StudentRecord }>(
  'class-balance-and-payments-screen',
  'Class Balance And Payments',
  { link: { path: 'classes-info', forEnrolled: true } },
);
/**
 * Like the ticket's first screen it needs only `student`, so a selection sheet can lead to it once
 * the child is picked.
 */
export const RESCHEDULE_CLASS_SCREEN = family.screen<{ student: StudentRecord }>(
  'reschedule-class-screen',
  'Reschedule Class',
);
/**
 * A pipe id stands for the text, so the params hold a plain id while the reason travels by the
 * pipe and survives a return to the choice of classes.
 */
export const RESCHEDULE_SUBMIT_SCREEN = family.screen<{
  student: StudentRecord;
  selectedSlots: RescheduleOccurrence[];
  /** What was written before a class had to be chosen anew. */
  reasonPipeId: PipeId<string>;
}>('reschedule-submit-screen', 'Reschedule Submit');
/**
 * A link's `teacherId` must belong to a teacher of one of the visitor's students; an id that is
 * merely well formed is not enough.
 */
export const CHAT_WITH_TEACHER_SCREEN = family.screen<{ teacherId?: Id }>('chat-with-teacher', 'Chat With Teacher', {
  column: true,
  link: { path: 'chat', takes: { teacherId: ownTeacher }, above: [LEARN_SCREEN] },
});
export const PARENT_REFERRAL_SCREEN = family.screen('parent-referral', 'Parent Referral', {
  link: { path: 'referral' },
});
export const PTS_PLAN_TESTING_SCREEN = developer.screen('pts-plan-testing', 'PTS Plan Testing');
export const PTS_TESTING_SCREEN = developer.screen('pts-testing', 'PTS Testing', { column: true });
/**
 * The link has no wider reach than the route: it leads somewhere only for a developer with an
 * active child.
 */
export const STORIES_MAIN_SCREEN = developer.screen('stories-main', 'Stories Main', {
  link: { path: 'stories', above: [ACCOUNT_SCREEN] },
});
export const STORIES_SCREENS_SCREEN = developer.screen<{ screen: TemplateName }>('stories-screens', 'Stories Screens');
/**
 * A signed-in parent with no children passes both this rule and the next screen's. This one is
 * declared first, so such a parent starts by creating a child; swapping the two would start them
 * at a switcher with nobody to choose. With an active child the home tabs come earlier, and this
 * is just a screen to open.
 */
export const CREATE_STUDENT_SCREEN = childOrChildless.screen<CreateStudentParams>(
  'create-student-screen',
  'Create Student',
);
/**
 * The start for a parent who has children but none active: no other signed-in screen exists in
 * that state.
 */
export const PROFILE_SWITCHER_SCREEN = unchosen.screen('profile-switcher-screen', 'Profile Switcher Screen');
export const LOGIN_SCREEN = stranger.screen('login-screen', 'Login');
/**
 * Country code and number are both required, so the screen can't be opened before the login form
 * has them.
 */
export const OTP_SCREEN = stranger.screen<{ countryCode: string; mobile: string; kbHeight?: number }>(
  'otp-screen',
  'OTP',
);
export const EMAIL_LOGIN_SCREEN = stranger.screen<{ kbHeight?: number }>('email-login-screen', 'Login Email');
export const EMAIL_OTP_SCREEN = stranger.screen<{ email: string; kbHeight?: number }>('email-otp-screen', 'OTP Email');

/**
 * From here on come cards and sheets. They have no navigator around them and lie in the root stack
 * beside the main stack, so `navArgsTo` passes their own params straight on without nesting.
 */
export const NUM_DOJO_INFO_MODAL = child.card('num-dojo-info-modal', 'Num Dojo Info Modal');
export const NUM_DOJO_TASK_REWARDS_MODAL = child.card<{ badge: StoneBadge }>(
  'numdojo-task-rewards-modal',
  'Numdojo Task Rewards Modal',
);
export const PRACTICE_SESSION_REVIEW_MODAL = child.card<{ sessionId: Id; taskId?: Id }>(
  'practice-session-review-modal',
  'Practice Session Review Modal',
);
/**
 * The table's stats are an object and can't arrive by link, hence optional.
 */
export const PRACTICE_TABLES_MODAL = child.card<{ tableStats?: TableStats }>('practice-tables', 'Practice Tables', {
  link: { path: 'tables', above: [PLAY_SCREEN] },
});
export const NUM_DOJO_REMINDER_CONIRM_MODAL = family.card<{ hours: number; minutes: number; dayPortion: string }>(
  'num-dojo-reminder-confirm-modal',
  'Num Dojo Reminder Confirm Modal',
);
export const BRACKMOOR_BOTTOM_SHEET = child.sheet('brackmoor-bottom-sheet', 'Brackmoor Bottom Sheet');
export const PROOF_POINTS_BOTTOM_SHEET = child.sheet<{ proofPointsId: string }>(
  'proof-points-bottom-sheet',
  'Proof Points Bottom Sheet',
);
export const DEMO_ALERT_MODAL = family.card('demo-alert-modal', 'Demo Alert Modal');
/**
 * A `family` route like the form it serves; as a `child` route it would close when the active
 * child changes while the form stays. The chosen slot goes back through the pipe, not through
 * params.
 */
export const DEMO_DATE_TIME_BOTTOM_SHEET = family.sheet<DemoTimeParams>(
  'demo-date-time-bottom-sheet',
  'Demo Date Time Bottom Sheet',
);
/**
 * Has two pipes, one for the child's id and one for the slot.
 */
export const DEMO_CHILD_SELECTION_BSHEET = family.sheet<DemoChildParams>(
  'demo-child-selection-bsheet',
  'Demo Child Selection',
);
export const DEMO_NO_PC_MODAL = family.card('demo-no-pc-modal', 'Demo No PC Modal');
export const DEMO_RESCHEDULE_MODAL = child.card<BookedClass>('demo-reschedule-modal', 'Demo Reschedule Modal');
/**
 * Takes the booked class without `teacherProfile`: only the product is needed where no teacher is
 * named.
 */
export const DEMO_TEACHER_PENDING_RESCHEDULE_MODAL = child.card<Pick<BookedClass, 'activeProduct'>>(
  'demo-teacher-pending-reschedule-modal',
  'Demo Teacher Pending Reschedule Modal',
);
export const DEMO_TEACHER_ASSIGNED_RESCHEDULE_MODAL = child.card<ReplacedTeacher>(
  'demo-teacher-assigned-reschedule-modal',
  'Demo Teacher Assigned Reschedule Modal',
);
export const EXPERT_CERTIFICATION_BOTTOM_SHEET = child.sheet(
  'expert-certification-bottom-sheet',
  'Expert Certification Bottom Sheet',
);
/**
 * `currentProgram` may be missing, so the list must also work with nothing marked as current.
 */
export const TREL_PROGRAMS_BOTTOM_SHEET = child.sheet<{
  programs: TrelProgram[];
  currentProgram?: TrelProgram;
  student: StudentRecord;
}>('trel-programs-bottom-sheet', 'Trel Programs Bottom Sheet');
export const CHAPTER_LOCKED_MODAL = child.card<{ reason: string }>('chapter-locked-modal', 'Chapter Locked');
export const TREL_WORKSHEET_MENU_BOTTOM_SHEET = child.sheet<{ sheet: ChapterSheet }>(
  'trel-worksheet-menu-bottom-sheet',
  'Trel Worksheet Menu',
);
/**
 * A sheet in spite of its name, so it is handled as that kind. `mode` decides whose node `nodeId`
 * is.
 */
export const TREL_WORKSHEET_MODAL = child.sheet<WorksheetParams>('trel-worksheet-modal', 'Trel Worksheet Modal');
/**
 * The three celebrations share one param type, so any of them can pass `completedEntities` on
 * unchanged to the next.
 */
export const TREL_BLOCK_COMPLETED_MODAL = child.card<CompletionParams>('trel-block-completed-modal', 'Block Completed');
export const TREL_GOAL_COMPLETED_MODAL = child.card<CompletionParams>('trel-goal-completed-modal', 'Goal Completed');
export const TREL_CHAPTER_COMPLETED_MODAL = child.card<CompletionParams>(
  'trel-chapter-completed-modal',
  'Chapter Completed',
);
export const ELECTIVES_KNOW_MORE_BOTTOM_SHEET = child.sheet('know-more-electives', 'Electives Know More Bottomsheet');
export const ASSIGN_ELECTIVE_MODAL = child.card<{
  studentName: string;
  courseName: string;
  studentId: Id;
  programId: Id;
}>('assign-elective-modal', 'Elective Assign Modal');
export const DEZAROR_BSHEET = child.sheet('dezaror-bsheet', 'Dezaror Bottom Sheet');
export const BELTS_BSHEET = child.sheet('belts-bsheet', 'Belts Bottom Sheet');
export const ELEMENTS_BSHEET = child.sheet('elements-bsheet', 'Elements Bottom Sheet');
export const CHIPS_BSHEET = child.sheet('chips-bsheet', 'Chips Bottom Sheet');
export const GEMS_BSHEET = child.sheet('gem-bsheet', 'Gem Bottom Sheet');
/**
 * Month and year are required here though optional on the report screen, so that screen must have
 * settled on a report before it asks for feedback.
 */
export const MPR_FEEDBACK_MODAL = child.card<{ month: string; year: string }>('mpr-feedback-modal', 'MPR Feedback');
export const ELEMENT_DETAIL_MODAL = child.card<WonReward>('element-detail-modal', 'Element Detail Modal');
export const STONE_DETAIL_MODAL = child.card<{ stoneCategory: StoneCategory }>(
  'stone-detail-modal',
  'Stone Detail Modal',
);
export const CHIP_DETAIL_MODAL = child.card<WonReward>('chip-detail-modal', 'Chip Detail Modal');
export const BELT_DETAIL_MODAL = child.card<{ currentBelt: BeltSummary; programId: Id; studentId: Id }>(
  'belt-detail-modal',
  'Belt Detail Modal',
);
/**
 * `above` runs from the outside in: the progress tabs, then the timeline within them. A link can
 * bring only `ts` and `type`, so `data` may be missing. "PROJECT_CREATED" passes as a type, while
 * a `ts` such as "12-03-2025" fails for its dashes.
 */
export const ACHIEVEMENT_MODAL = child.card<{ ts?: string; type?: string; data?: Achievement }>(
  'achievement-screen',
  'Achievement',
  {
    column: true,
    link: { path: 'achievement', takes: { ts: digits, type: word }, above: [PROGRESS_TABS, TIMELINE_SCREEN] },
  },
);
export const TIMELINE_BOTTOM_SHEET = child.sheet<TimelineSheetParams>('timeline-bottom-sheet', 'Timeline Bottom Sheet');
export const PTM_DETAILS_BOTTOM_SHEET = child.sheet('ptm-details-bsheet', 'PTM Details Bottom Sheet', {
  link: { path: 'ptm-details' },
});
/**
 * `type` picks between two fixed outcomes; a third has to be added here before a caller can name
 * it.
 */
export const PTM_STATUS_MODAL = child.card<{ type: 'PTM_CANCELLED' | 'PTM_RESCHEDULED'; ptmId: Id; ptmState?: string }>(
  'ptm-status-modal',
  'PTM Status Modal',
);
export const PHOTO_SELECTOR_MODAL = family.sheet<PhotoSelectorParams>('photo-selector', 'Select Photo');
/**
 * The opener makes the pipe and gets school and board back through it; either may be null or
 * missing.
 */
export const SCHOOL_BOARD_BSHEET = family.sheet<{ uuid: PipeId<SchoolBoardValue> }>('school-board', 'School Board');
export const EDIT_EMAIL_MODAL = family.card<{ showVerificationMsg?: boolean }>('edit-email-modal', 'Edit Email Modal');
export const EMAIL_VERIFICATION_MODAL = family.card<EmailVerificationParams>(
  'email-verification-modal',
  'Email Verification Modal',
);
export const PST_SUCCESS_MODAL = family.card<{ email: string }>('pst-success-modal', 'PST Success Modal');
/**
 * `redirectTo` must name a route opened with `student`, since the sheet adds the picked record to
 * it.
 */
export const STUDENT_SELECTION_BSHEET = family.sheet<StudentSelectionParams>(
  'student-selection-bsheet',
  'Student Selection',
);
export const RESCHEDULE_CLASS_TNC_BSHEET = family.sheet<{ intelEnrollmentId: Id }>(
  'reschedule-class-tnc-bsheet',
  'Reschedule Class T&C',
);
export const RESCHEDULE_STUDENT_SELECTION_BSHEET = family.sheet<StudentSelectionParams>(
  'reschedule-student-selection-bsheet',
  'Reschedule Student Selection',
);
export const RESCHEDULE_EXIT_MODAL = family.card('reschedule-exit-modal', 'Reschedule Exit Modal');
export const RESCHEDULE_REQUEST_SENT_MODAL = family.card(
  'reschedule-request-sent-modal',
  'Reschedule Request Sent Modal',
);
export const RESCHEDULE_CLASS_MORE_ITEMS = family.card<{ student: StudentRecord }>(
  'reschedule-class-more-items',
  'Reschedule Class More Items',
);
export const LOGOUT_MODAL = family.card('logout', 'Logout');
export const PLAN_RENEWAL_DETAILS_BSHEET = family.sheet<{ eventData: ClassBalanceEvent }>(
  'plan-renewal-details-bsheet',
  'Plan Renewal Details Bottom Sheet',
);
export const SELECT_TEACHER_BOTTOMSHEET = family.sheet<{ teachers: ChatTeacher[] }>(
  'teacher-selection-bsheet',
  'Select Teacher',
);
export const CHAT_PHOTO_SELECTION_BOTTOMSHEET = family.sheet<ChatPhotoParams>(
  'chat-photo-selection-bsheet',
  'Chat Photo Selection',
);
/** Without a child it asks whose homework it is. */
export const HW_PHOTO_SELECTION_BOTTOMSHEET = family.sheet<{ channelName: string; studentId?: Id }>(
  'hw-upload-bsheet',
  'Homework Upload',
);
/**
 * The child is required by now, while the photo sheet before it may open without one. The question
 * whose homework it is has to be answered in between.
 */
export const HW_SUBMIT_BOTTOMSHEET = family.sheet<{ channelName: string; studentId: Id; fileData: PickedFile[] }>(
  'hw-submit-bsheet',
  'Homework Submit',
);
export const DELETE_ACCOUNT_MODAL = family.card('delete-account', 'Delete Account');
export const PTS_TESTING_MODAL = developer.card<LaunchParams>('pts-testing-modal', 'PTS Testing Modal');
export const PTS_STEPS_TESTING_BSHEET = developer.sheet<ThreadParams>(
  'pts-steps-testing-bsheet',
  'PTS Steps Testing Sheet',
);
export const INSUFFICIENT_ATTEMPT = child.card('insufficient-attempt', 'insufficient-attempt');
/**
 * Exists only with an active child, and the switcher screen only without one, so the two are never
 * there together. As a `child` route it closes once another child becomes active.
 */
export const PROFILE_SWITCHER_MODAL = child.card('profile-switcher-modal', 'Profile Switcher Modal');
export const STREAK_OVERLAY_MODAL = child.card<{ originTab: string }>('streak-overlay-modal', 'Streak Overlay Modal');
export const SHARE_FILE_BOTTOM_SHEET = child.sheet<ShareStoneParams>('share-file-bottom-sheet', 'Share File');
/**
 * Only the pipe's id is passed: the current date and its limits reach the sheet through the pipe,
 * as the picked date comes back.
 */
export const DATE_PICKER_BSHEET = family.sheet<{ datesPipeId: PipeId<PickedDate> }>(
  'date-picker-bsheet',
  'Date Picker Bottom Sheet',
);
export const RATE_APP_BSHEET = child.sheet<{ promptLocation: string }>(
  'rate-app-bottom-sheet',
  'Rate App Bottom Sheet',
);
/**
 * The answer comes back as a boolean through the pipe, so the opener can wait for it without a
 * route to return to.
 */
export const ALERT_MODAL = family.card<{ uuid: PipeId<boolean> }>('alert-modal', 'Alert Modal');
export const PHONE_VERIFICATION_MODAL = family.card<PhoneVerificationParams>(
  'phone-verification-modal',
  'Number Verification Modal',
);
/**
 * Open to all because it has to work in each state: `family` sheets don't exist for a signed-out
 * visitor or for a parent without an active child.
 */
export const COUNTRY_SELECTOR_BSHEET = anybody.sheet<{ countryId?: string; uuid: PipeId<string> }>(
  'country-selector-bsheet',
  'Country Selector',
);
export const GRADE_SELECTION_BSHEET = anybody.sheet<{ uuid: PipeId<number> }>(
  'grade-selection-bsheet',
  'Grade Selection',
);
/**
 * Exists in every state, so it can be shown before anyone has signed in.
 */
export const UPGRADE_MODAL = anybody.card<{ forceUpgrade?: boolean }>('upgrade', 'Upgrade');
export const PRACTICE_SESSION_MODAL = nobody.card('practice-session', 'Practice Session', { PATH: 'numdojo' });
