/*
 * Listens to the app as a screen reader does: `stops` lists what it can land on, and `said` holds
 * what the app announced by itself. The first tests check single screens, above all that nothing
 * hidden under a game, sheet, veil or photo can be reached. The last ones walk through `ALL_VIEWS`
 * as three visitors in turn, scroll each view, and gather the faults that `faultsOf` finds in its
 * stops. They end with one list of faults by view, so a single run shows them all.
 */
import type { Stop } from '../host/reader.ts';
import type { Phone } from '../phone.ts';
import { expect, test } from '../test.ts';
import { ALL_VIEWS, IN_TWO_DAYS, type ViewName } from './allViews.ts';

const MAYA = { as: 'par-1', child: 'st-101' };

/** Waits until what has just opened lets touches through. */
const stopsOf = async (phone: Phone) => {
  await phone.pass(1500);
  return phone.stops();
};
const wordsOf = async (phone: Phone) => (await stopsOf(phone)).map(({ words }) => words);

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
  // Picks a wrong choice from what can be heard. Words such as "1/10" or "Close" turn into NaN and
  // fail the comparison with 0, so only the numbers to choose from are left.
  const wrong = game.find((text) => Number(text) > 0 && Number(text) !== a + b) ?? '';
  await phone.press(wrong);
  await phone.see(`It is ${a + b}.`);
  // Comparing the whole list also proves that the answer is announced once and that nothing else
  // is.
  expect(phone.said).toEqual([`It is ${a + b}.`]);
});

test('a screen reader finds nothing under the veil of a new timeline, and nothing under a photo', async ({ open }) => {
  const phone = await open(MAYA);
  await phone.press('Progress');
  await phone.see('Activate Now');
  expect((await stopsOf(phone)).filter(({ isCovered }) => isCovered)).toEqual([]);
  const chat = await open({ as: 'par-4', child: '40001' });
  await chat.press('Chat with teacher');
  await chat.press("(Ida Berg and Max Berg 's math teacher)");
  const heard = await wordsOf(chat);
  expect(heard).toContain('Quoted message: Ida loved the first class 🎉');
  expect(heard).toContain('Teacher: Photo, And this is how to check it.');
  await chat.press('Photo');
  await chat.see('Photo 1 of 1');
  // The full list, in order, leaves no room for a stop of the chat that lies behind the photo.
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
  expect(phone.said).toEqual(['Invalid OTP']);
});

test('who leaves the rating for later hears the thanks', async ({ open }) => {
  const phone = await open(MAYA);
  await phone.see('Play now');
  // The sheet has no button on the feed that the test could rely on, so it is shown by its way in
  // `ALL_VIEWS`.
  await phone.show(...(ALL_VIEWS.find(({ name }) => name === 'RATE_APP_BSHEET')?.way ?? []));
  await phone.press('I’ll do it later');
  await phone.see('Thanks for your feedback!');
  expect(phone.said).toEqual(['Thanks for your feedback!']);
});

test('who waits for a code to be checked hears of it', async ({ open, control }) => {
  await control('state', { parents: { 'par-1': { is_phone_verified: false } } }, 'PATCH');
  const phone = await open({ ...MAYA, link: 'pendra:///phone-verification', buildType: 'PRODUCTION' });
  await phone.press('Verify');
  await phone.see('+44 7400123456, change');
  // The reply is held back, so the words about the check stay long enough to be heard.
  await control('answers', { method: 'POST', path: '/api/v1.3/login/', delay: 'hold' });
  await phone.type('1234');
  await phone.see('Checking the code');
  expect(await wordsOf(phone)).toContain('Checking the code');
});

test('the days of the streak are told one by one, and other weeks drawn for who looks for them', async ({ open }) => {
  const phone = await open(MAYA);
  await phone.see('2 days streak!');
  const heard = await wordsOf(phone);
  expect(heard).toContain('Monday, 11 January, 40 coins');
  expect(heard).toContain('Tuesday, 12 January, today, 0 of 3 workouts done, 0 coins');
  // Each line of the tree is taken as one view. There are more after the swipe, so the other weeks
  // were not all drawn at the start.
  const views = () => phone.tree().split('\n').length;
  const atFirst = views();
  await phone.drag('40', 200, 0);
  await phone.see('Wednesday, 6 January');
  expect(views()).toBeGreaterThan(atFirst);
});

/** Some lists never end. */
const ENOUGH = 6;

