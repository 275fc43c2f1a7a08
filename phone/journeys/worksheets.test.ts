/*
 * Plays worksheets from the list to the result, with the test speaking for the page inside the
 * sheet. `openSheet` waits for the sheet's first screen, says READY and returns `says`, through
 * which a test reports loading, answers and results. READY has to come before FULLY_LOADED, and
 * both again after `endPage`. What the app asks of the page is read from `phone.ran()`, what it
 * asks of the service from `requests()`.
 */
import type { Phone } from '../phone.ts';
import { expect, test } from '../test.ts';

const controls = { checkButton: true, checkButtonEnabled: true };
/**
 * One question, loaded but not completed, so the sheet counts as open.
 */
const navigation = { itemIndex: 0, questionIndex: 0, items: [{ questions: [{ loaded: true }] }] };

const [STANDING, LYING] = [
  { width: 390, height: 844 },
  { width: 844, height: 390 },
];

/** Goes to a sheet until its page is there; gives what speaks for that page. */
async function openSheet(phone: Phone, chapter: string, block: string, sheet: string, way = 'Start') {
  // Without data the message has only its name, as JSON leaves out what is undefined: READY
  // becomes {"name":"READY"}.
  const says = (name: string, data?: object) => phone.post(JSON.stringify({ name, data }));
  await phone.press('Learn');
  await phone.bring(chapter);
  await phone.press(chapter);
  await phone.press(block);
  // The label tells a new sheet from a begun one: "Start, Halves and quarters" or "Resume, Halves
  // and quarters".
  await phone.press(`${way}, ${sheet}`);
  await phone.see('total problems');
  await says('READY');
  return says;
}

test('a sheet from its start to its result, on a phone that is turned', async ({ open, requests }) => {
  const phone = await open({ as: 'par-1', child: 'st-101' });
  const says = await openSheet(phone, 'Fractions', 'Parts of a whole', 'Halves and quarters');
  await says('FULLY_LOADED', { controls, navigation });
  await phone.press('Start Sheet');
  await phone.see('Check');
  // When the page ends, the sheet falls back to its first screen and needs both messages anew.
  await phone.endPage();
  await phone.see('total problems');
  await says('READY');
  await says('FULLY_LOADED', { controls, navigation });
  await phone.press('Start Sheet');
  await phone.press('Check');
  // The first item is completed and the second isn't, which the summary must read out as "01,
  // solved" and "02, open".
  const items = [{ completed: true, ...navigation.items[0] }, ...navigation.items];
  const solved = { controls: { submitSheetButton: true }, navigation: { ...navigation, items } };
  await says('QUESTION_SUBMITTED', { ...solved, attempt: { isCorrect: true } });
  await phone.see('Summary');
  // The second tap of a double tap on Check must not open the summary.
  await phone.pressAgain();
  expect(phone.find('Submit Sheet').state).toBe('not there');
  await phone.press('Summary');
  await phone.see('Submit Sheet');
  const stops = phone.stops();
  // A screen reader must not stop at anything that lies beneath something else.
  expect(stops.filter(({ isCovered }) => isCovered)).toEqual([]);
  expect(stops.map(({ words }) => words)).toEqual(expect.arrayContaining(['01, solved', '02, open']));
  // Nor may a second tap on Summary hand the sheet in.
  await phone.pressAgain();
  await phone.see('Submit Sheet');
  await phone.press('Submit Sheet');
  await says('SHEET_SUBMITTED', { attemptData: { questionsMap: {}, attemptedQuestions: 6, correctAnswers: 6 } });
  await phone.see('You have completed the sheet');
  expect(phone.screen).toEqual(LYING);
  const sent = (await requests()).filter(({ body }) => body?.action === 'submit');
  expect(sent).toHaveLength(1);
  await phone.press('Continue');
  await phone.see('More for Halves and quarters');
  // The phone turns upright only some time after the result is left.
  await phone.pass(1000);
  expect(phone.screen).toEqual(STANDING);
});

