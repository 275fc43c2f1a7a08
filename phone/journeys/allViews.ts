/*
 * Pairs each view of the app with a text that shows it is complete, and with the params it needs
 * to open. `VIEWS` is the table, checked against the route types; the records above it are shared
 * by its entries, so that views which belong together get the same child, class or badge.
 * `ALL_VIEWS` turns the table into a list that can be looped over, looking up each route by its
 * name and working out the navigation steps to it. All of this happens once, on import.
 */
import type { StudentProduct, StudentRecord } from '../../src/constants/records.ts';
import type { RouteRecord } from '../../src/routes/define.ts';
import * as ROUTES from '../../src/routes/index.ts';
import { navArgsTo } from '../../src/routes/place.ts';
import type { Given, ParamsOf } from '../../src/routes/props.ts';

/** All but the frames around tabs and screens, and a route that exists for nobody. */
type Routes = Omit<typeof ROUTES, 'MAIN_STACK' | 'HOME_TABS' | 'PROGRESS_TABS' | 'PRACTICE_SESSION_MODAL'>;

/** What can be read once it is complete, and what it is opened with. */
type View<Route> = [text: string, ...Given<ParamsOf<Route>>];

/**
 * Given whole to the views that take a student record. Other entries repeat its ids as plain
 * strings, such as 'st-101' for STUDENT_PROFILE_SCREEN and 'enr-101' for TREL_CHAPTER_SCREEN, so a
 * changed id must be changed there as well.
 */
const ASHA: StudentRecord = {
  id: 'st-101',
  name: 'Asha Rao',
  grade: '5',
  enrolled_in_intel: true,
  intel_enrollment_id: 'enr-101',
  enrolled_courses: [{ id: 'c-1', course_type: 'math' }],
};
/**
 * Goes to the two verification modals, which also take the email or the phone beside it. Those
 * params repeat the values written here and must be kept equal by hand.
 */
const PARENT = { id: 'par-1', name: 'Maya Rao', email: 'maya@example.com', phone: '7400123456', country_code: '44' };
/**
 * Shared by the booked class and by the time slot of DEMO_DATE_TIME_BOTTOM_SHEET, so that both
 * speak of one product.
 */
const MATHS = 'MTH_ONLINE_WT_TCHR';
/** From the phone's now, in Unix seconds. */
export const IN_TWO_DAYS = Date.UTC(2027, 0, 14, 9) / 1000;
/**
 * The class is still ahead of the phone's now and may be moved, which suits the three reschedule
 * modals that get it.
 */
const CLASS: StudentProduct = { product: MATHS, last_demoed_on: IN_TWO_DAYS, can_reschedule: true };
/**
 * Used both where a badge is won and where it is shared. The colour is written without "#", unlike
 * those in `MET`.
 */
const STONE = { badge_image_url: 'file:///stone.png', category_name: 'Primes', DISABLE_MASK: 'ff8800' };
/**
 * Describes an element and a chip alike: both detail modals get it with a count of 2 and are known
 * by the same text.
 */
const MET = {
  display_name: 'Octo',
  sub_title: 'An element',
  cool_facts: ['It is old.'],
  theme: { hex: '#ff8800', hex_light: '#ffaa44', hex_lighter: '#ffeedd', power: 3, total_power: 9 },
  content: [{ key: 'Symbol', val: 'Oc' }],
};
/**
 * Three modals get these same params, yet each is expected to show its own title: block, goal or
 * chapter. The title must therefore come from the route, not from `card_type`, which is BLOCK
 * throughout. The current entity is also the only completed one.
 */
const DONE = {
  currentEntity: { card_type: 'BLOCK', text: 'Halves' },
  completedEntities: [{ card_type: 'BLOCK', text: 'Halves' }],
};
/**
 * One id for every param that names a pipe, and for each `uuid`. DEMO_CHILD_SELECTION_BSHEET gets
 * it twice, so its two pipes can't be told apart here; that is enough for opening a view, but not
 * for following an answer.
 */
const PIPE = 'pipe';

