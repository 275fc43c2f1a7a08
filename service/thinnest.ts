/*
 * Describes the thinnest answers as trees of fields: true leaves a value as it is, a nested object
 * names what is left inside it, and an asterisk stands where the keys are not fixed. The shapes
 * that several endpoints share are constants, so a field added to CHILD reaches the login, the
 * signup and three student endpoints at once. THINNEST is looked up by the text of method and
 * pattern, so placeholders and closing slashes count: PATCH /students/{st}/ and PATCH
 * /students/{enr}/ are two entries with different answers. Spreading small objects only groups
 * fields on a line and changes nothing in the result.
 */
import type { Left } from './core/thin.ts';

// The least that the service may answer: whoever signs in with `?as=par-1&thin` gets no more. The app shows what there is.

const CHILD: Left = {
  ...{ id: true, name: true, enrolled_in_intel: true, intel_enrollment_id: true },
  enrolled_courses: { id: true, course_activation_status: true, teacher: { id: true, chat_enabled: true } },
  enrolled_courses_awaiting_preferences: true,
  products: { product: true, can_schedule: true, last_demoed_on: true, teacher_profile: { teacher: {} } },
};

/**
 * Serves the active, completed, archieved and unassigned programs of the curriculum map alike, so
 * a field that one of the four lists needs is left in all of them. Of the permissions only the
 * access of can_assign stays, without a reason, unlike in NODE.
 */
const ELECTIVES: Left = {
  tov_program: { id: true, name: true },
  permissions: { can_assign: { access: true } },
};

/**
 * Shared by the elements and the chips of the reward summary. Stones, belts and coins have shapes
 * of their own there: coins carry their name directly, while here the name to show sits one level
 * deeper, in meta.
 */
const REWARD: Left = { count: true, meta: { display_name: true } };

/**
 * The answer both to a change of a node and to the review of a sheet, so a field dropped for one
 * is missing in the other too. It keeps the reason beside the access of can_do, where the sheets
 * of a chapter keep the access alone. The signed request and the player's configuration are left
 * whole, whatever they hold.
 */
const NODE: Left = {
  ...{ id: true, last_attempt_id: true, signed_request: true, player_config: true },
  permissions: { can_do: { access: true, reason: true } },
};

/** Where nobody needs more than that there is an answer. */
const NOTHING: Left = {};

/** A login has no record of the parent, and says nothing of who that is. */
export const SESSION: Left = { id: true, access_token: true, refresh_token: true, students: CHILD };

