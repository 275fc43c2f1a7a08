import { test } from '../test.ts';

const ASHA = { as: 'par-1', child: 'st-101' };

test('a times table is played to its summary', async ({ open }) => {
  const phone = await open(ASHA);
  await phone.bring('Practice your tables');
  await phone.press('Practice your tables');
  await phone.press('Table of 1, level 4');
  await phone.press('Start');
  for (let factor = 1; factor <= 10; factor++) {
    await phone.see(`1 × ${factor}`);
    for (const key of [...String(factor), 'OK']) await phone.press(key);
  }
  await phone.see('Table of 1: 10 of 10 right');
  await phone.press('Play again');
  await phone.press('Start');
  if (phone.os === 'android') await phone.back();
  else {
    await phone.press('Leave the game');
    await phone.press('Leave');
  }
  await phone.see('Practice your tables');
});

test('a reminder is set, and offered no more', async ({ open, control }) => {
  const done = { submitted_on_ts: 1, score_human: 80 };
  const tasks = [0, 1, 2].map((n) => ({ id: `task-${n}`, ...done }));
  await control('state', { practice: { 'st-101': { session: { tasks } } } }, 'PATCH');
  const phone = await open(ASHA);
  await phone.see('SCORE: 80');
  await phone.bring('Set Reminder');
  await phone.press('Set Reminder');
  await phone.see('tomorrow');
  await phone.press('Set Reminder');
  await phone.press('Close');
  await phone.see('Practice your tables');
  await phone.gone('Set Reminder');
});

test('a child without a birthday is greeted by the whole sun', async ({ open }) => {
  const phone = await open({ as: 'par-3', child: 'st-301' });
  await phone.press('Play');
  await phone.see('🌞');
  await phone.see('How many times have you\ngone around the Sun?');
});
