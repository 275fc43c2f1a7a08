/*
 * Plays through learning over HTTP as an app would: it opens and submits worksheets, then reads
 * maps, rewards, belts, streaks and the timeline to see that they agree. Each test has its own
 * service with fresh memory, a clock set to 16:00 UTC on 12 March 2025, and a token for `par-1`
 * that `ask` sends along. Calls within a test build on one another: `resume` on a node answers
 * with an attempt, and submitting that attempt changes what later reads show, so their order
 * matters. The ids and many of the expected numbers rest on the data a new service starts with.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { type Service, startService } from './index.ts';
import { clientOf } from './testClient.ts';

const TREL = '/api/v2/students/enr-101';
const ANSWERS = '/trel-learnosity-player/answers';

let service: Service;
/**
 * Set anew before each test, since both the address and the token belong to that test's service.
 */
let ask: (what: string, body?: object) => ReturnType<ReturnType<typeof clientOf>>;
beforeEach(async () => {
  // The service's clock stands still, however slow the machine is.
  vi.useFakeTimers({ toFake: ['Date'] });
  // Port 0 takes a free one, so a service that is already running on this machine doesn't get in
  // the way.
  service = await startService({ port: 0, now: '2025-03-12T16:00:00Z' });
  const client = clientOf(service.url);
  const token = (await client('POST /__control/session', { body: { login: 'par-1' } })).data.access_token;
  ask = (what, body) => client(what, { body, token });
});
afterEach(() => {
  vi.useRealTimers();
  // The promise is returned so that the runner waits until the server has closed.
  return service.stop();
});

/**
 * Asks again on each call, so it shows the state of that moment. It knows only the sheets of
 * `ch-1`; another id gives undefined.
 */
const sheet = async (id: string) =>
  (await ask(`GET ${TREL}/chapters/ch-1/`)).data.sheets.find((one: { id: string }) => one.id === id);

const chapterOf = async (id: string) =>
  (await ask(`GET ${TREL}/curriculum-map/`)).data.chapters.find((one: { chapter_id: string }) => one.chapter_id === id);

test('a finished sheet counts, and opens the next', async () => {
  const node = (await ask(`PATCH ${TREL}/nodes/n-13`, { action: 'resume' })).data;
  const attempt_stats = { total_questions: 3, attempted_questions: 3, correct_answers: 3 };
  // Checked after opening `sn-13` but before handing it in: opening alone must not unlock the next
  // sheet.
  expect((await sheet('sn-14')).permissions.can_do.code).toBe('LOCKED');
  const result = (await ask(`PATCH /api/v2/student-attempts/${node.id}/`, { action: 'submit', attempt_stats })).data;
  expect(result).toMatchObject({ accuracy: 100, is_first_success: true, chapter_name: 'Fractions' });
  expect(await sheet('sn-13')).toMatchObject({ accuracy: 100, permissions: { can_do: { code: 'COMPLETED' } } });
  expect((await sheet('sn-14')).permissions.can_do.code).toBe('UNLOCKED');
});

test('a sheet can be done again and again, and begins as it was left', async () => {
  const attempt_stats = { total_questions: 4, attempted_questions: 4, correct_answers: 4 };
  const open = async (node: string) => (await ask(`PATCH ${TREL}/nodes/${node}`, { action: 'resume' })).data.id;
  const answers = async (id: string) => Object.keys((await ask(`GET ${ANSWERS}?session=${id}`)).data.answers);
  const attempts = [];
  // Each attempt is submitted before the node is opened again. Otherwise `resume` would give back
  // the open attempt, as `n-11` shows below, and the ids would not differ.
  for (const _ of [1, 2, 3]) {
    const id = await open('n-17');
    attempts.push(id);
    await ask(`PATCH /api/v2/student-attempts/${id}/`, { action: 'submit', attempt_stats });
  }
  expect(new Set(attempts).size).toBe(attempts.length);
  // Only looked at; and one that was begun before.
  expect(await open('n-11')).toBe(await open('n-11'));
  expect(await answers('att-11')).toEqual([]);
  await open('n-12');
  expect(await answers('att-12')).toHaveLength(1);
});

