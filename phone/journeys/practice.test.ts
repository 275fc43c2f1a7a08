import type { Phone } from '../phone.ts';
import { expect, test } from '../test.ts';

const times = ({ calls }: Phone, name: string) => calls.filter(({ call }) => call === name).length;

test('a planet, its ten questions, and the stone that they brought is shown around', async ({ open }) => {
  const phone = await open({ as: 'par-1', child: 'st-101', link: 'pendra:///numdojo', buildType: 'PRODUCTION' });
  await phone.press('Addition: Carry over');
  await phone.press('Play now');
  for (let question = 1; question <= 10; question++) {
    await phone.see(`${question}/10`);
    const sum = phone.read().find((text) => text.includes(' + ')) ?? '';
    const [a = 0, b = 0] = sum.split('+').map(Number);
    await phone.press(String(a + b));
  }
  await phone.see('New Viveduva Found!');
  await phone.press('Share');
  await phone.see('Preparing...');
  await phone.gone('Preparing...');
  expect(times(phone, 'RNShare.open')).toBe(1);
  await phone.see('New Viveduva Found!');
  if (phone.os === 'ios') return;

  // The back key just before the sheet goes by itself, and while it is going
  for (const moment of [850, 1150]) {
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

test('from the fuel station to the summary', async ({ open, control }) => {
  const task = { pack_name: 'Addition', submitted_on_ts: 1, star_rating: 3, score_human: 90, rewards: { coins: 17 } };
  const data = { id: 'ses-12', tasks: [1, 2, 3].map((n) => ({ ...task, id: `task-${n}` })) };
  const body = [{ card_type: 'PS_SESSION', data }];
  await control('answers', { method: 'GET', path: '/api/v1.3/students/st-101/feed/', body });
  const phone = await open({ as: 'par-1', child: 'st-101', link: 'pendra:///numdojo', buildType: 'PRODUCTION' });
  await phone.see('51');
  await phone.press('View summary');
  await phone.see('Num Dojo summary');
});

test('a grey picture has one layer, also when it is shown again', async ({ open }) => {
  const link = 'pendra:///numdojo';
  const phone = await open({ as: 'par-1', child: 'st-101', link, buildType: 'PRODUCTION' });
  const pictures = async () => {
    await phone.see('Fuel station');
    await phone.pass(1000);
    return phone.tree().match(/Image/g)?.length;
  };
  const first = await pictures();
  await phone.back();
  await phone.gone('Fuel station');
  phone.openLink(link);
  expect(await pictures()).toBe(first);
});