/**
 * The mapped type asks for an entry for each route and checks its params, so a new route fails to
 * type-check until it has a line here. Texts needn't be unique: 'Order of Power' stands for three
 * sheets, so a text alone doesn't tell which view is open. Some depend on the params: IN_TWO_DAYS
 * is 14 January 2027 at 9:00 UTC, hence '14 Jan', which holds in zones from nine hours behind UTC
 * to fourteen ahead. The order of the entries is the order of `ALL_VIEWS`.
 */
const VIEWS: { [Name in keyof Routes]: View<Routes[Name]> } = {
  PLAY_SCREEN: ['Play now'],
  LEARN_SCREEN: ['Electives'],
  WINS_SCREEN: ['Composites'],
  ACCOUNT_SCREEN: ['Helpdesk'],
  TIMELINE_SCREEN: ['GOAL MASTERED!'],
  ND_PROGRESS_SCREEN: ['SCORE GRAPH'],
  MONTHLY_REPORTS_SCREEN: ['Monthly Progress, Nov 2026'],

  ONBOARDING_SCREEN: ['Lets go!'],
  NUM_DOJO_SCREEN: ['Fuel station'],
  NUM_DOJO_SUMMARY_SCREEN: ['Review 3 incorrects'],
  NUM_DOJO_REMINDER_SCREEN: ['Set Reminder'],
  MATH_COURSE_OVERVIEW_SCREEN: ['Give Asha a strong math foundation'],
  CODING_COURSE_OVERVIEW_SCREEN: ['Help Asha master coding as a life-skill'],
  DEMO_FORM_SCREEN: ['Book a free class', { studentId: 'st-102' }],
  ORVA_SCREEN: ['A few questions before your free class'],
  TEACHER_PROFILE_SCREEN: ['1240 classes taken'],
  ELECTIVE_SCREEN: ['Pocket money', { id: 'el-1' }],
  ALL_ELECTIVES_SCREEN: ['Cooking by numbers'],
  TREL_CHAPTER_SCREEN: [
    'Parts of a whole',
    { studentEnrollmentId: 'enr-101', chapterId: 'ch-1', chapterTitle: 'Fractions' },
  ],
  TREL_BLOCK_SCREEN: [
    'Learning • Halves and quarters',
    { studentEnrollmentId: 'enr-101', chapterId: 'ch-1', blockId: 'b-1', blockTitle: 'Halves' },
  ],
  PHONE_VERIFICATION_SCREEN: ['Mobile number'],
  SLOT_SELECTOR_SCREEN: [
    'Monday, 9am',
    { courses: [{ id: 'c-1', course_type: 'math', classes_per_week: 2 }], currCourseId: 'c-1' },
  ],
  MPR_SCREEN: ['Monthly progress report', { month: 'NOV', year: '2026' }],
  CANCEL_PTM_SCREEN: ['Confirm cancellation'],
  RESCHEDULE_PTM_SCREEN: ['Please state your reason for rescheduling.'],
  PTM_REPORT: ['Key Need', { ptmId: 488 }],
  PARENT_PROFILE_EDIT_SCREEN: ['Parent Name'],
  STUDENT_PROFILE_EDIT_SCREEN: ['Date of Birth', { studentId: 'st-101' }],
  STUDENT_PROFILE_SCREEN: ['DOB: 05 Mar 2015', { studentId: 'st-101' }],
  PST_ISSUE_SELECTION_SCREEN: ['Homework', { student: ASHA }],
  PST_CREATE_SCREEN: [
    'What went wrong*',
    { student: ASHA, issue: { category: 'Classes', subcategory: 'Change time' } },
  ],
  RESCHEDULE_HISTORY_SCREEN: ['05 Jan / Tue', { studentId: 'st-101', intelEnrollmentId: 'enr-101' }],
  CLASS_BALANCE_AND_PAYMENTS_SCREEN: ['13 classes left', { student: ASHA }],
  RESCHEDULE_CLASS_SCREEN: ['Monday, 25 January 2027', { student: ASHA }],
  RESCHEDULE_SUBMIT_SCREEN: [
    'Please state your reason for rescheduling.',
    { student: ASHA, selectedSlots: [], reasonPipeId: PIPE },
  ],
  CHAT_WITH_TEACHER_SCREEN: ['Message Priya...', { teacherId: 't-7' }],
  PARENT_REFERRAL_SCREEN: ['Invite friends'],
  PTS_PLAN_TESTING_SCREEN: ['Subtraction'],
  PTS_TESTING_SCREEN: ['Launch Game'],
  STORIES_MAIN_SCREEN: ['Text Inputs'],
  STORIES_SCREENS_SCREEN: ['Data Length', { screen: 'section-list' }],
  CREATE_STUDENT_SCREEN: ['Child’s name*', { isAddingSecondChild: true }],
  PROFILE_SWITCHER_SCREEN: ['Select a Child'],
  LOGIN_SCREEN: ['Continue with mobile number'],
  OTP_SCREEN: ['We texted you a code', { countryCode: '44', mobile: '7400123456' }],
  EMAIL_LOGIN_SCREEN: ['Continue with Email'],
  EMAIL_OTP_SCREEN: ['We mailed you a code', { email: 'maya@example.com' }],

  NUM_DOJO_INFO_MODAL: ['How to earn'],
  NUM_DOJO_TASK_REWARDS_MODAL: ['New Viveduva Found!', { badge: STONE }],
  PRACTICE_SESSION_REVIEW_MODAL: ['Half of 20?', { sessionId: 'ses-11' }],
  PRACTICE_TABLES_MODAL: ['Table of 1, level 4'],
  NUM_DOJO_REMINDER_CONIRM_MODAL: [
    'Reminder successfully set for tomorrow',
    { hours: 5, minutes: 30, dayPortion: 'PM' },
  ],
  BRACKMOOR_BOTTOM_SHEET: ['Our obsession with learning outcomes'],
  PROOF_POINTS_BOTTOM_SHEET: ['Tovalen is STEM certified!', { proofPointsId: 'stem' }],
  DEMO_ALERT_MODAL: ['Stay back'],
  DEMO_DATE_TIME_BOTTOM_SHEET: [
    '14 Jan',
    {
      slotsData: [{ date: IN_TWO_DAYS, time_slots: [{ time: IN_TWO_DAYS, status: true, product: MATHS }] }],
      selectedSlotPipeId: PIPE,
      isDateSelected: true,
    },
  ],
  DEMO_CHILD_SELECTION_BSHEET: ['Add new', { studentPipeId: PIPE, selectedSlotPipeId: PIPE }],
  DEMO_NO_PC_MODAL: ['Laptop/Desktop is required!'],
  DEMO_RESCHEDULE_MODAL: ['Reschedule Class', { activeProduct: CLASS }],
  DEMO_TEACHER_PENDING_RESCHEDULE_MODAL: ['We are about to assign', { activeProduct: CLASS }],
  DEMO_TEACHER_ASSIGNED_RESCHEDULE_MODAL: [
    'Reschedule Anyway',
    { activeProduct: CLASS, teacherFirstName: 'Priya', genderPronoun: 'her' },
  ],
  EXPERT_CERTIFICATION_BOTTOM_SHEET: ['Stringent Selection'],
  TREL_PROGRAMS_BOTTOM_SHEET: [
    'Change program',
    { programs: [{ id: 1, code: 'G5', program_type: 'MATH' }], student: ASHA },
  ],
  CHAPTER_LOCKED_MODAL: ['Finish Fractions first', { reason: 'Finish Fractions first' }],
  TREL_WORKSHEET_MENU_BOTTOM_SHEET: [
    'Review',
    { sheet: { title: 'Halves', block: { id: 1 }, can_start: true, can_review: true } },
  ],
  TREL_WORKSHEET_MODAL: ['total problems', { nodeId: 'sn-13', title: 'Halves', label: 'Halves' }],
  TREL_BLOCK_COMPLETED_MODAL: ['BLOCK COMPLETED!', DONE],
  TREL_GOAL_COMPLETED_MODAL: ['GOAL MASTERED!', DONE],
  TREL_CHAPTER_COMPLETED_MODAL: ['CHAPTER COMPLETED!', DONE],
  ELECTIVES_KNOW_MORE_BOTTOM_SHEET: ['How do electives work?'],
  ASSIGN_ELECTIVE_MODAL: [
    'Not now',
    { studentName: 'Asha Rao', courseName: 'Secret codes', studentId: 'enr-101', programId: 1 },
  ],
  DEZAROR_BSHEET: ['Silver coins'],
  BELTS_BSHEET: ['Brown Belt'],
  ELEMENTS_BSHEET: ['Order of Power'],
  CHIPS_BSHEET: ['Order of Power'],
  GEMS_BSHEET: ['Order of Power'],
  MPR_FEEDBACK_MODAL: ['Submit Rating', { month: 'NOV', year: '2026' }],
  ELEMENT_DETAIL_MODAL: ['COOL FACTS', { metaInfo: MET, count: 2 }],
  STONE_DETAIL_MODAL: [
    'Eleven',
    { stoneCategory: { category_id: 12, meta: { display_name: 'Primes', cool_facts: ['2 is even.'] } } },
  ],
  CHIP_DETAIL_MODAL: ['COOL FACTS', { metaInfo: MET, count: 2 }],
  BELT_DETAIL_MODAL: [
    'Green Belt',
    {
      currentBelt: { program_id: 31, program_name: 'Grade 5', achieved: 3, total: 10, last_achieved: 'GREEN' },
      programId: 31,
      studentId: 'st-101',
    },
  ],
  ACHIEVEMENT_MODAL: [
    'Share this happiness',
    { data: { achievementType: 'GOAL', goalName: 'Halves', achievedOn: '12-01-2027', subject: 'Maths' } },
  ],
  TIMELINE_BOTTOM_SHEET: [
    'A • Halves',
    {
      headerData: { title: 'Maths', dateTimeLabel: '12 Jan' },
      data: {
        a: {
          chapterTitle: 'Fractions',
          sheets: [{ nodeLabel: 'A', sheetName: 'Halves', subTitles: [], rewards: [], accuracy: '85%' }],
        },
      },
    },
  ],
  PTM_DETAILS_BOTTOM_SHEET: ['Agenda'],
  PTM_STATUS_MODAL: ['PTM Cancelled', { type: 'PTM_CANCELLED', ptmId: 488 }],
  PHOTO_SELECTOR_MODAL: ['Choose Photo', { studentId: 'st-101' }],
  SCHOOL_BOARD_BSHEET: ['SELECT BOARD', { uuid: PIPE }],
  EDIT_EMAIL_MODAL: ['Your email id'],
  EMAIL_VERIFICATION_MODAL: [
    'We mailed you a code',
    { parent: PARENT, email: 'maya@example.com', studentId: 'st-101' },
  ],
  PST_SUCCESS_MODAL: ['Ticket Submitted!', { email: 'maya@example.com' }],
  STUDENT_SELECTION_BSHEET: [
    'Select a child',
    { redirectTo: ROUTES.PST_ISSUE_SELECTION_SCREEN.ROUTE, students: [ASHA] },
  ],
  RESCHEDULE_CLASS_TNC_BSHEET: ['- 3 months pack: 1 reschedule', { intelEnrollmentId: 'enr-101' }],
  RESCHEDULE_STUDENT_SELECTION_BSHEET: [
    'Ask teacher to reschedule the class!',
    { redirectTo: ROUTES.RESCHEDULE_CLASS_SCREEN.ROUTE, students: [ASHA] },
  ],
  RESCHEDULE_EXIT_MODAL: ['Stay back'],
  RESCHEDULE_REQUEST_SENT_MODAL: ['Request Sent!'],
  RESCHEDULE_CLASS_MORE_ITEMS: ['T&C', { student: ASHA }],
  LOGOUT_MODAL: ['Are you sure you want to logout?'],
  PLAN_RENEWAL_DETAILS_BSHEET: [
    '2 classes purchased',
    {
      eventData: { instance_of: 'payment', amount: 28, currency_symbol: '£', no_of_classes: 2, paid_on: 1_799_000_000 },
    },
  ],
  SELECT_TEACHER_BOTTOMSHEET: [
    'Select a teacher to chat with',
    { teachers: [{ id: 't-7', first_name: 'Priya', studentNames: ['Asha Rao'], streams: ['math'] }] },
  ],
  CHAT_PHOTO_SELECTION_BOTTOMSHEET: [
    'Choose Photo',
    { channelName: 't-7_par-1', studentName: 'Asha', parentId: 'par-1' },
  ],
  HW_PHOTO_SELECTION_BOTTOMSHEET: ['Homework help', { channelName: 't-7_par-1' }],
  HW_SUBMIT_BOTTOMSHEET: [
    'Any additional comments?',
    {
      channelName: 't-7_par-1',
      studentId: 'st-101',
      fileData: [{ uri: 'file:///a.jpg', name: 'a.jpg', mimeType: 'image/jpeg' }],
    },
  ],
  DELETE_ACCOUNT_MODAL: ['Yes, delete'],
  PTS_TESTING_MODAL: ['1/12', { tag: 'FACTMUL_3:FACTMUL_3_1_1', layoutType: 'sc_bd' }],
  PTS_STEPS_TESTING_BSHEET: [
    'Time allotted',
    { id: 1, name: 'Subtraction', description: ['Subtraction'], layoutType: 'SC_BD' },
  ],
  INSUFFICIENT_ATTEMPT: ['Yes, replay'],
  PROFILE_SWITCHER_MODAL: ['Add New'],
  STREAK_OVERLAY_MODAL: ['Longest streak - 4 days', { originTab: 'Play' }],
  SHARE_FILE_BOTTOM_SHEET: ['Preparing...', { badge: STONE, message: 'Look!' }],
  DATE_PICKER_BSHEET: ['Done', { datesPipeId: PIPE }],
  RATE_APP_BSHEET: ['You made our day!', { promptLocation: 'Play' }],
  ALERT_MODAL: ['Discard', { uuid: PIPE }],
  PHONE_VERIFICATION_MODAL: [
    'We texted you a code',
    { parent: PARENT, phone: '7400123456', countryCode: '44', studentId: 'st-101' },
  ],
  COUNTRY_SELECTOR_BSHEET: ['United Kingdom', { uuid: PIPE }],
  GRADE_SELECTION_BSHEET: ['Select the grade', { uuid: PIPE }],
  UPGRADE_MODAL: ['Download Now'],
};