test('a double tap on "Hint" shows one hint, and on an arrow goes one question on', async ({ open }) => {
  const phone = await open({ as: 'par-1', child: 'st-101' });
  const says = await openSheet(phone, 'Fractions', 'Parts of a whole', 'Halves and quarters');
  const items = Array(3).fill({ questions: [{ loaded: true, completed: true }] });
  // What the page reports at a given item: at(0, 1) is the first question with one hint used of
  // two, at(1) the second question with both left.
  const at = (itemIndex: number, hintsRemaining = 2) => ({
    controls: { hintsButton: true, hintsRemaining },
    navigation: { items, itemIndex, questionIndex: 0 },
  });
  await says('FULLY_LOADED', at(0));
  await phone.press('Start Sheet');
  await phone.see('Hint');
  // The phone has turned, and the page got new measures.
  await phone.pass(1000);
  await says('INITIALIZED', at(0));
  for (const [button, event, answer, after] of [
    ['Hint', 'SHOW_HINTS', 'HINTS_SHOWN', at(0, 1)],
    ['Forward', 'CHANGE_QUESTION', 'QUESTION_CHANGED', at(1)],
  ] as const) {
    await phone.press(button);
    await says(answer, after);
    // The page has answered by now, so the button could be pressed again; still the event may have
    // been sent to the page just once.
    await phone.pressAgain();
    expect(phone.ran().filter((script) => script.includes(event))).toHaveLength(1);
  }
});

test('a sheet that was solved before is handed in: its page got new measures when the phone turned', async ({
  open,
}) => {
  const phone = await open({ as: 'par-1', child: 'st-101' });
  const solved = { controls: { submitSheetButton: true }, navigation };
  const says = await openSheet(phone, 'Angles and triangles', 'Kinds of triangles', 'Kinds of triangles: try it');
  await says('FULLY_LOADED', solved);
  // The second report changes nothing in the sheet, and must not take away the way to hand it in.
  await says('INITIALIZED', solved);
  await phone.press('Start Sheet');
  await phone.press('Summary');
  await phone.press('Submit Sheet');
  await says('SHEET_SUBMITTED', { attemptData: { questionsMap: {}, attemptedQuestions: 4, correctAnswers: 4 } });
  await phone.press('Scratch card');
  await phone.see('OCTO');
  // Each Continue leads to the next of these in this order, with the phone still on its side.
  for (const title of ['BLOCK COMPLETED!', 'GOAL MASTERED!', 'CHAPTER COMPLETED!']) {
    await phone.press('Continue');
    await phone.see(title);
  }
  expect(phone.screen).toEqual(LYING);
  await phone.press('Continue');
  await phone.see('More for Kinds of triangles: try it');
});

test('without a connection the way out of a sheet stays free', async ({ open, control }) => {
  const phone = await open({ as: 'par-1', child: 'st-101' });
  const timed = { is_timed: true, sheet_time: 600, player_config: { canAttempt: true } };
  // Has to be in place before the sheet is opened, because it changes the answer to that request.
  await control('answers', { method: 'PATCH', path: '/api/v2/students/*/nodes/*', merge: timed });
  const says = await openSheet(phone, 'Angles and triangles', 'Kinds of triangles', 'Kinds of triangles: try it');
  await says('FULLY_LOADED', { controls, navigation });
  await phone.press('Start Sheet');
  // Set only now, since starting the sheet needs the service. From here each PATCH is lost before
  // the service acts on it.
  await control('answers', { method: 'PATCH', path: '*', drop: 'before' });
  await says('QUESTION_SUBMITTED', { controls, navigation, attempt: { isCorrect: true } });
  const { box: message } = await phone.see('DISMISS');
  const { box: clock } = await phone.see('00 : 0');
  // The message must end left of the clock, so that neither covers the other.
  expect(message.x + message.width).toBeLessThan(clock.x);
  await phone.press('Home');
  await phone.see('Resume, Kinds of triangles: try it');
});

