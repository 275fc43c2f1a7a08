/*
 * Plays a parent in the browser who signs up a first child, adds more and switches between them,
 * and compares what shows with what the service received. `open` starts the app as a given parent,
 * `skipSplash` leads to the first screen, and labels and roles then find the controls. `control`
 * prepares answers or changes the service's records, so it has to run before the step that is
 * meant to meet them; `requests` and `activeChild` read the outcome afterwards. A `page.goto('/')`
 * stands for a restart: what shows next can't come from the old page's memory.
 */
import type { Locator } from '@playwright/test';
import { activeChild, argsOf, expectMessage, messages, screensSeen, skipSplash, tapTwice, toAccount } from './calls.ts';
import { expect, NOON, test } from './test.ts';

const SIGNUP = '/api/v1.3/signup/';
const STUDENTS = '/api/v1.3/students/';

async function bottomOf(it: Locator) {
  const box = await it.boundingBox();
  // An element that isn't visible has no box. NaN fails every comparison, so a poll on this value
  // goes on until there is a box instead of passing early.
  return box ? box.y + box.height : Number.NaN;
}

test('the first child: a grade that is 0, one request at a time, a home that is still there after a restart', async ({
  open,
  page,
  control,
  requests,
}) => {
  await open({ as: 'par-2' });
  await skipSplash(page);
  const goOn = page.getByRole('button', { name: 'Continue' });
  await expect(page.getByText('Help us build the best')).toBeVisible();
  // The spaces around the name must be gone from the request: `family` below expects plain 'Anya'.
  await page.getByLabel('Child’s name*').fill('  Anya ');
  await expect(goOn).toBeDisabled();
  await page.getByRole('button', { name: 'Child’s grade*' }).click();
  await page.getByRole('radio', { name: 'Grade K', exact: true }).click();
  // Once chosen, the grade names the button. Opening it again shows that K, sent as '0', counts as
  // a choice and not as an empty field.
  await page.getByRole('button', { name: 'Grade K' }).click();
  await expect(page.getByRole('radio', { checked: true })).toHaveText('K');
  await page.evaluate(() => window.device?.back());

  // Both answers serve one request each, so the first sign-up is refused and the second reaches
  // the service itself.
  const refusal = { method: 'POST', path: SIGNUP, status: 400, body: { message: 'Not today' }, times: 1 };
  await control('answers', refusal);
  // The service knows no family yet.
  await control('answers', { method: 'GET', path: STUDENTS, status: 404, times: 1 });
  // Four presses in two pairs must give two requests: the second press of a pair falls while the
  // first request is under way.
  await goOn.dblclick();
  await expect(page.getByText('Not today')).toBeVisible();
  await goOn.dblclick();
  await expect(page.getByRole('button', { name: /Anya/ })).toBeVisible();
  const family = { parent: { country_code: '91', phone: '9876543210' }, students: [{ name: 'Anya', grade: '0' }] };
  // The equal bodies also show that the refusal cost the parent neither the name nor the grade.
  expect((await requests(SIGNUP)).map(({ body }) => body)).toEqual([family, family]);

  await page.goto('/');
  await skipSplash(page);
  await expect(page.getByRole('button', { name: /Anya/ })).toBeVisible();
});

test('a real installation is named when its parent signs up', async ({ open, page, requests }) => {
  await open({ as: 'par-2', build: 'production', os: 'ios' });
  await skipSplash(page);
  await page.getByLabel('Child’s name*').fill('Anya');
  await page.getByRole('button', { name: 'Child’s grade*' }).click();
  await page.getByRole('radio', { name: 'Grade 12' }).click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await expect(page.getByRole('button', { name: /Anya/ })).toBeVisible();
  const installation = { appsflyer_id: 'browser', mob_device_platform: 'IOS' };
  // The one-element array also demands that there was exactly one sign-up; its other fields are
  // left open.
  expect((await requests(SIGNUP)).map(({ body }) => body)).toEqual([expect.objectContaining(installation)]);
  // The details are the third argument of a note, hence the two skipped places. One note with this
  // uid is enough, whatever else was noted.
  const told = (await argsOf<[string, string, object]>(page, 'crashReports.note')).map(([, , details]) => details);
  expect(told).toContainEqual(expect.objectContaining({ uid: 'browser' }));
});

