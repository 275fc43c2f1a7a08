/*
 * Plays times tables from the feed, and checks what the service is sent and what it pays.
 * `playTableOfOne` gives ten right answers, and the tests around it lose requests on the way, send
 * the app to the background or overlap the fingers on the keys. `control` sets how the service
 * answers and reads its state, so coins are counted there and not on the screen. The last two
 * tests leave the tables for the reminder and for the greeting of the practice.
 */
import type { Phone } from '../phone.ts';
import { expect, test } from '../test.ts';

const ASHA = { as: 'par-1', child: 'st-101' };

async function playTableOfOne(phone: Phone) {
  await phone.bring('Practice your tables');
  await phone.press('Practice your tables');
  await phone.press('Table of 1, level 4');
  await phone.press('Start');
  // One times a factor is the factor, so its own digits are the answer: for 10 the keys are 1, 0
  // and OK. Waiting for each question first keeps the keys from reaching the one before.
  for (let factor = 1; factor <= 10; factor++) {
    await phone.see(`1 × ${factor}`);
    for (const key of [...String(factor), 'OK']) await phone.press(key);
  }
}

test('a times table is played to its summary', async ({ open }) => {
  const phone = await open(ASHA);
  await playTableOfOne(phone);
  await phone.see('Table of 1: 10 of 10 right');
  await phone.press('Play again');
  await phone.press('Start');
  // Android leaves by its back key, the iPhone by a button that asks for confirmation.
  if (phone.os === 'android') await phone.back();
  else {
    await phone.press('Leave the game');
    await phone.press('Leave');
  }
  await phone.see('Practice your tables');
});

const GAMES = '/api/v1.3/students/st-101/games/';
type Control = (path: string, body?: object, method?: string) => Promise<unknown>;

async function coins(control: Control) {
  const { practice } = (await control('state')) as { practice: Record<string, { table_coins: number }> };
  return practice['st-101']?.table_coins;
}

test('the keys of a game take each finger as it comes down', async ({ open }) => {
  const phone = await open({ ...ASHA, size: { width: 320, height: 568 } });
  await phone.bring('Practice your tables');
  await phone.press('Practice your tables');
  await phone.press('Table of 12, level 1');
  await phone.press('Start');
  await phone.see('12 × 1');
  await phone.pass(500);
  // A finger that scrolls them would type.
  expect(await phone.scroll(20)).toBe(false);
  const typed = (text: string) => phone.see(`Your answer: ${text}`);

  const first = await phone.hold('1');
  // The second finger comes down while the first still rests, and it is let go with an offset of
  // -130. Both digits have to count, in the order in which they were touched.
  await phone.pass(60);
  const second = await phone.hold('2');
  await phone.pass(30);
  await first();
  await second(-130);
  await phone.pass(100);
  await typed('12');
  // Two keys held in one call add both digits, so 12 becomes 1245, and two presses of Delete bring
  // it back to 12, the right answer to 12 × 1.
  const both = await phone.hold('4', '5');
  await both();
  await typed('1245');
  for (const key of ['Delete', 'Delete']) await phone.pressByReader(key);
  await typed('12');

  // One finger rests on the question while another one presses OK. The next question has to appear
  // before `key()` lifts that finger, which shows that the key acts on the touch and not on the
  // release.
  const resting = await phone.hold('12 × 1');
  const key = await phone.hold('OK');
  await phone.see('12 × 2');
  await key();
  for (const digit of '24') await phone.press(digit);
  await typed('24');
  // Lifting the resting finger must neither type nor delete anything.
  await resting();
  await typed('24');
});

test('the time that an answer took leaves out how long the app was away', async ({ open, requests }) => {
  const phone = await open(ASHA);
  await phone.bring('Practice your tables');
  await phone.press('Practice your tables');
  await phone.press('Table of 1, level 4');
  await phone.press('Start');
  for (const factor of '12') {
    await phone.see(`1 × ${factor}`);
    for (const key of [factor, 'OK']) await phone.press(key);
    // Five seconds away follow each answer, so the next question is already waiting while the app
    // is out of sight.
    phone.background();
    await phone.pass(5000);
    phone.foreground();
  }
  await phone.see('1 × 3');
  // The third question gets no answer. The 80 seconds let the game run out, and its summary counts
  // two answers.
  await phone.pass(80_000);
  await phone.see('Table of 1: 2 of 2 right');
  const [game] = await requests(GAMES);
  // With precision 0 `closeTo` accepts less than 0.5 either way, so about 0.2 to 1.2 seconds. An
  // answer that included the five seconds away would fail.
  const quick = { seconds: expect.closeTo(0.7, 0) };
  expect(game?.body).toMatchObject({ attempt_data: { answers: [quick, quick] } });
});

test('a times table whose answer got lost counts once, and "Try again" brings its summary', async ({
  open,
  control,
}) => {
  const phone = await open(ASHA);
  // The service counts the game but its reply is lost, so "Try again" sends a game that is already
  // known. Five coins are the pay of one game, and ten would mean that it counted twice.
  await control('answers', { method: 'POST', path: GAMES, drop: 'after', times: 1 });
  await playTableOfOne(phone);
  await phone.press('Try again');
  await phone.see('Table of 1: 10 of 10 right');
  expect(await coins(control)).toBe(5);
});

test('two games of one table pay twice, though the feed missed the first and the second got lost at first', async ({
  open,
  control,
}) => {
  const phone = await open(ASHA);
  await phone.see('Play now');
  // Without `times` this holds until the answers are deleted, so the feed cannot learn of the
  // first game while the second one is played.
  await control('answers', { method: 'GET', path: '/api/v1.3/students/st-101/feed/', drop: 'before' });
  await playTableOfOne(phone);
  await phone.see('Table of 1: 10 of 10 right');
  await phone.press('Leave the game');
  // Here the request is lost before the service counts it, so only the retry can pay for this
  // game.
  await control('answers', { method: 'POST', path: GAMES, drop: 'before', times: 1 });
  await playTableOfOne(phone);
  await phone.see('Try again');
  // Removes the set answers, so that the retry reaches the service.
  await control('answers', undefined, 'DELETE');
  await phone.press('Try again');
  await phone.see('Table of 1: 10 of 10 right');
  expect(await coins(control)).toBe(10);
});

test('a reminder is set, and offered no more', async ({ open, control }) => {
  const done = { submitted_on_ts: 1, score_human: 80 };
  const tasks = [0, 1, 2].map((n) => ({ id: `task-${n}`, ...done }));
  await control('state', { practice: { 'st-101': { session: { tasks } } } }, 'PATCH');
  const phone = await open(ASHA);
  await phone.see('SCORE: 80');
  await phone.bring('Set Reminder');
  // The first press is on the feed, the second in what it opens, where the time offered is
  // tomorrow.
  await phone.press('Set Reminder');
  await phone.see('tomorrow');
  await phone.press('Set Reminder');
  await phone.press('Close');
  await phone.see('Practice your tables');
  await phone.gone('Set Reminder');
});

test('a child without a birthday is greeted by the whole sun, also where a link to the practice leads', async ({
  open,
}) => {
  const phone = await open({ as: 'par-3', child: 'st-301', link: 'pendra:///numdojo', buildType: 'PRODUCTION' });
  await phone.see('🌞');
  await phone.press('Learn');
  await phone.press('Play');
  await phone.see('🌞');
  await phone.see('How many times have you\ngone around the Sun?');
});