test('the last goal sheets master the goal', async () => {
  // 4 of 5 is 80%, so the goal is mastered here without a perfect result.
  const submit = (id: number) =>
    ask(`PATCH /api/v2/student-attempts/att-${id}/`, {
      action: 'submit',
      attempt_stats: { total_questions: 5, attempted_questions: 5, correct_answers: 4 },
    });
  // Nothing is complete yet; only the third of the sheets brings the block and the goal, in that
  // order.
  expect((await submit(11)).data.completed_entities).toEqual([]);
  await submit(12);
  expect((await submit(13)).data.completed_entities).toEqual([
    { card_type: 'BLOCK', text: '' },
    { card_type: 'MASTERY', text: '' },
  ]);
  const map = (await ask(`GET ${TREL}/curriculum-map/?is_mobile_coding_enabled=true`)).data;
  const fractions = map.chapters.find((one: { chapter_id: string }) => one.chapter_id === 'ch-1');
  // The last state matters as much as the others: the goal after the mastered ones is open, but
  // not mastered along with them.
  expect(fractions.goals.map((goal: { state: string }) => goal.state)).toEqual(['MASTERED', 'MASTERED', 'UNLOCKED']);
});

test('a goal mastered by a sheet counts for the belt, and stands on the timeline with the belt that it earns', async () => {
  // In seconds, as the service's timestamps are; `Date.parse` gives milliseconds.
  const now = Date.parse('2025-03-12T16:00:00Z') / 1000;
  const belt = async () => (await ask('GET /api/v1.3/students/st-101/reward-summary/')).data.belts[0];
  const ladder = async () => (await ask('GET /api/v1.3/students/st-101/belts-summary/?program_id=31')).data;
  const attempt_stats = { total_questions: 5, attempted_questions: 5, correct_answers: 5 };
  const handIn = async (...ids: number[]) => {
    // One after the other, not all at once: the counts on the timeline below depend on the order.
    for (const id of ids) await ask(`PATCH /api/v2/student-attempts/att-${id}/`, { action: 'submit', attempt_stats });
  };
  // Kept from before the first submit, to show later that earning Purple leaves the Green entry as
  // it was.
  const green = (await ladder())[3];
  await handIn(11, 12, 13);
  expect(await belt()).toMatchObject({ achieved: 11, goals_required_for_next_belt: 2, last_achieved: 'Green' });
  // An optional sheet of a goal that is mastered already, and the same again.
  await handIn(15, 13);
  // Still 11: a goal counts once, however often its sheets are handed in.
  expect(await belt()).toMatchObject({ achieved: 11 });
  // These finish two more goals, so 11 becomes 13. That is just enough for Purple, and Blue at 20
  // is then 7 away.
  await handIn(21, 22, 23, 511);
  expect(await belt()).toMatchObject({ achieved: 13, goals_required_for_next_belt: 7, last_achieved: 'Purple' });
  // A precision of -2 lets the time differ by less than 50 seconds.
  expect((await ladder()).slice(3, 6)).toEqual([
    green,
    // Within a minute: the clock goes on.
    { type: 'Purple', goals_to_master: 13, achieved_on_ts: expect.closeTo(now, -2) },
    { type: 'Blue', goals_to_master: 20, achieved_on_ts: null },
  ]);

  // The window opens at the moment the test starts, which keeps older achievements of the same day
  // out of the list.
  const days = `from_ts=${now}&to_ts=${now + 60}&timezone=UTC`;
  const { user_logs, group_data } = (await ask(`GET /api/v2.2/user-timeline/enr-101/?${days}`)).data;
  const ids = user_logs['12-03-2025'].flatMap((log: { achievement_ids: string[] }) => log.achievement_ids);
  // The order counts. The belt comes right after the 13th goal, which earned it, and before the
  // chapter that the same sheet ended.
  expect(ids.map((id: string) => group_data[id])).toMatchObject([
    { card_type: 'MASTERY', name: 'Parts of a whole', completed_goals_count: 11 },
    { card_type: 'MASTERY', name: 'Adding fractions', completed_goals_count: 12 },
    { card_type: 'MASTERY', completed_goals_count: 13 },
    { belt_unlocked: true, belt_data: { current: { type: 'Purple' }, previous: { type: 'Green' } } },
    { card_type: 'CHAPTER', chapter_name: 'Angles and triangles' },
  ]);
});