/** By method and path, as `service/endpoints/` names them. Each read has its line; what isn't listed comes whole. */
export const THINNEST: { [endpoint: string]: Left } = {
  'POST /access-token/': { access_token: true, refresh_token: true },
  'POST /signup/': { students: CHILD },
  'GET /students/': CHILD,
  'GET /students/{st}/': CHILD,
  'PATCH /students/{st}/': CHILD,
  'PATCH /students/{enr}/': NOTHING,
  'PATCH /students/{st}/course/{course}': NOTHING,
  'GET /students/{st}/courses': { id: true },

  // The chapters and the electives share an address.
  'GET /students/{enr}/curriculum-map/': {
    chapters: { chapter_id: true, title: true, assessments: { accuracy: true } },
    permissions: { is_course_curriculum_enabled: true },
    ...{ active_programs: ELECTIVES, completed_programs: ELECTIVES },
    ...{ archieved_programs: ELECTIVES, unassigned_programs: ELECTIVES },
  },
  'GET /students/{enr}/enrolledprograms/': { id: true, program_type: true, is_active: true, is_current: true },
  'PATCH /students/{enr}/programs/{program}': NOTHING,
  'GET /students/{enr}/chapters/{chapter}/': {
    sheets: {
      ...{ id: true, node_id: true, title: true, can_start: true, can_resume: true, can_review: true },
      block: { id: true, name: true, tab_code: true, section_code: true },
      permissions: { can_do: { access: true }, can_access_mobile: { access: true } },
    },
  },
  'PATCH /students/{enr}/nodes/{node}': NODE,
  'GET /student-nodes/{sheet}/review': NODE,
  'PATCH /student-attempts/{attempt}/': NOTHING,
  'GET /curriculum/learnosity-items/': NOTHING,
  'GET /curriculum/learnosity-widgets/': { data: { data: true } },
  'GET /students/{st}/question-signed-key/': { signed_request: true },

  'GET /students/{st}/feed/': {
    card_type: true,
    data: { tasks: { id: true, submitted_on_ts: true }, table_stats: {} },
  },
  'GET /student-tasks/{task}/': { id: true, submitted_on_ts: true },
  'PATCH /student-tasks/{task}/': {
    ...{ layout_type: true, questions: true },
    ...{ submitted_on_ts: true, star_rating: true, score_human: true },
    rewards: { badge: true, badge_meta: { badge_image_url: true } },
  },
  'POST /students/{st}/games/': NOTHING,
  'GET /students/{st}/progress/': {
    total_sessions: true,
    previous_sessions: { id: true, tasks: { rewards: { badge: true } } },
  },
  'GET /student-sessions/{session}/review/': { tasks: true },
  'GET /students/{st}/streak-summary/': { date_wise_sessions: { date: true } },
  'POST /feedbacks/': NOTHING,
  'GET /app-rating-feedbacks/': NOTHING,
  'POST /app-rating-feedbacks/': NOTHING,
  // The testers' screens.
  'GET /pts/packs/': { id: true, name: true },
  'GET /pts/threads/': { id: true, layout_type_value: true },
  'GET /pts/steps/': { id: true },
  'GET /curriculum/questions/': true,

  'GET /students/{st}/reward-summary/': {
    stones: { category_id: true, last_achieved: { reward_url: true }, meta: { display_name: true } },
    belts: { program_id: true, last_achieved: true },
    elements: REWARD,
    chips: REWARD,
    coins: { name: true, count: true },
  },
  'GET /students/{st}/rewards/': { name: true, awarded_at: true },
  'GET /students/{st}/belts-summary/': { program_id: true, last_achieved: true, type: true },
  'GET /students/{st}/details': {
    parent_stories: { testimonial: true },
    student_stories: { name: true },
    teacher_stories: { name: true },
    pricing: { plans: {} },
    curriculum: { course_name: true },
  },

  'GET /user-timeline/{enr}/': {
    student: { is_app_timeline_visited: true },
    student_classrooms_data: { '*': { card_data: { card_state: true } } },
    user_logs: { '*': { card_type: true, group_type: true, group_id: true, card_data: { month: true } } },
  },
  'GET /students/{enr}/disciplines/': { sheets: { title: true, punctuality_state: true } },
  'GET /mpr-months/{enr}/': { month: true, year: true },
  'GET /ptm/student/{enr}/': {
    upcoming_ptm: { id: true, scheduled_on: true },
    past_ptms: { id: true, updated_on_ts: true },
  },
  'PATCH /ptm/classroom/': NOTHING,
  'GET /ptm/{meeting}/': { report: { report_sections: { teacher_observation: { teacher_remarks: true } } } },

  'GET /students/{enr}/reschedule-slots/': {
    calendar_range: true,
    slots: { id: true, type_name: true, calendar_start_date_time: true, student_course_id: true },
    student_courses: { id: true, course: { type: true }, reschedule_info: { available_units: true } },
  },
  'POST /students/{enr}/student-reschedules/': NOTHING,
  'GET /students/{enr}/student-reschedule-config': NOTHING,
  'GET /students/{enr}/student-reschedules': { class_start_time: true },
  'GET /students/{st}/student-courses-info-v2/': {
    course_name: true,
    events: { class_start_ts: true, paid_on: true },
  },
  'GET /parents/{par}/students/{st}/demo-slots/': {
    date: true,
    time_slots: { time: true, status: true, product: true },
  },
  'GET /students/{st}/ticket-categories/': { category: true, sub_category: true },
  'PATCH /students/{st}/ticket/': NOTHING,
};
