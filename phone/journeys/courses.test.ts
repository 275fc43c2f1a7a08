import type { Phone } from '../phone.ts';
import { expect, test } from '../test.ts';

/** From the top to the end, and long enough at each place for what plays there to play. */
async function readThrough(phone: Phone) {
  const texts = new Set<string>();
  do {
    await phone.pass(1000);
    for (const text of phone.read()) texts.add(text);
  } while (await phone.scroll(400));
  return texts;
}

test('the learn tab leads to the maths page, a link to the coding page, and both back', async ({ open }) => {
  const phone = await open({ as: 'par-1', child: 'st-102', buildType: 'PRODUCTION' });
  await phone.see('Master Math with Tovalen’s live classes');
  await phone.press('Math');
  await phone.see('Give Ben an early math headstart');
  await phone.bring('3-classes/week');
  await phone.press('3-classes/week');
  await phone.see('School year plus');
  phone.openLink('pendra:///learn/coding-course');
  await phone.see('Give Ben an early\ncoding headstart');
  await phone.bring('First blocks');
  await phone.back();
  await phone.see('School year plus');
  await phone.back();
  await phone.see('Math');
  await phone.bring('FAQs');
});

test('all three pages play what they have to play, and their cards show every line', async ({ open }) => {
  const phone = await open({ as: 'par-1', child: 'st-102', buildType: 'PRODUCTION' });
  await phone.see('Master Math with Tovalen’s live classes');
  for (const page of ['home', 'math-course', 'coding-course']) {
    if (page !== 'home') phone.openLink(`pendra:///learn/${page}`);
    const texts = await readThrough(phone);
    expect([...texts], page).toEqual(expect.arrayContaining(['MSc Mathematics', "Tara's mother, Grade 4"]));
  }
});