test('the last sheet of a chapter ends block, goal and chapter, and is rewarded once', async () => {
  const { id } = (await ask(`PATCH ${TREL}/nodes/n-511`, { action: 'resume' })).data;
  expect(await chapterOf('ch-5')).toMatchObject({ state: 'STARTED' });
  // Both answers are right, but `b` took two tries. That is why `accuracy` is 100 below while
  // `perfect_hit` is only 1.
  const answer = (tries: number) => ({ value: '1', tries, right: true });
  const body = {
    action: 'submit',
    attempt_data: { response_data: { a: answer(1), b: answer(2) } },
    attempt_stats: { total_questions: 2, attempted_questions: 2, correct_answers: 2 },
  };
  const submit = async (attempt: string) => (await ask(`PATCH /api/v2/student-attempts/${attempt}/`, body)).data;
  const first = await submit(id);
  expect(first).toMatchObject({ accuracy: 100, perfect_hit: 1, is_first_success: true });
  // 100% also meets the condition for TETRA, but only the higher badge is given. The one for
  // punctuality comes on top.
  expect(first.rewards.map(({ badge }: { badge: string }) => badge)).toEqual(['OCTO', 'PUNCTUALITY_PIN']);
  const ended = first.completed_entities.map((one: { card_type: string }) => one.card_type);
  expect(ended).toEqual(['BLOCK', 'MASTERY', 'CHAPTER']);
  // Sending the same attempt twice, as after a lost connection, has to give the same result again,
  // `is_first_success` included.
  expect(await submit(id)).toEqual(first);
  // The empty object matches whatever the first goal looks like, but the chapter must have exactly
  // two goals.
  expect(await chapterOf('ch-5')).toMatchObject({ state: 'MASTERED', goals: [{}, { state: 'MASTERED' }] });

  // Opening a finished sheet makes a new attempt that points back to the old one and still shows
  // the rewards of that time. Handing it in completes nothing a second time.
  const again = (await ask(`PATCH ${TREL}/nodes/n-511`, { action: 'resume' })).data;
  expect(again).toMatchObject({ last_attempt_id: id, rewards: first.rewards });
  expect(await submit(again.id)).toMatchObject({ is_first_success: false, completed_entities: [] });
});

test('what a sheet earns stands in the wins and on the timeline, once, and it is no longer due', async () => {
  const day = Date.parse('2025-03-12T00:00:00Z') / 1000;
  // Takes one picture from three places: the wins, the sheets that are due, and the day's
  // timeline. Comparing two pictures shows what a submit changed.
  const read = async () => {
    const { coins, elements } = (await ask('GET /api/v1.3/students/st-101/reward-summary/')).data;
    const due = (await ask(`GET ${TREL}/disciplines/`)).data.flatMap((one: { sheets: object[] }) => one.sheets);
    // 86,399 seconds after midnight is 23:59:59, so the window covers one whole day in UTC.
    const days = `from_ts=${day}&to_ts=${day + 86_399}&timezone=UTC`;
    const { user_logs, group_data } = (await ask(`GET /api/v2.2/user-timeline/enr-101/?${days}`)).data;
    const octo = elements.find((one: { name: string }) => one.name === 'OCTO').count;
    // The day may have no entry in `user_logs` at all, hence the empty list.
    const sheets = (user_logs['12-03-2025'] ?? []).filter((log: { group_type: string }) => log.group_type === 'HW');
    return { gold: coins[0].count, octo, due: due.map((one: { title: string }) => one.title), sheets, group_data };
  };
  // 9 of 10 is exactly 90%, the lowest accuracy that earns OCTO.
  const attempt_stats = { total_questions: 10, attempted_questions: 10, correct_answers: 9 };
  const handIn = async () => {
    const { id } = (await ask(`PATCH ${TREL}/nodes/n-511`, { action: 'resume' })).data;
    return (await ask(`PATCH /api/v2/student-attempts/${id}/`, { action: 'submit', attempt_stats })).data;
  };
  const before = await read();
  expect(before.due).toEqual(['Halves and quarters', 'Colour the part', 'Kinds of triangles: try it']);
  const { accuracy, rewards } = await handIn();
  const after = await read();
  // Added up from the answer rather than written as a number, so the test holds when the coins of
  // an offer change. The check for more than 0 keeps it from passing when nothing was earned.
  const promised = rewards.reduce((sum: number, one: { coins: number }) => sum + one.coins, 0);
  expect(promised).toBeGreaterThan(0);
  // Only the sheet handed in leaves the due list; the first two stay in their order.
  expect(after).toMatchObject({ gold: before.gold + promised, octo: before.octo + 1, due: before.due.slice(0, 2) });
  const [log] = after.sheets;
  expect(log.card_data).toMatchObject({ accuracy: `${accuracy}%`, worksheet_name: 'Kinds of triangles: try it' });
  // The card lists a badge and its coins as separate entries, while `rewards` has them in one
  // object. Both are flattened to the form badge, coins, badge, coins before they are compared.
  const shown = log.card_data.sheet_rewards.map((one: { badge: string; coins: number }) => one.badge ?? one.coins);
  expect(shown).toEqual(rewards.flatMap((one: { badge: string; coins: number }) => [one.badge, one.coins]));
  expect(after.group_data[log.sub_group_id].chapter_name).toBe('Angles and triangles');
  expect(await chapterOf('ch-6')).toMatchObject({ state: 'UNLOCKED' });

  await handIn();
  const again = await read();
  expect(again).toMatchObject({ gold: after.gold, octo: after.octo });
  // The second round does get its own entry on the timeline, but one without rewards.
  expect(again.sheets).toHaveLength(2);
  expect(again.sheets[1].card_data.sheet_rewards).toEqual([]);
});

