// @vitest-environment node
import { afterEach, expect, test, vi } from 'vitest';
import { createStore } from '../createStore';
import { resources } from '.';

const MAIN = '/api/v1.3';
const TREL = '/api/v2';
const TREL_V1 = '/api/v1';
const TREL_V22 = '/api/v2.2';

const read = (id: string, query?: object) => [id, query];
const list = (params: object) => [params];
const post = (body: object = {}, meta?: object) => ['w-1', body, meta];
const patch = (id: string, body: object = {}, meta?: object) => ['w-1', id, body, meta];

/** Every creator, what it is given, and what must go out for it: closing slashes differ from path to path. */
const table: [creator: string, given: unknown[], sent: string][] = [
  ['login.post', post(), `POST ${MAIN}/login/`],
  ['signup.post', post(), `POST ${MAIN}/signup/`],
  ['logout.post', post(), `POST ${MAIN}/logout/`],
  [
    'students.getAll',
    list({ parent_id: 7, with_products: true }),
    `GET ${MAIN}/students/?parent_id=7&with_products=true`,
  ],
  ['students.get', read('st-1'), `GET ${MAIN}/students/st-1/?`],
  ['students.post', post(), `POST ${MAIN}/students/`],
  ['students.patch', patch('st-1'), `PATCH ${MAIN}/students/st-1/`],
  ['students.patchParentStudent', patch('st-1'), `PATCH ${MAIN}/orva/parent-student/`],
  ['students.patchMultipart', patch('st-1', new FormData()), `PATCH ${MAIN}/students/st-1/`],
  ['students.patchTrelStudent', patch('enr-1'), `PATCH ${TREL_V1}/students/enr-1/`],
  ['parents.patch', patch('par-1'), `PATCH ${MAIN}/parents/par-1/`],
  ['courses.getAll', list({ studentId: 'st-1', more: 1 }), `GET ${MAIN}/students/st-1/courses`],
  ['courses.patch', patch('st-1', { courseId: 'c-1' }), `PATCH ${MAIN}/students/st-1/course/c-1`],
  ['beltPreviousProgram.get', read('st-1'), `GET ${MAIN}/students/st-1/belts-summary/?timeline=previous`],
  [
    'beltProgramSummary.getAll',
    list({ studentId: 'st-1', program_id: 31 }),
    `GET ${MAIN}/students/st-1/belts-summary/?program_id=31`,
  ],
  ['otp.post', post(), `POST ${MAIN}/login/`],
  ['phoneOtpValidate.post', post(), `POST ${MAIN}/login/`],
  ['emailOtpGenerate.post', post(), `POST ${MAIN}/email-otp-token/generate/`],
  ['emailOtpValidate.patch', patch('par-1'), `PATCH ${MAIN}/email-otp-token/validate/`],
  ['feedbacks.post', post(), `POST ${MAIN}/feedbacks/`],
  [
    'appRating.getAll',
    list({ prompt_location: 'NUMDOJO', user_id: 'st-1' }),
    `GET ${MAIN}/app-rating-feedbacks/?prompt_location=NUMDOJO&user_id=st-1`,
  ],
  ['appRating.post', post(), `POST ${MAIN}/app-rating-feedbacks/`],
  [
    'electives.get',
    read('enr-1'),
    `GET ${TREL}/students/enr-1/curriculum-map/?course_stream=MATH&course_type=ELECTIVES`,
  ],
  ['electives.patch', patch('enr-1', { programId: 'el-3' }), `PATCH ${TREL}/students/enr-1/programs/el-3`],
  ['trelCurriculum.get', read('enr-1'), `GET ${TREL}/students/enr-1/curriculum-map/?is_mobile_coding_enabled=true`],
  [
    'trelStudentPrograms.getAll',
    list({ intelEnrollmentId: 'enr-1', more: 1 }),
    `GET ${TREL}/students/enr-1/enrolledprograms/`,
  ],
  ['trelStudentPrograms.patch', patch('enr-1'), `PATCH ${TREL}/students/enr-1/`],
  ['trelChapters.get', read('ch-1', { studentEnrollmentId: 'enr-1' }), `GET ${TREL}/students/enr-1/chapters/ch-1/`],
  ['trelNodes.patch', patch('n-1', {}, { studentEnrollmentId: 'enr-1' }), `PATCH ${TREL}/students/enr-1/nodes/n-1`],
  [
    'trelWorksheets.get',
    read('sn-1', { fontsize: 'large', include_player_config: true }),
    `GET ${TREL}/student-nodes/sn-1/review?fontsize=large&include_player_config=true`,
  ],
  ['trelWorksheetAttempts.patch', patch('att-1'), `PATCH ${TREL}/student-attempts/att-1/`],
  ['learnositySessions.patch', patch('att-1'), `PATCH ${TREL}/curriculum/learnosity-sessions/att-1/`],
  ['trelLearnosityItems.get', read('ref 1'), `GET ${TREL}/curriculum/learnosity-items/?learnosity_reference=ref%201`],
  [
    'learnosityWidgets.getAll',
    list({ item_reference: ['puz-55'] }),
    `GET ${TREL_V1}/curriculum/learnosity-widgets/?item_reference=puz-55`,
  ],
  ['questionSignedKey.get', read('st-1'), `GET ${TREL}/students/st-1/question-signed-key/`],
  [
    'trelDetails.get',
    read('st-1', { page: 'math', version: 'v2' }),
    `GET ${MAIN}/students/st-1/details?page=math&version=v2`,
  ],
  ['feeds.getAll', list({ studentId: 'st-1', more: 1 }), `GET ${MAIN}/students/st-1/feed/`],
  ['feeds.patch', patch('st-1'), `PATCH ${MAIN}/students/st-1/feed/`],
  ['progress.get', read('st-1'), `GET ${MAIN}/students/st-1/progress/`],
  ['streakSummary.get', read('st-1'), `GET ${MAIN}/students/st-1/streak-summary/`],
  ['winsSummary.get', read('st-1'), `GET ${MAIN}/students/st-1/reward-summary/`],
  [
    'stoneCategoryExpansion.getAll',
    list({ studentId: 'st-1', category_id: 12 }),
    `GET ${MAIN}/students/st-1/rewards/?category_id=12`,
  ],
  [
    'timeline.getAll',
    list({ studentId: 'enr-1', from_ts: 1, to_ts: 2, timezone: 'Europe/London' }),
    `GET ${TREL_V22}/user-timeline/enr-1/?from_ts=1&to_ts=2&timezone=Europe%2FLondon`,
  ],
  ['timeline.get', read('enr-1'), `GET ${TREL}/students/enr-1/disciplines/`],
  [
    'mpr.getAll',
    list({ intelEnrollmentId: 'enr-1', timezone: 'Europe/London' }),
    `GET ${TREL}/mpr-months/enr-1/?timezone=Europe%2FLondon`,
  ],
  ['games.post', post({}, { studentId: 'st-1' }), `POST ${MAIN}/students/st-1/games/`],
  ['tasks.get', read('task-1'), `GET ${MAIN}/student-tasks/task-1/`],
  ['tasks.patch', patch('task-1'), `PATCH ${MAIN}/student-tasks/task-1/`],
  ['sessionReviews.get', read('ses-1'), `GET ${MAIN}/student-sessions/ses-1/review/`],
  ['questions.getAll', list({ tags: 'A:B', count: 10000 }), `GET ${MAIN}/curriculum/questions/?tags=A%3AB&count=10000`],
  ['ptsPacks.getAll', list({ planId: 'p-1' }), `GET ${MAIN}/pts/packs/?plan_id=p-1`],
  ['ptsThreads.getAll', list({ packId: 'p-1' }), `GET ${MAIN}/pts/threads/?pack_id=p-1`],
  ['ptsSteps.getAll', list({ threadId: 't-1' }), `GET ${MAIN}/pts/steps/?thread_id=t-1`],
  [
    'classBalanceAndPayments.getAll',
    list({ studentId: 'st-1', from_ts: 1, to_ts: 2 }),
    `GET ${MAIN}/students/st-1/student-courses-info-v2/?from_ts=1&to_ts=2`,
  ],
  [
    'rescheduleSlots.get',
    read('enr-1', { student_service_id: 'st-1' }),
    `GET ${MAIN}/students/enr-1/reschedule-slots/?student_service_id=st-1`,
  ],
  [
    'rescheduleSlots.post',
    post({}, { intelEnrollmentId: 'enr-1' }),
    `POST ${MAIN}/students/enr-1/student-reschedules/`,
  ],
  [
    'rescheduleHistory.getAll',
    list({ intelEnrollmentId: 'enr-1', student_service_id: 'st-1' }),
    `GET ${MAIN}/students/enr-1/student-reschedules?student_service_id=st-1`,
  ],
  ['rescheduleConfig.getTnC', read('enr-1'), `GET ${MAIN}/students/enr-1/student-reschedule-config`],
  [
    'slots.getAll',
    list({ userId: 'par-1', studentId: 'st-1', product: ['MTH_ONLINE_WT_TCHR', 'CODING'], timezone: 'UTC' }),
    `GET ${MAIN}/parents/par-1/students/st-1/demo-slots/?product=MTH_ONLINE_WT_TCHR&product=CODING&timezone=UTC`,
  ],
  ['upcomingPTM.get', read('enr-1'), `GET ${MAIN}/ptm/student/enr-1/`],
  ['ptm.get', read('501'), `GET ${MAIN}/ptm/501/`],
  ['rescheduleCancelPTM.patch', patch(''), `PATCH ${MAIN}/ptm/classroom/`],
  ['hwRequests.post', post(new FormData()), `POST ${MAIN}/student-homework-requests/`],
  ['pstCategories.getAll', list({ studentId: 'st-1', more: 1 }), `GET ${MAIN}/students/st-1/ticket-categories/`],
  ['ticket.patchMultipart', patch('st-1', new FormData()), `PATCH ${MAIN}/students/st-1/ticket/`],
];