/** What a sheet shows that reads nothing itself. */
const BENEATH: { [Name in ViewName]?: RouteRecord } = { DEMO_CHILD_SELECTION_BSHEET: ROUTES.DEMO_FORM_SCREEN };

/**
 * Typed by plain string, because `Object.entries` gives names back as strings. It holds the routes
 * left out of `Routes` too, but they are never looked up, as the names come from `VIEWS`.
 */
const routes = new Map<string, RouteRecord>(Object.entries(ROUTES));
/**
 * The names that `VIEWS` must cover in full, while `BENEATH` may hold just some of them. It
 * follows the exports of the routes by itself.
 */
export type ViewName = keyof Routes;

/**
 * `way` lists the steps in the order to take them, with the view itself last. ALERT_MODAL has one
 * step; DEMO_CHILD_SELECTION_BSHEET has two, first DEMO_FORM_SCREEN and then the sheet. The screen
 * beneath is opened without params, even if its own entry in `VIEWS` has some. An entry with only
 * a text leaves `params` undefined. The casts rest on the type of `VIEWS`: each of its keys is the
 * name of a route.
 */
export const ALL_VIEWS = Object.entries(VIEWS).map(([name, [text, params]]) => {
  const [route, beneath] = [routes.get(name) as RouteRecord, BENEATH[name as ViewName]];
  return {
    name: name as ViewName,
    text,
    route,
    way: [...(beneath ? [navArgsTo(beneath)] : []), navArgsTo(route, params)],
  };
});
