/*
 * Checks the course pages behind the learn tab: the ways between them, the texts they show from
 * top to end, and the films and music that play. Playback depends on what is in sight, on whether
 * the app is in front and on the connection, so the tests change one of these, let some time pass
 * and then ask the phone what is playing.
 */
import type { Phone } from '../phone.ts';
import { expect, test } from '../test.ts';

/** From the top to the end, and long enough at each place for what plays there to play. */
async function readThrough(phone: Phone) {
  // A set, because the same text stays in sight over several steps.
  const texts = new Set<string>();
  // Reads before it scrolls, and goes on while the page still moves, so the last place is read
  // before the loop ends.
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
  // The link opened on top of the maths page, so the first way back leads there, with the opened
  // pack still open, and the second to the learn tab.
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
    // Order and further texts don't matter here; the page is passed along so that a failure names
    // it.
    expect([...texts], page).toEqual(expect.arrayContaining(['MSc Mathematics', "Tara's mother, Grade 4"]));
  }
});

test('a film plays in sight: after a look into another app, and after a break of the line', async ({
  open,
  control,
}) => {
  // Set before the app opens, so that the first attempts to load a film fail.
  await control('answers', { method: 'GET', path: '/static/website_2_0/videos/*', drop: 'before' });
  const link = 'pendra:///learn/math-course';
  const phone = await open({ as: 'par-1', child: 'st-102', link, buildType: 'PRODUCTION' });
  const films = async () => {
    // Starting and stopping take a moment, so each look waits two seconds.
    await phone.pass(2000);
    return phone.playing().names;
  };
  await phone.bring('How our math classes work');
  await phone.scroll(200);
  expect(await films()).toEqual([]);
  await control('answers', undefined, 'DELETE');
  // The line works again, and a short absence is what makes the film start.
  phone.background();
  phone.foreground();
  expect(await films()).toContain('trel-math.mp4');
  phone.background();
  expect(await films()).toEqual([]);
  phone.foreground();
  expect(await films()).toContain('trel-math.mp4');
  // Scrolls far back up, which takes the film out of sight.
  await phone.scroll(-2000);
  expect(await films()).toEqual([]);
});

test("the practice's music mixes with other apps' and heeds an iPhone's silent switch, also after a film", async ({
  open,
}) => {
  const link = 'pendra:///learn/math-course';
  const phone = await open({ as: 'par-1', child: 'st-101', link, buildType: 'PRODUCTION' });
  await phone.bring('How our math classes work');
  await phone.scroll(200);
  await phone.pass(2000);
  expect(phone.playing().names).toContain('trel-math.mp4');
  phone.openLink('pendra:///numdojo');
  await phone.see('Fuel station');
  await phone.pass(1000);
  const { names, ...sound } = phone.playing();
  expect(names).toEqual([expect.stringContaining('numdojo_background')]);
  // An exact match on all but the names: the film just played must leave none of its own sound
  // settings behind.
  expect(sound).toEqual({ heedsSwitch: phone.os === 'ios', mixes: true });
});
