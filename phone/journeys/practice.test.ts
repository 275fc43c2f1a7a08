import type { Phone } from '../phone.ts';
import { expect, test } from '../test.ts';

const times = ({ calls }: Phone, name: string) => calls.filter(({ call }) => call === name).length;

const ASHA = { as: 'par-1', child: 'st-101', link: 'pendra:///numdojo', buildType: 'PRODUCTION' } as const;

async function playAddition(phone: Phone) {
  await phone.press('Addition: Carry over');
  await phone.press('Play now');
  for (let question = 1; question <= 10; question++) {
    await phone.see(`${question}/10`);
    // Looks up the question by its plus sign and works it out: "27 + 5" splits into 27 and 5, and
    // the choice "32" is pressed. If no sum is in sight, 0 is looked for, and the press fails.
    const sum = phone.read().find((text) => text.includes(' + ')) ?? '';
    const [a = 0, b = 0] = sum.split('+').map(Number);
    await phone.press(String(a + b));
  }
}

test('a planet, its ten questions, and the stone that they brought is shown around', async ({ open }) => {
  const phone = await open(ASHA);
  await playAddition(phone);
  await phone.see('New Viveduva Found!');
  await phone.press('Share');
  await phone.see('Preparing...');
  await phone.gone('Preparing...');
  expect(times(phone, 'RNShare.open')).toBe(1);
  await phone.see('New Viveduva Found!');
  // What follows is about the back key, which an iPhone doesn't have.
  if (phone.os === 'ios') return;

  // The back key just before the sheet goes by itself, and while it is going
  for (const moment of [850, 1150]) {
    // The count before each round is kept because pictures add up over the rounds. One more shows
    // that sharing had begun, while `RNShare.open` stays at 1, so the back key did stop the sheet.
    const pictures = times(phone, 'RNViewShot.captureRef');
    await phone.press('Share');
    await phone.see('Preparing...');
    await phone.pass(moment);
    expect(times(phone, 'RNViewShot.captureRef')).toBe(pictures + 1);
    await phone.back({ atOnce: true });
    await phone.pass(1000);
    expect(times(phone, 'RNShare.open')).toBe(1);
    await phone.see('New Viveduva Found!');
  }
});

/** What the service does with the answers, and what is seen of the game when the app is killed. */
const ENDS = {
  'while the last solution stands': [{ delay: 'hold' }, '10/10'],
  'while the answers hang': [{ delay: 'hold', status: 500 }, 'Your answers fly to the station…'],
  'after the line was cut': [{ drop: 'before' }, 'Your answers are still here.'],
  'when answers without a receipt have been found': [{ drop: 'after' }, 'Score'],
} as const;

// Makes one test for each entry, with the moment of the kill in its title.
for (const [when, [answer, seen]] of Object.entries(ENDS))
  test(`an app that is killed ${when} loses none of the last planet, and brings it once`, async ({ open, control }) => {
    const done = { submitted_on_ts: 1, score_human: 80 };
    // Two tasks are done beforehand, so the planet that is played is the last of the session.
    await control('state', { practice: { 'st-101': { session: { tasks: { 1: done, 2: done } } } } }, 'PATCH');
    const coins = async () => {
      const { rewards } = (await control('state')) as { rewards: Record<string, { coins: { silver: number } }> };
      return rewards['st-101']?.coins.silver ?? 0;
    };
    const before = await coins();
    // The entry of `ENDS` is laid over the submit request. The id that comes back lets the test
    // remove just this answer later.
    const { id } = (await control('answers', {
      ...{ method: 'PATCH', path: '/api/v1.3/student-tasks/task-1/', action: 'submit' },
      ...answer,
    })) as { id: number };
    const first = await open(ASHA);
    await playAddition(first);
    await first.see(seen);
    // The service works again before the second start, so whatever the app kept can now be
    // delivered.
    await control(`answers/${id}`, undefined, 'DELETE');
    // Opened without options, the app goes on from what the first run stored.
    const phone = await open();
    await phone.see('3 days streak!');
    await phone.see('Completed');
    // 20 silver coins are the pay of one planet. The same sum is due when the service had already
    // taken the answers before the kill, so sending them again must not pay twice.
    expect((await coins()) - before).toBe(20);
  });

test('from the fuel station to the summary', async ({ open, control }) => {
  const task = { pack_name: 'Addition', submitted_on_ts: 1, star_rating: 3, score_human: 90, rewards: { coins: 17 } };
  const data = { id: 'ses-12', tasks: [1, 2, 3].map((n) => ({ ...task, id: `task-${n}` })) };
  const body = [{ card_type: 'PS_SESSION', data }];
  await control('answers', { method: 'GET', path: '/api/v1.3/students/st-101/feed/', body });
  const phone = await open({ as: 'par-1', child: 'st-101', link: 'pendra:///numdojo', buildType: 'PRODUCTION' });
  // Three scores of 90 still show as 90, while the coins are added up: 3 × 17 is 51.
  for (const total of ['90', '51']) await phone.see(total);
  await phone.press('View summary');
  await phone.see('Num Dojo summary');
});

test('a grey picture has one layer, also when it is shown again', async ({ open }) => {
  const link = 'pendra:///numdojo';
  const phone = await open({ as: 'par-1', child: 'st-101', link, buildType: 'PRODUCTION' });
  const pictures = async () => {
    await phone.see('Fuel station');
    await phone.pass(1000);
    // Counts the images in the view tree after a second in which they can settle. A layer added at
    // the second showing would make the two counts differ.
    return phone.tree().match(/Image/g)?.length;
  };
  const first = await pictures();
  await phone.back();
  await phone.gone('Fuel station');
  phone.openLink(link);
  expect(await pictures()).toBe(first);
});