test('the chosen program brings its own chapters', async () => {
  await ask(`PATCH ${TREL}/`, { action: 'set_current_program', program_id: 'p-2' });
  // No program is named in this request: the service has to remember the choice.
  const titles = (await ask(`GET ${TREL}/curriculum-map/`)).data.chapters.map((one: { title: string }) => one.title);
  expect(titles).toEqual(['Loops', 'Events']);
  expect((await ask(`PATCH ${TREL}/`, { action: 'set_current_program', program_id: 'p-9' })).status).toBe(404);
});

test('three electives are the most', async () => {
  const assign = (id: string) => ask(`PATCH ${TREL}/programs/${id}`, { action: 'assign', programId: id });
  // Deliberately not in the order of the ids: the list below must come back in the order in which
  // they were assigned.
  for (const id of ['el-1', 'el-3', 'el-2']) expect((await assign(id)).status).toBe(200);
  expect(await assign('el-4')).toMatchObject({ status: 400, data: { message: 'There are already 3 electives' } });
  const { data } = await ask(`GET ${TREL}/curriculum-map/?course_stream=MATH&course_type=ELECTIVES`);
  expect(data.active_programs.map((one: { tov_program: { id: string } }) => one.tov_program.id)).toEqual([
    'el-1',
    'el-3',
    'el-2',
  ]);
  expect(data.unassigned_programs[0].permissions.can_assign.code).toBe('MAX_ACTIVE');
});

test('the streak strip shows four whole weeks around today', async () => {
  const { data } = await ask('GET /api/v1.3/students/st-101/streak-summary/');
  const days = data.date_wise_sessions;
  // Newest day first. 12 March 2025 is a Wednesday, and the strip runs from Sunday, 23 February,
  // to Saturday of the following week, so it holds days that are still to come.
  expect([days.length, days[0].date, days.at(-1).date]).toEqual([28, '2025-03-22', '2025-02-23']);
  expect(data).toMatchObject({ longest_streak: 4, current_streak: 2, current_date: '2025-03-12' });
  // Without any streak the longest one is null, while the other two are 0.
  expect((await ask('GET /api/v1.3/students/st-102/streak-summary/')).data).toMatchObject({
    longest_streak: null,
    current_streak: 0,
    most_recent_streak: 0,
  });
});