const forThePlayer = ['trelNodes.patch', 'trelWorksheets.get', 'learnosityWidgets.getAll', 'questionSignedKey.get'];
const forms = ['students.patchMultipart', 'hwRequests.post', 'ticket.patchMultipart'];

const creators = Object.entries(resources).flatMap(([key, module]) =>
  Object.entries(module)
    .filter(([name, value]) => typeof value === 'function' && !name.startsWith('invalidate'))
    .map(([name, creator]) => [`${key}.${name}`, creator] as const),
);
const creator = Object.fromEntries(creators) as Record<string, (...given: unknown[]) => never>;

afterEach(() => void vi.unstubAllGlobals());

test('every creator has its row', () => {
  expect(table).toHaveLength(65);
  expect(table.map(([name]) => name).sort()).toEqual(creators.map(([name]) => name).sort());
});

test.each(table)('%s', async (name, given, sent) => {
  const fetch = vi.fn(async (_url: string, _letter: RequestInit) => new Response('{}', { status: 400 }));
  vi.stubGlobal('fetch', fetch);
  await createStore().dispatch(creator[name]?.(...given) as never);
  expect(fetch).toHaveBeenCalledOnce();
  const [url, { method, headers, body }] = fetch.mock.calls[0] as [string, RequestInit];
  expect(`${method} ${url}`).toBe(sent);
  expect('Learnosity-Host' in (headers as object)).toBe(forThePlayer.includes(name));
  expect(body instanceof FormData).toBe(forms.includes(name));
});