test('between the last answer and the result the app, the page and the line end: a sheet is handed in once, and whole', async ({
  open,
  control,
  requests,
}) => {
  const lastQuestion = { controls: { submitSheetButton: true }, navigation };
  const submit = { method: 'PATCH', path: '/api/v2/student-attempts/*/', action: 'submit' };
  // The answers of all submissions in the order they were sent, including those that failed or
  // were lost on the way.
  const sent = async () =>
    (await requests()).flatMap(({ body }) => (body?.action === 'submit' ? body.attempt_data.response_data.answer : []));
  // Counts the entries of all timelines in the service, which shows how often a submission took
  // effect, however often it was sent.
  const counted = async () =>
    Object.values(((await control('state')) as { timeline: Record<string, unknown[]> }).timeline).flat().length;
  const before = await counted();
  const start = async (way: string) => {
    // The second start opens the app with what the first left on the phone, so nobody signs in and
    // the sheet is resumed.
    const phone = await open(way === 'Start' ? { as: 'par-1', child: 'st-101' } : {});
    const says = await openSheet(
      phone,
      'Angles and triangles',
      'Kinds of triangles',
      'Kinds of triangles: try it',
      way,
    );
    await says('FULLY_LOADED', lastQuestion);
    await phone.press(`${way} Sheet`);
    await phone.press('Summary');
    await phone.press('Submit Sheet');
    // The word given here comes back in `sent()`, and so marks which answers a submission carried.
    const give = (answer: string) =>
      says('SHEET_SUBMITTED', {
        attemptData: { questionsMap: { answer }, attemptedQuestions: 4, correctAnswers: 4 },
      });
    return { phone, says, give };
  };
  // The app ends while the page owes its word.
  await start('Start');
  const { phone, says, give } = await start('Resume');
  // The page begins anew, and doesn't know that it was asked.
  await says('READY');
  await phone.see('Failed to submit sheet');
  await says('FULLY_LOADED', lastQuestion);
  await phone.press('Submit Sheet');

  // The child looks into another app while the service takes its time.
  const busy = { ...submit, status: 503, body: { message: 'Busy' } };
  // The service keeps its answer back until this rule is deleted, so its id is needed later.
  const { id } = (await control('answers', { ...busy, delay: 'hold' })) as { id: number };
  await give('first');
  // The request must be under way before the app goes into the background, or the page would end
  // at another moment.
  await expect.poll(sent).toEqual(['first']);
  phone.background();
  await phone.endPage();
  phone.foreground();
  await control(`answers/${id}`, undefined, 'DELETE');
  await phone.see('Busy');
  // The page is gone, so there is nothing to hand in until it has reported again.
  expect(phone.find('Submit Sheet').state).not.toBe('seen');
  await says('READY');
  await says('FULLY_LOADED', lastQuestion);
  await control('answers', { ...busy, times: 1 });
  await phone.press('Submit Sheet');
  // Nobody called `give` this time: the app sends again what the page gave before.
  await expect.poll(sent).toEqual(['first', 'first']);
  // The new page was only initialised, and not asked for the answers a second time.
  expect(phone.ran()).toEqual([expect.stringContaining("'INIT'")]);

  // Who changes an answer hands in the new one. The service has it, and the line breaks.
  await says('QUESTION_TOUCHED', lastQuestion);
  // The service takes this submission, but the app never hears of it. Trying again must therefore
  // not count twice.
  await control('answers', { ...submit, drop: 'after', times: 1 });
  await phone.press('Submit Sheet');
  await give('changed');
  await phone.see('DISMISS');
  await control('answers', { method: '*', path: '*', drop: 'before' });
  await phone.endPage();
  await phone.press('Submit Sheet');
  // The fourth submission is lost before it takes effect, yet it left without a page to ask.
  await expect.poll(async () => (await sent()).length).toBe(4);
  // The sheet doesn't wait for the page, which is fetched as soon as the line is back.
  await control('answers', undefined, 'DELETE');
  const fetched = async () => {
    // The app's own time has to go on for it to try the page again.
    await phone.pass(1000);
    return (await requests('/trel-learnosity-player/v1.0.1/index.html')).at(-1)?.status;
  };
  await expect.poll(fetched).toBe(200);
  await phone.press('Submit Sheet');
  await phone.see('Scratch card');
  // Two were refused as busy, one lost its answer, one never arrived, and the last got through.
  expect(await sent()).toEqual(['first', 'first', 'changed', 'changed', 'changed']);
  // Five submissions, but one new entry.
  expect(await counted()).toBe(before + 1);
});
