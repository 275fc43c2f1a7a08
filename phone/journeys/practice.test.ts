import { test } from '../test.ts';

test('a planet, its ten questions, and what they were worth', async ({ open }) => {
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
});