test('several children: choose, switch, refuse a name that exists, add up to the limit', async ({
  open,
  page,
  requests,
}) => {
  await open({ as: 'par-1' });
  await skipSplash(page);
  await page.getByRole('button', { name: /Ben Rao \/ Grade 2/ }).click();
  await page.getByRole('button', { name: 'Ben, change child' }).click();
  await page.getByRole('radio', { name: 'Asha Grade 5' }).click();
  await page.getByRole('button', { name: 'Asha, change child' }).click();
  await page.getByRole('button', { name: 'Add New' }).click();
  const name = page.getByLabel('Child’s name*');
  // Differs from 'Ben Rao' only in case and a trailing space, so the comparison of names has to
  // ignore both.
  await name.fill('ben RAO ');
  await page.getByRole('button', { name: 'Child’s grade*' }).click();
  await page.getByRole('radio', { name: 'Grade 3' }).click();
  await page.getByRole('button', { name: 'Continue' }).click();
  await expectMessage(page, 'already added!');

  // Only the name is filled in again. The grade picked before the refusal must survive, as the '3'
  // in the body below shows.
  await name.fill('Cara');
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByRole('button', { name: 'Cara, change child' }).click();
  // Seeing Asha's row first proves that the list is open; otherwise the missing 'Add New' would
  // prove nothing. With Cara there are three children, which is the limit.
  await expect(page.getByRole('radio', { name: 'Asha Grade 5' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Add New' })).toHaveCount(0);
  // The same path also serves reading the list, so only POST counts. The single body shows that
  // the refused name was not sent as a new child.
  const added = (await requests(STUDENTS)).filter(({ method }) => method === 'POST');
  expect(added.map(({ body }) => body)).toEqual([{ name: 'Cara', grade: '3', parent_id: 'par-1' }]);

  await page.goto('/');
  await skipSplash(page);
  await page.getByRole('button', { name: 'Cara, change child' }).click();
  // An array demands exactly these rows in this order. The pattern takes grades of one character,
  // such as 5, 2 and 3, but would miss a 'Grade 12'.
  await expect(page.getByRole('radio', { name: /Grade \w$/ })).toHaveText([/^Asha/, /^Ben/, /^Cara/]);
});

// Two ways to make a child times three ways to go on give six tests. `add` tells that the family
// exists already, so the form has to be reached through the account.
for (const [whose, as, path, add] of [
  ['first', 'par-2', SIGNUP, false],
  ['next', 'par-3', STUDENTS, true],
] as const)
  for (const then of ['is asked for again', 'gets another name', 'the app is started anew'])
    test(`the ${whose} child is made once when the answer gets lost and ${then}`, async ({ open, page, control }) => {
      const restarted = then === 'the app is started anew';
      const create = async () => {
        // 'Cle' is sent first where the name changes later, so the service may hold a child under
        // a name that the form no longer shows.
        await page.getByLabel('Child’s name*').fill(then === 'gets another name' ? 'Cle' : 'Cleo');
        await page.getByRole('button', { name: 'Child’s grade*' }).click();
        await page.getByRole('radio', { name: 'Grade 3' }).click();
        await page.getByRole('button', { name: 'Continue' }).click();
      };
      const begin = async () => {
        await skipSplash(page);
        if (!add) return;
        await toAccount(page);
        await page.getByRole('button', { name: 'Add child' }).click();
      };
      await open({ as });
      await begin();
      // Where no chat tells that the line is back, the app would find the child before anybody presses again.
      await control('answers', { method: 'GET', path: '/time/0', drop: 'before' });
      // The child is made and only the answer gets lost, once. A plain repetition would therefore
      // get through and make a second child.
      await control('answers', { method: 'POST', path, drop: 'after', times: 1 });
      await create();
      await expectMessage(page, 'Please check your internet connection');
      if (!restarted) {
        // For 'is asked for again' this fills in the same name; for 'gets another name' it turns
        // 'Cle' into 'Cleo'. The grade stays as picked.
        await page.getByLabel('Child’s name*').fill('Cleo');
        await page.getByRole('button', { name: 'Continue' }).click();
      } else {
        await page.goto('/');
        // The family is read anew: what was asked for may have been done.
        if (add) {
          await begin();
          await create();
        } else await skipSplash(page);
      }
      // Several buttons can start with the name, and `isVisible` throws when a locator matches
      // more than one, hence `first`.
      const child = page.getByRole('button', { name: /^Cleo/ }).first();
      // Being told that the child exists is as good an end as seeing it: either way the parent
      // knows, and the records below decide whether it was made once.
      const isKnown = async () => (await messages(page)).includes('Cleo already added!');
      await expect.poll(async () => (await child.isVisible()) || isKnown()).toBe(true);
      const { students } = (await control('state')) as { students: Record<string, { name: string }> };
      // The prefix catches both names. A leftover 'Cle' or a second 'Cleo' would lengthen the list
      // and fail.
      expect(Object.values(students).flatMap(({ name }) => (name.startsWith('Cle') ? [name] : []))).toEqual(['Cleo']);
    });

test('an answer without children makes nobody forget theirs', async ({ open, page, control, requests }) => {
  await open({ as: 'par-1', child: 'st-102' });
  await skipSplash(page);
  // Set after the start, when the children are already known. Without `times` it isn't limited to
  // one request, so the restart below can meet the empty list too.
  await control('answers', { method: 'GET', path: STUDENTS, body: [] });
  await page.getByRole('button', { name: 'Book a Free Class' }).click();
  await expect(page.getByRole('button', { name: 'Child name, Ben' })).toBeVisible();
  expect((await requests(STUDENTS)).length).toBeGreaterThan(0);
  await page.getByRole('button', { name: 'Child name, Ben' }).click();
  await expect(page.getByRole('button', { name: /^Ben Rao/ })).toBeVisible();

  await page.goto('/');
  await skipSplash(page);
  await expect(page.getByRole('button', { name: 'Ben, change child' })).toBeVisible();
});

test('the switcher opens at the fourth child', async ({ open, page, control }) => {
  const { students } = (await control('state')) as { students: Record<string, object> };
  // Copies Ben's record, so parent and grade 2 come along. The computed key lets two results be
  // spread into one object.
  const sister = (id: string, name: string) => ({ [id]: { ...students['st-102'], id, name } });
  await control('state', { students: { ...sister('st-103', 'Cara'), ...sister('st-104', 'Dora') } }, 'PATCH');
  await open({ as: 'par-1', child: 'st-104' });
  await skipSplash(page);
  await page.getByRole('button', { name: 'Dora, change child' }).click();
  // The whole row must be in view without any scrolling here, while the first child's has moved
  // out: the list itself went to the active one.
  await expect(page.getByRole('radio', { name: 'Dora Grade 2' })).toBeInViewport({ ratio: 1 });
  await expect(page.getByRole('radio', { name: 'Asha Grade 5' })).not.toBeInViewport();
});

test('a double tap on the switcher opens it, and picks nobody', async ({ open, page }) => {
  await open({ as: 'par-1', child: 'st-102' });
  await skipSplash(page);
  const switcher = page.getByRole('button', { name: 'Ben, change child' });
  const asha = page.getByRole('radio', { name: 'Asha Grade 5' });
  await tapTwice(page, switcher, asha);
  await expect(asha).toBeVisible();
  expect(await activeChild(page)).toBe('st-102');
  // A separate tap does choose, so ignoring the second of two quick taps must not leave the list
  // dead.
  await asha.click();
  await expect(page.getByRole('button', { name: 'Asha, change child' })).toBeVisible();
});

test.describe('with motion', () => {
  // Empty options replace configured ones for this block, so a wish for reduced motion set there
  // doesn't reach it.
  test.use({ contextOptions: {} });

  test('the child changes once the card has gone, to the one who was picked last', async ({ open, page, control }) => {
    const { students } = (await control('state')) as { students: Record<string, object> };
    const cara = { ...students['st-102'], id: 'st-103', name: 'Cara Rao' };
    await control('state', { students: { 'st-103': cara } }, 'PATCH');
    await open({ as: 'par-1', child: 'st-101' });
    await skipSplash(page);
    await page.getByRole('button', { name: 'Asha, change child' }).click();
    const row = (name: string) => page.getByRole('radio', { name: `${name} Grade 2` });
    await expect(row('Cara')).toBeVisible();
    // From here timers run only through `runFor`. The clock can only jump forward, and the minute
    // leaves room for the time used so far.
    await page.clock.pauseAt(NOON.getTime() + 60_000);

    await row('Ben').click();
    await page.clock.runFor(100);
    // An ordinary click would wait for the row to stand still, which a leaving card doesn't do;
    // the event goes to it directly.
    await row('Cara').dispatchEvent('click');
    // 100 + 150 = 250 ms after the first pick the card is still there and Asha is still active.
    // Another 250 ms later it has gone, and the later pick, Cara, counts.
    await page.clock.runFor(150);
    await expect(row('Cara')).toHaveCount(1);
    expect(await activeChild(page)).toBe('st-101');
    await page.clock.runFor(250);
    await expect(row('Cara')).toHaveCount(0);
    await expect.poll(() => activeChild(page)).toBe('st-103');
  });
});

test('a sheet asks which child is meant, and leaves the active one as it is', async ({ open, page }) => {
  await open({ as: 'par-1', child: 'st-101' });
  await skipSplash(page);
  await toAccount(page);
  await page.getByRole('button', { name: 'Helpdesk' }).click();
  await page.getByRole('button', { name: 'Ben Rao / Grade 2' }).click();
  await expect(page.getByRole('heading', { name: 'Select a child' })).toHaveCount(0);
  // Reaching this screen shows that the choice was taken. Only then does an unchanged active child
  // mean anything.
  await expect.poll(async () => (await screensSeen(page)).at(-1)).toMatch(/pst issue selection/i);
  expect(await activeChild(page)).toBe('st-101');
});

test.describe('on the smallest phone, with a notch', () => {
  test.use({ viewport: { width: 320, height: 568 } });

  test('the keyboard hides nothing that is needed, and all grades can be reached', async ({ open, page }) => {
    await open({ as: 'par-2' });
    await skipSplash(page);
    await page.evaluate(() => window.device?.insets({ top: 47, bottom: 34 }));
    const name = page.getByLabel('Child’s name*');
    const goOn = page.getByRole('button', { name: 'Continue' });
    await expect(name).toBeFocused();
    await page.evaluate(() => window.device?.keyboard(253));
    // The keyboard leaves 568 - 253 = 315 pixels, and both controls must end above that edge.
    // Polling gives the layout time to move.
    for (const needed of [name, goOn]) await expect.poll(async () => bottomOf(needed)).toBeLessThanOrEqual(568 - 253);
    // A field pushed out at the top would also pass the check of its lower edge, so it must be
    // wholly in view as well.
    await expect(name).toBeInViewport({ ratio: 1 });

    await page.getByRole('button', { name: 'Child’s grade*' }).click();
    const last = page.getByRole('radio', { name: 'Grade 12' });
    // The wheel turns whatever lies under the mouse, so the mouse has to be over the list first.
    await page.getByRole('radio', { name: 'Grade 5' }).hover();
    await page.mouse.wheel(0, 500);
    await expect(last).toBeInViewport({ ratio: 1 });

    await page.evaluate(() => window.device?.keyboard(0));
    await last.click();
    for (const shown of [page.getByText('Help us build the best'), goOn])
      await expect(shown).toBeInViewport({ ratio: 1 });
  });
});
