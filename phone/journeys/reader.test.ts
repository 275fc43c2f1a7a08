import { LINKED_ROUTES } from '../../e2e/linkedRoutes.ts';
import type { Phone } from '../phone.ts';
import { expect, test } from '../test.ts';

const MAYA = { as: 'par-1', child: 'st-101' };

/** What a page can't do without. */
const NEEDS: Record<string, string | undefined> = {
  'ptm-report': '?ptmId=488',
  'student-profile': '?studentId=st-102',
  chat: '?teacherId=t-7',
};

/** Waits until what has just opened lets touches through. */
const stopsOf = async (phone: Phone) => {
  await phone.pass(1500);
  return phone.stops();
};
const wordsOf = async (phone: Phone) => (await stopsOf(phone)).map(({ words }) => words);

/** Android's reader watches the views by itself. */
const announced = ({ calls }: Phone) =>
  calls.filter(({ call }) => call === 'AccessibilityManager.announceForAccessibility').map(({ args }) => args[0]);

test('a screen reader finds nothing under a game, and nothing under the sheet before it', async ({ open }) => {
  const phone = await open({ ...MAYA, link: 'pendra:///numdojo', buildType: 'PRODUCTION' });
  await phone.press('Addition: Carry over');
  await phone.see('Play now');
  const sheet = await wordsOf(phone);
  expect(sheet).toContain('Close');
  expect(sheet).not.toContain('About the practice');
  await phone.press('Play now');
  await phone.see('1/10');
  const game = await wordsOf(phone);
  expect(game).toContain('Leave the game');
  expect(game).not.toContain('Close');

  const sum = phone.read().find((text) => text.includes(' + ')) ?? '';
  const [a = 0, b = 0] = sum.split('+').map(Number);
  const wrong = game.find((text) => Number(text) > 0 && Number(text) !== a + b) ?? '';
  await phone.press(wrong);
  await phone.see(`It is ${a + b}.`);
  expect(announced(phone)).toEqual(phone.os === 'ios' ? [`It is ${a + b}.`] : []);
});

test('a screen reader finds nothing under the veil of a new timeline, and nothing under a photo', async ({ open }) => {
  const phone = await open(MAYA);
  await phone.press('Progress');
  await phone.see('Activate Now');
  expect((await stopsOf(phone)).filter(({ isCovered }) => isCovered)).toEqual([]);
  const chat = await open({ as: 'par-4', child: 'st-401' });
  await chat.press('Chat with teacher');
  await chat.press("(Ida Berg and Max Berg 's math teacher)");
  const heard = await wordsOf(chat);
  expect(heard).toContain('Quoted message: Ida loved the first class 🎉');
  expect(heard).toContain('Teacher: Photo, And this is how to check it.');
  await chat.press('Photo');
  await chat.see('Photo 1 of 1');
  expect(await wordsOf(chat)).toEqual(['Photo 1 of 1', 'Close', 'HW']);
});

test('a wrong code is told', async ({ open }) => {
  const phone = await open();
  await phone.press('Lets go!');
  await phone.write('Mobile number', '7400123456');
  await phone.press('Continue with mobile number');
  await phone.see('We texted you a code');
  await phone.type('9999');
  await phone.see('Invalid OTP');
  expect(announced(phone)).toEqual(phone.os === 'ios' ? ['Invalid OTP'] : []);
});

test('the days of the streak are told one by one, and other weeks drawn for who looks for them', async ({ open }) => {
  const phone = await open(MAYA);
  await phone.see('2 days streak!');
  const heard = await wordsOf(phone);
  expect(heard).toContain('Monday, 11 January, 40 coins');
  expect(heard).toContain('Tuesday, 12 January, today, 0 of 3 workouts done, 0 coins');
  const views = () => phone.tree().split('\n').length;
  const atFirst = views();
  await phone.drag('40', 200, 0);
  await phone.see('Wednesday, 6 January');
  expect(views()).toBeGreaterThan(atFirst);
});

test('wherever a screen reader stops, it has something to say', async ({ open }) => {
  const phone = await open({ ...MAYA, buildType: 'PRODUCTION' });
  await phone.see('Learn');
  const faults: string[] = [];
  for (const { PATH } of LINKED_ROUTES) {
    phone.openLink(`pendra:///${PATH}${NEEDS[PATH ?? ''] ?? ''}`);
    const stops = await stopsOf(phone);
    for (const { words, isCovered, kind } of stops)
      if (!words || isCovered) faults.push(`${PATH}: ${words || kind} ${isCovered ? 'is covered' : 'says nothing'}`);
    // No link takes a child out of its practice.
    if (PATH === 'numdojo') await phone.back();
    if (PATH === 'tables') await phone.press('Leave the game');
  }
  expect(faults).toEqual([]);
});