/** What is wrong with these stops for somebody who only hears them. */
const faultsOf = (stops: Stop[]) =>
  stops.flatMap(({ words, kind, isCovered, isPart }, i) => {
    const before = stops[i - 1];
    // Equal words in a row are a fault only if one of the two is a button: a label "Play" beside a
    // button "Play" is told twice, but two plain texts "0" may follow each other. For the first
    // stop `before` is undefined, and the comparison of words fails before `before.kind` is read.
    const isTwice = words === before?.words && [kind, before.kind].includes('button');
    // Each entry is either false or the text of a fault. Words need at least one letter or digit
    // of any script, so a lone emoji says nothing.
    const faults = [
      !/[\p{L}\p{N}]/u.test(words) && 'says nothing',
      isCovered && 'is covered',
      isPart && 'is told apart from its button',
      isTwice && 'is told twice',
    ];
    // A stop without words is named by its kind, as there is nothing else to find it by.
    return faults.filter(Boolean).map((fault) => `"${words || kind}" ${fault}`);
  });

/** What a page tells by colours and drawings, and has to say as well. */
const SAID: { [Name in ViewName]?: string } = {
  LEARN_SCREEN: 'Numbers to a million, FINISHED, 2 of 2 goals done, test 1: 95%',
  RESCHEDULE_CLASS_SCREEN: 'Monday, 25 January 2027, math, coding',
  ELECTIVE_SCREEN: '2300+ students',
};

/** Who is at the phone, and what shows that it is ready. Nobody comes first: what was stored stays. */
const VISITORS = [
  { signedIn: false, active: false, start: {}, ready: 'Lets go!' },
  { signedIn: true, active: false, start: { as: 'par-1' }, ready: 'Select a Child' },
  { signedIn: true, active: true, start: MAYA, ready: 'Learn' },
];

for (const kind of ['tab', 'screen', 'sheet', 'card'])
  test(`wherever a screen reader stops on a ${kind}, it has something to say`, async ({ open, control }) => {
    // One free class is booked, and another can be.
    const booked = { last_demoed_on: IN_TWO_DAYS, device_availability: true, can_schedule: true, enrolled: false };
    const state = {
      parents: { 'par-1': { is_phone_verified: false } },
      students: { 'st-101': { products: { 0: booked } } },
      timeline_visited: { 'enr-101': true },
    };
    await control('state', state, 'PATCH');
    await control('demo-teacher', { child: 'st-101' });
    const faults: Record<string, string[]> = {};
    // Holds the views that nobody has visited yet. The kind is compared by its ending, so a longer
    // kind that ends in "sheet" belongs to the sheets.
    const left = new Set(ALL_VIEWS.filter(({ route }) => route.kind.endsWith(kind)));
    for (const { start, ready, ...visitor } of VISITORS) {
      let phone: Phone | undefined;
      for (const view of left) {
        // A view that doesn't exist for this visitor stays in `left` for the next one. The first
        // visitor who can see it takes it out, so no view is heard twice. Deleting from a Set
        // during its own loop is allowed.
        if (!view.route.exists({ ...visitor, children: 2, developer: true })) continue;
        left.delete(view);
        // The running app is used again as long as it can show the next view. Otherwise, and for
        // the first view of each visitor, it is opened afresh.
        if (!phone || !(await phone.show(...view.way))) {
          phone = await open(start);
          await phone.see(ready);
          await phone.show(...view.way);
        }
        await phone.see(view.text);
        await phone.gone('Loading');
        await phone.pass(500);
        // What is still on its way lies under a shield.
        if (faultsOf(phone.stops()).length > 0) await phone.pass(1500);
        const heard: Stop[][] = [];
        // Hears the view at least once, then scrolls by 500 and hears it again until nothing moves
        // or six hearings are reached, which takes five scrolls at most.
        do heard.push(phone.stops());
        while (heard.length < ENOUGH && (await phone.scroll(500)));
        // Faults are looked for in each hearing by itself. A stop that is in sight before and
        // after a scroll is therefore not taken for one that is told twice.
        const found = heard.flatMap(faultsOf);
        const said = SAID[view.name];
        if (said && !heard.flat().some(({ words }) => words === said)) found.push(`"${said}" isn't told`);
        if (found.length > 0) faults[view.name] = found;
      }
    }
    // A view left over was out of reach for all three visitors, and would otherwise pass without
    // having been heard.
    expect(left.size).toBe(0);
    expect(faults).toEqual({});
  });
