/*
 * Walks through the Wins tab: the cards behind its buttons, the refusals it has to bear, and the
 * moments at which its lists are asked for anew. Rules for the reward and belt paths decide what
 * the service answers, and a rule without `times` holds until it is deleted by its id. Counting
 * the requests for the summary shows whether a visit used what was already loaded. Most cards lie
 * over the tab, so each is closed before the next button is pressed.
 */
import { button, skipSplash } from './calls.ts';
import { expect, NOON, test } from './test.ts';

/**
 * Written out for one child, as the tests also count the requests to this very path; the rules
 * below that use a star match whichever child is open.
 */
const SUMMARY = '/api/v1.3/students/st-101/reward-summary/';
const BANK = { method: 'GET', path: '/api/v1.3/students/*/rewards/' };

test('what was won can be touched, what was not is grey and dead', async ({ open, page, control, requests }) => {
  await open({ as: 'par-1', child: 'st-101' });
  await skipSplash(page);
  await page.getByRole('tab', { name: 'Wins' }).click();

  // Without `times` the refusal would meet a quiet second try as well, so the Retry button is sure
  // to appear. The id lets this one rule be taken away while others stay.
  const { id } = (await control('answers', { ...BANK, status: 500 })) as { id: number };
  await expect(page.getByRole('button', { name: 'Specials' })).toBeDisabled();
  await page.getByRole('button', { name: 'Primes' }).click();
  await expect(page.getByRole('button', { name: 'Retry' })).toBeVisible();
  await control(`answers/${id}`, undefined, 'DELETE');
  await page.getByRole('button', { name: 'Retry' }).click();
  // The card opens with a prime already chosen. Choosing Eleven must release Seven, so that one is
  // selected at a time.
  await expect(page.getByRole('button', { name: 'Seven' })).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByRole('button', { name: 'Thirteen' })).toBeDisabled();
  await page.getByRole('button', { name: 'Eleven' }).click();
  await expect(page.getByRole('button', { name: 'Eleven' })).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByRole('button', { name: 'Seven' })).toHaveAttribute('aria-selected', 'false');
  await page.getByRole('tab', { name: 'COOL FACTS' }).click();
  await expect(page.getByText('2 is the only even prime.')).toBeVisible();
  await page.keyboard.press('Escape');

  await page.getByRole('button', { name: /Next belt/ }).click();
  // In the viewport, not just visible: the list of belts has to open at the place that matters,
  // without scrolling by hand.
  await expect(page.getByText('Mastered 10 goals')).toBeInViewport();
  await expect(page.getByText('Earned 1w ago')).toBeVisible();
  await page.keyboard.press('Escape');

  await page.getByRole('button', { name: 'About Green belt' }).click();
  await expect(page.getByText('12/12 Goals Mastered!')).toBeVisible();
  await page.keyboard.press('Escape');

  await page.getByRole('button', { name: 'OCTO, 2' }).click();
  await expect(page.getByText('Two pyramids share its base.')).toBeVisible();
  await page.keyboard.press('Escape');
  // The number in the name is how many were won: with 2 the stone opens its card, with 0 it is
  // disabled.
  await expect(page.getByRole('button', { name: 'DOCA, 0' })).toBeDisabled();

  await page.getByRole('tab', { name: 'Learn' }).click();
  await page.getByRole('tab', { name: 'Wins' }).click();
  // Going to another tab and back shows what was loaded before; a second request would mean that
  // each visit loads anew.
  expect(await requests(SUMMARY)).toHaveLength(1);
});

test('a child without classes is invited to a free one', async ({ open, page, control }) => {
  const products = [
    { product: 'MTH_ONLINE_WT_TCHR', can_schedule: true },
    { product: 'CODING', can_schedule: true },
  ];
  // The child's products are changed before the app opens, so that the first load already sees
  // them.
  await control('state', { students: { 'st-102': { products } } }, 'PATCH');
  await open({ as: 'par-1', child: 'st-102' });
  await skipSplash(page);
  await page.getByRole('tab', { name: 'Wins' }).click();
  await expect(page.getByText('You have no belts earned')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Composites' })).toBeDisabled();
  await expect(page.getByText('Unlock more rewards by enrolling to our classes')).toBeVisible();
  await page.getByRole('button', { name: 'Book a Free Class' }).click();
  // Either the id or the name proves that the booking is for this child; first() is needed because
  // both may be on the page.
  await expect(page.getByText(/studentId: st-102|Ben/).first()).toBeVisible();
});

test('what can’t be had costs itself, and a session that ends leaves nothing of a card', async ({
  open,
  page,
  control,
}) => {
  const { id } = (await control('answers', { method: 'GET', path: SUMMARY, status: 500 })) as { id: number };
  // The query narrows the refusal to the previous belts. It is never lifted, so the belt card
  // below has to do without them.
  await control('answers', {
    ...{ method: 'GET', path: '/api/v1.3/students/*/belts-summary/', status: 500 },
    query: { timeline: 'previous' },
  });
  await open({ as: 'par-1', child: 'st-101' });
  await skipSplash(page);
  await page.getByRole('tab', { name: 'Wins' }).click();
  await expect(page.getByRole('button', { name: 'Retry' })).toBeVisible();
  await control(`answers/${id}`, undefined, 'DELETE');
  await page.getByRole('button', { name: 'Retry' }).click();

  await page.getByRole('button', { name: 'About Green belt' }).click();
  for (const name of ['Eligibility', 'Significance', 'Journey', 'Upgrade'])
    await expect(page.getByText(name, { exact: true })).toBeVisible();
  // The part that failed is left out without a word: no heading, no Retry and no message, while
  // the four other parts are shown.
  await expect(page.getByText(/PAST PROGRAMS|Retry|wrong/i)).toHaveCount(0);
  await page.keyboard.press('Escape');
  await expect(page.getByText('Eligibility')).toHaveCount(0);

  // The same path as the rule above, told apart by its query, so the two refusals do not get in
  // each other's way.
  const ladder = { method: 'GET', path: '/api/v1.3/students/*/belts-summary/', query: { program_id: '31' } };
  const refused = (await control('answers', { ...ladder, status: 500 })) as { id: number };
  await page.getByRole('button', { name: /Next belt/ }).click();
  await expect(page.getByRole('button', { name: 'Retry' })).toBeVisible();
  await control(`answers/${refused.id}`, undefined, 'DELETE');
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByText('Mastered 10 goals')).toBeInViewport();
  await page.keyboard.press('Escape');
  await expect(page.getByText('Mastered 10 goals')).toHaveCount(0);

  await control('session', { expire: 'both' });
  // The press makes the app ask the service, which is when it learns that the session is over. The
  // tabs must go, and the half-open card with them.
  await page.getByRole('button', { name: 'Primes' }).click();
  await expect(page.getByRole('tab')).toHaveCount(0);
  await expect(page.getByText(/Primes|COOL FACTS/)).toHaveCount(0);
});

