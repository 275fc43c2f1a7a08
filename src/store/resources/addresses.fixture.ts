/**
 * Lists the creators with the arguments they are called with and the request that has to come out.
 * The address test calls each row against a stubbed `fetch` and compares method and address as one
 * string. The answers test takes the rows that begin with `GET ` and sends them to the service, so
 * their ids and parameters must be ones it can answer. It also finds the arguments of some writes
 * here by the creator's name. That name is the resource's key and the function's name with a dot
 * between, and both tests rely on this form.
 */
const MAIN = '/api/v1.3';
/**
 * The prefixes are written out here and not imported from the code under test, so a prefix that
 * changes there makes its rows fail. The same path under another prefix is another request:
 * `students.patch` goes to `/api/v1.3/students/st-101/`, `students.patchTrelStudent` to
 * `/api/v1/students/enr-101/`.
 */
const TREL = '/api/v2';
/**
 * Two rows use this one, `students.patchTrelStudent` and `learnosityWidgets.getAll`; their
 * neighbours in the same resources or with similar names go elsewhere, so it can't be told from
 * the name.
 */
const TREL_V1 = '/api/v1';
/**
 * Just `timeline.getAll` goes here, while `timeline.get` stays with `/api/v2`: the prefix belongs
 * to the single creator, not to its resource.
 */
const TREL_V22 = '/api/v2.2';

/**
 * Without a query the second argument is an explicit `undefined`, which a default parameter treats
 * as absent. A query need not end up behind the question mark: `studentEnrollmentId` of
 * `trelChapters.get` becomes part of the path, while `student_service_id` of `rescheduleSlots.get`
 * stays a parameter. `students.get` is expected with a bare `?` at its end, as the comparison is
 * exact.
 */
const read = (id: string, query?: object) => [id, query];
/**
 * A list is asked for with one object, and the creator decides what becomes of each key. In
 * `courses.getAll`, `studentId` goes into the path and `more` must not show up at all; in
 * `ptsPacks.getAll`, `planId` turns into `plan_id`. An array repeats its key, so two products give
 * `product=MTH_ONLINE_WT_TCHR&product=CODING`, and the slash of `Europe/London` is sent as `%2F`.
 */
const list = (params: object) => [params];
/**
 * The order is that of `Post`: request id, body, meta, with `onOutcome` left out. What the address
 * needs beyond the body comes in `meta`: `post({}, { studentId: 'st-101' })` gives `['w-1', {}, {
 * studentId: 'st-101' }]` and leads to `/students/st-101/games/`. Rows of the kind `form` pass a
 * `FormData` as the body, since the test looks at what `fetch` is handed.
 */
const post = (body: object = {}, meta?: object) => ['w-1', body, meta];
/**
 * As in `Patch`, the id stands between request id and body. The table holds `unknown[]`, so the
 * type checker won't notice two arguments that have changed places. Part of the path can come from
 * the body, as `programId` does in `electives.patch`, or from `meta`, as `studentEnrollmentId`
 * does in `trelNodes.patch`. Some addresses have no room for the id: `rescheduleCancelPTM.patch`
 * is given an empty one, and `students.patchParentStudent` gets `st-101` without showing it.
 */
const patch = (id: string, body: object = {}, meta?: object) => ['w-1', id, body, meta];

/** Beside the address: a form with files, or a call that prepares the question player. */
type Kind = 'form' | 'player';