test('a session has one score, one streak and one number of coins wherever it shows', async () => {
  const cardOf = async () => (await ask('GET /api/v1.3/students/st-101/feed/')).data[0].data;
  // All tasks of the card are handed in first, so that today's session is finished and heads
  // `previous_sessions`.
  for (const { id } of (await cardOf()).tasks) await ask(`PATCH /api/v1.3/student-tasks/${id}/`, { action: 'submit' });
  const { previous_sessions } = (await ask('GET /api/v1.3/students/st-101/progress/')).data;
  expect((await cardOf()).session_score).toBe(previous_sessions[0].score_human);
  const { date_wise_sessions } = (await ask('GET /api/v1.3/students/st-101/streak-summary/')).data;
  // From 1970 far into the future, so that no session falls outside the window.
  const days = '?from_ts=0&to_ts=9999999999&timezone=Europe/London';
  const { user_logs } = (await ask(`GET /api/v2.2/user-timeline/enr-101/${days}`)).data;
  type Card = { group_id: string; card_data: { accuracy: string; streak: number } };
  const mean = (all: number[]) => all.reduce((sum, one) => sum + one, 0) / all.length;
  for (const { id, score_human, submitted_on_ts, tasks } of previous_sessions) {
    const cards = (Object.values(user_logs).flat() as Card[]).filter(({ group_id }) => group_id === `nd-${id}`);
    // `parseFloat` stops at the percent sign. The score of a session has to be the mean over its
    // cards, to within 0.005.
    expect(mean(cards.map(({ card_data }) => Number.parseFloat(card_data.accuracy)))).toBeCloseTo(score_human);
    const date = new Date(submitted_on_ts * 1000).toISOString().slice(0, 10);
    const at = date_wise_sessions.findIndex((one: { date: string }) => one.date === date);
    const day = date_wise_sessions[at];
    // The days run backwards, so the index of the first day without practice is the length of the
    // streak: played, played, not played gives 2.
    const streak = date_wise_sessions.slice(at).findIndex((one: { played: boolean }) => !one.played);
    // As sets, because each card of the session must show the same streak.
    expect(new Set(cards.map(({ card_data }) => card_data.streak))).toEqual(new Set([streak]));
    const coins = tasks.map(({ rewards }: { rewards?: { coins: number } }) => rewards?.coins ?? 0);
    // The mean times the number of tasks is their sum. This compares a whole day with one session,
    // so it needs days with no more than one.
    expect(day.rewards.coins).toBe(mean(coins) * coins.length);
  }
});

test('a day without practice ends the streak', async () => {
  // Moves the service on by one day on which nothing is played. The 2 that was the current streak
  // on the 12th becomes the most recent one.
  await ask('POST /__control/clock', { now: '2025-03-13T16:00:00Z' });
  const { data } = await ask('GET /api/v1.3/students/st-101/streak-summary/');
  expect(data).toMatchObject({
    current_streak: 0,
    most_recent_streak: 2,
    longest_streak: 4,
    current_date: '2025-03-13',
  });
});

test('a played table is judged by its answers, and the others stay', async () => {
  const play = (attempt_data: object) =>
    ask('POST /api/v1.3/students/st-101/games/', { action: 'submit', game_type: 'TG', attempt_data });
  const attempt = { table_of: 7, limit: 10, totalAttempted: 2, incorrects: [], modes: [{ mode: 'F' }, { mode: 'D' }] };
  const sample = (await play(attempt)).data;
  expect(sample).toMatchObject({ table_of: 7, forwardMode: true, dodgeMode: true, reverseMode: false });
  // The list starts with the table of 1, so the table of 7 is at index 6.
  expect(sample.table_stats[6]).toMatchObject({ avg: 2, avg_1_10: 0.6, avg_11_20: 0.2 });

  // 7 × 2 is not 15, and that answer took 9 seconds. One of two is wrong and one of two is slow,
  // so `mistake` and `delay` are 50 each.
  const answers = [
    { q: '7x1', a: 7, mode: 'F', seconds: 2 },
    { q: '7x2', a: 15, mode: 'F', seconds: 9 },
  ];
  await play({ ...attempt, answers });
  const feed = (await ask('GET /api/v1.3/students/st-101/feed/')).data;
  const { table_stats } = feed.find((card: { card_type: string }) => card.card_type === 'PS_TABLE').data;
  expect(table_stats).toHaveLength(20);
  // Both answers lie between 7 × 1 and 7 × 10, so the value for 11 to 20 stays at 0.2.
  expect(table_stats[6]).toMatchObject({ avg_1_10: 0.5, avg_11_20: 0.2 });
  expect(table_stats[6].mode_stats[0]).toEqual({ mode: 'F', mistake: 50, delay: 50, avg: 0.5 });
  // 21 lies just beyond the 20 tables.
  expect((await play({ ...attempt, table_of: 21 })).status).toBe(400);
});