test('what a practice has won is there at the next visit, and the old list until then', async ({
  open,
  page,
  control,
  requests,
}) => {
  await open({ as: 'par-1', child: 'st-101', links: 'on', game: 'buttons' });
  await skipSplash(page);
  await page.getByRole('tab', { name: 'Wins' }).click();
  await expect(button(page, 'Primes')).toBeVisible();
  await page.evaluate(() => window.device?.openLink('pendra:///numdojo'));
  await button(page, 'Addition: Carry over').click();
  await page.clock.runFor(1500);
  await button(page, 'Play now').click();
  await button(page, 'GAME_FINISHED').first().click();
  await expect(page.getByTestId('heard')).toContainText('closeEvent');
  // Held from here on, so that a second request for the summary stays unanswered and the next
  // visit can only show the old list.
  const { id } = (await control('answers', { method: 'GET', path: SUMMARY, delay: 'hold' })) as { id: number };
  // Three seconds later a stone would take the results' place.
  await page.clock.pauseAt(NOON.getTime() + 600_000);
  await button(page, 'GAME_OVER').click();
  // 2300 ms of a stopped clock: far enough for the results to show their button, and short of the
  // three seconds.
  await page.clock.runFor(2300);
  await button(page, 'Continue').click();
  await page.clock.resume();
  await expect(page.getByText('Name an angle')).toBeVisible();
  // Still the request from the first visit: finishing a practice does not itself fetch the
  // summary.
  expect(await requests(SUMMARY)).toHaveLength(1);
  await button(page, 'Close').click();
  await expect(page.getByText('Name an angle')).toHaveCount(0);
  await page.evaluate(() => window.device?.back());
  await page.getByRole('tab', { name: 'Wins' }).click();
  // The list is on screen although its new answer is still held back; without the old one there
  // would be nothing to show.
  await expect(button(page, 'Primes')).toBeVisible();
  await control(`answers/${id}`, undefined, 'DELETE');
  await expect.poll(async () => (await requests(SUMMARY)).length).toBe(2);
});

test('a family in the US is led to the assessment, with the form’s lists asked for first', async ({
  open,
  page,
  requests,
}) => {
  await open({ as: 'par-3', child: 'st-301' });
  await skipSplash(page);
  await page.getByRole('tab', { name: 'Wins' }).click();
  await button(page, 'Book a Free Class').click();
  await expect(page.locator('iframe[title^="A few questions"]')).toBeVisible();
  const asked = (await requests()).map(({ path }) => path);
  // Keeps the paths with `slots` and those that end in `/students/`. A path such as
  // `/students/st-301/` is left out, since more follows after `/students/`. Two are expected by
  // the time the form is seen.
  expect(asked.filter((path) => /slots|\/students\/$/.test(path))).toHaveLength(2);
});

test('on the smallest phone long facts are read to their end, and the way out stays', async ({
  open,
  page,
  control,
}) => {
  const cool_facts = Array.from(
    { length: 9 },
    (_, place) => `${place + 1}: there was much to tell, and nobody stopped me`,
  );
  // The same nine facts under the keys 0 to 4. They are merged into the service's answer, so names
  // and counts, such as OCTO with its 2, stay as they were.
  const all = Object.fromEntries([0, 1, 2, 3, 4].map((place) => [place, { meta: { cool_facts } }]));
  await control('answers', { method: 'GET', path: SUMMARY, merge: { elements: all, stones: all } });
  await page.setViewportSize({ width: 320, height: 568 });
  await open({ as: 'par-1', child: 'st-101' });
  await skipSplash(page);
  await page.getByRole('tab', { name: 'Wins' }).click();
  const readAndLeave = async () => {
    const last = page.getByText('9: there was');
    // The ninth fact must start out of sight, or scrolling to it would prove nothing. Afterwards
    // the whole line has to be visible, and Close must be in reach without scrolling back.
    await expect(last).not.toBeInViewport();
    await last.scrollIntoViewIfNeeded();
    await expect(last).toBeInViewport({ ratio: 1 });
    await button(page, 'Close').click();
    await expect(last).toHaveCount(0);
  };
  await button(page, 'OCTO, 2').click();
  await readAndLeave();
  await button(page, 'Primes').click();
  await page.getByRole('tab', { name: 'COOL FACTS' }).click();
  await readAndLeave();
});