/** Every creator, what it is given, and what must go out for it: closing slashes differ from path to path. */
export const table: [creator: string, given: unknown[], sent: string, kind?: Kind][] = [
  ['login.post', post(), `POST ${MAIN}/login/`],
  ['signup.post', post(), `POST ${MAIN}/signup/`],
  ['logout.post', post(), `POST ${MAIN}/logout/`],
  [
    'students.getAll',
    list({ parent_id: 'par-1', with_products: true }),
    `GET ${MAIN}/students/?parent_id=par-1&with_products=true`,
  ],
  ['students.look', list({ parent_id: 'par-1' }), `GET ${MAIN}/students/?parent_id=par-1`],
  ['students.get', read('st-101'), `GET ${MAIN}/students/st-101/?`],
  ['students.post', post(), `POST ${MAIN}/students/`],
  ['students.patch', patch('st-101'), `PATCH ${MAIN}/students/st-101/`],
  ['students.patchUnread', patch('st-101'), `PATCH ${MAIN}/students/st-101/`],
  ['students.patchParentStudent', patch('st-101'), `PATCH ${MAIN}/orva/parent-student/`],
  ['students.patchMultipart', patch('st-101', new FormData()), `PATCH ${MAIN}/students/st-101/`, 'form'],
  ['students.patchTrelStudent', patch('enr-101'), `PATCH ${TREL_V1}/students/enr-101/`],
  ['parents.patch', patch('par-1'), `PATCH ${MAIN}/parents/par-1/`],
  ['courses.getAll', list({ studentId: 'st-101', more: 1 }), `GET ${MAIN}/students/st-101/courses`],
  ['courses.patch', patch('st-101', { courseId: 'c-1' }), `PATCH ${MAIN}/students/st-101/course/c-1`],
  ['beltPreviousProgram.get', read('st-101'), `GET ${MAIN}/students/st-101/belts-summary/?timeline=previous`],
  [
    'beltProgramSummary.getAll',
    list({ studentId: 'st-101', program_id: 31 }),
    `GET ${MAIN}/students/st-101/belts-summary/?program_id=31`,
  ],
  ['otp.post', post(), `POST ${MAIN}/login/`],
  ['phoneOtpValidate.post', post(), `POST ${MAIN}/login/`],
  ['emailOtpGenerate.post', post(), `POST ${MAIN}/email-otp-token/generate/`],
  ['emailOtpValidate.patch', patch('par-1'), `PATCH ${MAIN}/email-otp-token/validate/`],
  ['feedbacks.post', post(), `POST ${MAIN}/feedbacks/`],
  [
    'appRating.getAll',
    list({ prompt_location: 'NUMDOJO', user_id: 'st-101' }),
    `GET ${MAIN}/app-rating-feedbacks/?prompt_location=NUMDOJO&user_id=st-101`,
  ],
  ['appRating.post', post(), `POST ${MAIN}/app-rating-feedbacks/`],
  [
    'electives.get',
    read('enr-101'),
    `GET ${TREL}/students/enr-101/curriculum-map/?course_stream=MATH&course_type=ELECTIVES`,
  ],
  ['electives.patch', patch('enr-101', { programId: 'el-3' }), `PATCH ${TREL}/students/enr-101/programs/el-3`],
  ['trelCurriculum.get', read('enr-101'), `GET ${TREL}/students/enr-101/curriculum-map/?is_mobile_coding_enabled=true`],
  [
    'trelStudentPrograms.getAll',
    list({ intelEnrollmentId: 'enr-101', more: 1 }),
    `GET ${TREL}/students/enr-101/enrolledprograms/`,
  ],
  ['trelStudentPrograms.patch', patch('enr-101'), `PATCH ${TREL}/students/enr-101/`],
  ['trelChapters.get', read('ch-1', { studentEnrollmentId: 'enr-101' }), `GET ${TREL}/students/enr-101/chapters/ch-1/`],
  [
    'trelNodes.patch',
    patch('n-1', {}, { studentEnrollmentId: 'enr-101' }),
    `PATCH ${TREL}/students/enr-101/nodes/n-1`,
    'player',
  ],
  [
    'trelWorksheets.get',
    read('sn-16', { fontsize: 'large', include_player_config: true }),
    `GET ${TREL}/student-nodes/sn-16/review?fontsize=large&include_player_config=true`,
    'player',
  ],
  ['trelWorksheetAttempts.patch', patch('att-1'), `PATCH ${TREL}/student-attempts/att-1/`],
  ['learnositySessions.patch', patch('att-1'), `PATCH ${TREL}/curriculum/learnosity-sessions/att-1/`],
  ['trelLearnosityItems.get', read('ref 1'), `GET ${TREL}/curriculum/learnosity-items/?learnosity_reference=ref%201`],
  [
    'learnosityWidgets.getAll',
    list({ item_reference: ['puz-55'] }),
    `GET ${TREL_V1}/curriculum/learnosity-widgets/?item_reference=puz-55`,
    'player',
  ],
  ['questionSignedKey.get', read('st-101'), `GET ${TREL}/students/st-101/question-signed-key/`, 'player'],
  [
    'trelDetails.get',
    read('st-101', { page: 'math', version: 'v2' }),
    `GET ${MAIN}/students/st-101/details?page=math&version=v2`,
  ],
  ['feeds.getAll', list({ studentId: 'st-101', more: 1 }), `GET ${MAIN}/students/st-101/feed/`],
  ['feeds.patch', patch('st-101'), `PATCH ${MAIN}/students/st-101/feed/`],
  ['progress.get', read('st-101'), `GET ${MAIN}/students/st-101/progress/`],
  ['streakSummary.get', read('st-101'), `GET ${MAIN}/students/st-101/streak-summary/`],
  ['winsSummary.get', read('st-101'), `GET ${MAIN}/students/st-101/reward-summary/`],
  [
    'stoneCategoryExpansion.getAll',
    list({ studentId: 'st-101', category_id: 12 }),
    `GET ${MAIN}/students/st-101/rewards/?category_id=12`,
  ],
  [
    'timeline.getAll',
    list({ studentId: 'enr-101', from_ts: 1, to_ts: 2, timezone: 'Europe/London' }),
    `GET ${TREL_V22}/user-timeline/enr-101/?from_ts=1&to_ts=2&timezone=Europe%2FLondon`,
  ],
  ['timeline.get', read('enr-101'), `GET ${TREL}/students/enr-101/disciplines/`],
  [
    'mpr.getAll',
    list({ intelEnrollmentId: 'enr-101', timezone: 'Europe/London' }),
    `GET ${TREL}/mpr-months/enr-101/?timezone=Europe%2FLondon`,
  ],
  ['games.post', post({}, { studentId: 'st-101' }), `POST ${MAIN}/students/st-101/games/`],
  ['tasks.get', read('task-1'), `GET ${MAIN}/student-tasks/task-1/`],
  ['tasks.patch', patch('task-1'), `PATCH ${MAIN}/student-tasks/task-1/`],
  ['sessionReviews.get', read('ses-11'), `GET ${MAIN}/student-sessions/ses-11/review/`],
  ['questions.getAll', list({ tags: 'A:B', count: 10000 }), `GET ${MAIN}/curriculum/questions/?tags=A%3AB&count=10000`],
  ['ptsPacks.getAll', list({ planId: 'p-1' }), `GET ${MAIN}/pts/packs/?plan_id=p-1`],
  ['ptsThreads.getAll', list({ packId: 'p-1' }), `GET ${MAIN}/pts/threads/?pack_id=p-1`],
  ['ptsSteps.getAll', list({ threadId: 't-1' }), `GET ${MAIN}/pts/steps/?thread_id=t-1`],
  [
    'classBalanceAndPayments.getAll',
    list({ studentId: 'st-101', from_ts: 1, to_ts: 2 }),
    `GET ${MAIN}/students/st-101/student-courses-info-v2/?from_ts=1&to_ts=2`,
  ],
  [
    'rescheduleSlots.get',
    read('enr-101', { student_service_id: 'st-101' }),
    `GET ${MAIN}/students/enr-101/reschedule-slots/?student_service_id=st-101`,
  ],
  [
    'rescheduleSlots.post',
    post({}, { intelEnrollmentId: 'enr-101' }),
    `POST ${MAIN}/students/enr-101/student-reschedules/`,
  ],
  [
    'rescheduleHistory.getAll',
    list({ intelEnrollmentId: 'enr-101', student_service_id: 'st-101' }),
    `GET ${MAIN}/students/enr-101/student-reschedules?student_service_id=st-101`,
  ],
  ['rescheduleConfig.getTnC', read('enr-101'), `GET ${MAIN}/students/enr-101/student-reschedule-config`],
  [
    'slots.getAll',
    list({ userId: 'par-1', studentId: 'st-101', product: ['MTH_ONLINE_WT_TCHR', 'CODING'], timezone: 'UTC' }),
    `GET ${MAIN}/parents/par-1/students/st-101/demo-slots/?product=MTH_ONLINE_WT_TCHR&product=CODING&timezone=UTC`,
  ],
  ['upcomingPTM.get', read('enr-101'), `GET ${MAIN}/ptm/student/enr-101/`],
  ['ptm.get', read('501'), `GET ${MAIN}/ptm/501/`],
  ['rescheduleCancelPTM.patch', patch(''), `PATCH ${MAIN}/ptm/classroom/`],
  ['hwRequests.post', post(new FormData()), `POST ${MAIN}/student-homework-requests/`, 'form'],
  ['pstCategories.getAll', list({ studentId: 'st-101', more: 1 }), `GET ${MAIN}/students/st-101/ticket-categories/`],
  ['ticket.patchMultipart', patch('st-101', new FormData()), `PATCH ${MAIN}/students/st-101/ticket/`, 'form'],
];
