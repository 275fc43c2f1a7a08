/*
 * Drives the learn tab in a browser: from the feed of chapters into a chapter, its sheets and the
 * choice of program. Tests shape the service through `control`, `open` starts the app as a parent
 * with a child, and `openLearnTab` brings up the feed. An answer meant for the first load has to
 * be set before that, one meant for a later step can wait. A prepared answer without `times` stays
 * until it is deleted by its id, which is how a failing service comes back in the middle of a
 * test.
 */
import { argsOf, expectMessage, openLearnTab, skipSplash } from './calls.ts';
import { expect, test } from './test.ts';

const CURRICULUM = '/api/v2/students/enr-101/curriculum-map/';

// This runs before a test calls `open`, so the app already finds the wish for less motion when it
// starts.
test.beforeEach(({ page }) => page.emulateMedia({ reducedMotion: 'reduce' }));

test('from the feed to a sheet and back, always with fresh records', async ({ open, page, requests }) => {
  await open({ as: 'par-1', child: 'st-101' });
  await openLearnTab(page);
  await expect(page.getByText('LOCKED BY')).toBeVisible();
  // A locked chapter is plain text and no button, so pressing it must lead nowhere. The press on
  // Fractions that follows needs the feed to be still in front.
  await expect(page.getByRole('button', { name: /Decimals/ })).toHaveCount(0);
  await page.getByText('Decimals').click();

  await page.getByRole('button', { name: /^Fractions/ }).click();
  await page.getByRole('button', { name: /G2.*Parts of a whole/ }).click();
  await expect(page.getByText('Equal or not?')).toHaveCount(0);
  await page.getByRole('button', { name: 'Start, Halves and quarters' }).click();
  await expect(page.getByRole('button', { name: 'Start Sheet' })).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();

  await page.evaluate(() => window.device?.back());
  await expect(page.getByText('Sharing equally')).toBeVisible();
  // The count is taken inside the chapter, so the requests of the first load are already in it.
  // Going back to the feed must then ask for exactly two records more. Read after the second step
  // back, the count could already hold the new requests.
  const before = (await requests(CURRICULUM)).length;
  await page.evaluate(() => window.device?.back());
  await expect(page.getByRole('tab', { name: 'Learn' })).toBeVisible();
  await expect.poll(async () => (await requests(CURRICULUM)).length).toBe(before + 2);
});

test('another program: the old mark stays until the service agrees', async ({ open, page, control }) => {
  await open({ as: 'par-1', child: 'st-101' });
  await openLearnTab(page);
  await page.getByRole('button', { name: /change program/ }).click();
  const [math, code] = [page.getByRole('radio', { name: 'G5-MATH' }), page.getByRole('radio', { name: 'G5-CODE' })];
  // With `times: 1` only the first change is refused, so the second press on the same program goes
  // through.
  await control('answers', {
    method: 'PATCH',
    path: '/api/v2/students/*/',
    status: 400,
    body: { message: 'Ask your teacher' },
    times: 1,
  });
  await code.click();
  await expectMessage(page, 'Ask your teacher');
  // After a refusal the mark has to be on the program still in force, not on the one that was
  // pressed.
  await expect(math).toBeChecked();
  await code.click();
  await expect(code).toHaveCount(0);
  await expect(page.getByRole('button', { name: /Coding, G5-CODE/ })).toBeVisible();
});

test('a program that was chosen in a sheet already left comes all the same', async ({ open, page, control }) => {
  await open({ as: 'par-1', child: 'st-101' });
  await openLearnTab(page);
  // The service takes its time before it changes anything.
  const slow = { method: 'PATCH', path: '/api/v2/students/*/', body: {}, delay: 'hold' };
  // A held answer has no end of its own. The id is kept because deleting the answer is what lets
  // it go.
  const { id } = (await control('answers', slow)) as { id: number };
  await page.getByRole('button', { name: /change program/ }).click();
  await page.getByRole('radio', { name: 'G5-CODE' }).click();
  await page.keyboard.press('Escape');
  // The sheet has to be gone before the change is answered, or the test would only show the plain
  // case.
  await expect(page.getByRole('radio', { name: 'G5-CODE' })).toHaveCount(0);
  const programs = { 0: { is_current: false }, 1: { is_current: true } };
  // The state moves to the second program before the held answer is released. The other way round,
  // the app could read its records again while the first program was still current.
  await control('state', { learning: { 'enr-101': { programs } } }, 'PATCH');
  await control(`answers/${id}`, undefined, 'DELETE');
  await expect(page.getByRole('button', { name: /Coding, G5-CODE/ })).toBeVisible();
});

test('one record that fails takes the feed away until all are there', async ({ open, page, control }) => {
  // The query narrows the failure to the electives, so the other record of the feed still arrives.
  // That one alone must not be shown as if it were the whole feed.
  const broken = { method: 'GET', path: CURRICULUM, query: { course_type: 'ELECTIVES' }, status: 500 };
  const { id } = (await control('answers', broken)) as { id: number };
  await open({ as: 'par-1', child: 'st-101' });
  await openLearnTab(page);
  await expect(page.getByRole('button', { name: 'Retry' })).toBeVisible();
  await expect(page.getByText('Chapters')).toHaveCount(0);
  await control(`answers/${id}`, undefined, 'DELETE');
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByText('Numbers to a million')).toBeVisible();
});

test('a chapter that fails shows what it has as soon as the service is back', async ({ open, page, control }) => {
  await open({ as: 'par-1', child: 'st-101' });
  await openLearnTab(page);
  const { id } = (await control('answers', { method: 'GET', path: '/api/v2/students/*/chapters/*/', status: 500 })) as {
    id: number;
  };
  await page.getByRole('button', { name: /^Fractions/ }).click();
  await expect(page.getByRole('button', { name: 'Retry' })).toBeVisible();
  await control(`answers/${id}`, undefined, 'DELETE');
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByText('Sharing equally')).toBeVisible();
});

test('on the smallest phone the last block of a chapter can be reached, above the home bar', async ({ open, page }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await open({ as: 'par-1', child: 'st-101' });
  await openLearnTab(page);
  // The insets leave 568 - 34 = 534 pixels above the home bar, and the lower edge of the last
  // block must end up within them.
  await page.evaluate(() => window.device?.insets({ top: 20, bottom: 34 }));
  await page.getByRole('button', { name: /^Fractions/ }).click();
  // The wheel acts on whatever is under the pointer, so the pointer first has to be over the
  // chapter.
  await page.getByText('Fair shares').hover();
  await page.mouse.wheel(0, 3000);
  // Without a box the result is NaN, which no comparison accepts, so the poll goes on instead of
  // passing for a block that isn't there.
  const end = async () => {
    const box = await page.getByRole('button', { name: /^Tests/ }).boundingBox();
    return box ? box.y + box.height : Number.NaN;
  };
  await expect.poll(end).toBeLessThanOrEqual(568 - 34);
});

test('a second chapter, touched while the first slides in, brings its own blocks', async ({ open, page }) => {
  await open({ as: 'par-1', child: 'st-101' });
  await openLearnTab(page);
  // The card is taken hold of while the feed is in front, because the first chapter is about to
  // cover it.
  const second = await page.getByRole('button', { name: /^Angles/ }).elementHandle();
  await page.getByRole('button', { name: /^Fractions/ }).click();
  // Attached is enough here. Waiting for more could let the chapter finish sliding in, and the
  // moment under test would be over.
  await expect(page.getByRole('heading', { name: 'Fractions' })).toBeAttached();
  // A click from within the page skips the check of what lies on top, so it reaches the card even
  // when it is covered.
  await second?.evaluate((card) => (card as HTMLElement).click());
  await expect(page.getByText('Kinds of triangles')).toBeVisible();
});

test('a sheet that is not for phones says so and opens nothing', async ({ open, page, control }) => {
  const block = { id: 'b-1', name: 'Big drawings', block_type: 'GOAL', tab_code: 'MASTERY', section_code: 'LEARN' };
  const permissions = {
    can_do: { access: true, code: 'NOT_CLEARED', reason: '' },
    can_access_mobile: { access: false },
  };
  const ids = { id: 'sn', node_id: 'n', worksheet_id: 'w' };
  const map = { ...ids, title: 'Draw a map', block, can_start: true, can_redo: true, permissions };
  // The two sheets differ in their mark: the first has none, the second has 0. Zero is a real mark
  // and must be shown, so exactly one accuracy line is expected at the end.
  const sheets = [map, { ...map, id: 'sn-2', title: 'Draw a ship', accuracy: 0 }];
  await control('answers', { method: 'GET', path: '/api/v2/students/*/chapters/*/', merge: { sheets } });
  await open({ as: 'par-1', child: 'st-101' });
  await openLearnTab(page);
  await page.getByRole('button', { name: /^Fractions/ }).click();
  await page.getByRole('button', { name: /Big drawings/ }).click();
  await page.getByRole('button', { name: 'Reattempt, Draw a map' }).click();
  await expectMessage(page, 'not supported on App');
  await expect(page.getByText('Please give me the reason.').first()).toBeVisible();
  // The map isn't marked yet.
  await expect(page.getByText(/^ACCURACY/)).toHaveText(['ACCURACY 0%']);
});

test('a long curriculum is drawn as far as one looks, down to its last chapter', async ({ open, page, control }) => {
  const chapters = Array.from({ length: 60 }, (_, n) => ({
    chapter_id: n,
    title: `Chapter ${n + 1}`,
    state: 'STARTED',
  }));
  const query = { is_mobile_coding_enabled: 'true' };
  await control('answers', { method: 'GET', path: CURRICULUM, query, merge: { chapters } });
  await open({ as: 'par-1', child: 'st-101' });
  await openLearnTab(page);
  const cards = page.getByRole('button', { name: /^Chapter / });
  await expect(cards.nth(8)).toBeAttached();
  // `count` doesn't wait, so the ninth card is awaited first. Fewer than 50 of the 60 cards shows
  // that the list isn't drawn as a whole.
  expect(await cards.count()).toBeLessThan(50);
  // `last()` is looked up anew in each round and means the last card drawn so far. Scrolling to it
  // brings further cards, until the sixtieth is in sight. The short timeout keeps a round that
  // isn't there yet from holding up the next.
  await expect(async () => {
    await cards.last().scrollIntoViewIfNeeded();
    await expect(page.getByText('60. Chapter 60')).toBeVisible({ timeout: 100 });
  }).toPass();
});

test('unknown words and missing counts cost their own card; no chapters, no cards', async ({ open, page, control }) => {
  // The first chapter has an unknown state and no lists at all, yet its title must appear. The
  // second has 90.9, which is cut to 90; rounding would give 91, and the exact match would fail.
  const chapters = [
    { chapter_id: 'a', title: 'From the future', state: 'FLOATING' },
    { chapter_id: 'b', title: 'As ever', state: 'STARTED', goals: [], assessments: [{ id: 1, accuracy: 90.9 }] },
  ];
  const answer = (merge: object) =>
    control('answers', { method: 'GET', path: CURRICULUM, query: { is_mobile_coding_enabled: 'true' }, merge });
  await answer({ chapters });
  await open({ as: 'par-1', child: 'st-101' });
  await openLearnTab(page);
  await expect(page.getByText('From the future')).toBeVisible();
  await expect(page.getByText('90', { exact: true })).toBeVisible();

  // The new answer is only seen when the feed is asked for again, which the way to another tab and
  // back brings about. The heading stays even with no chapters.
  await answer({ chapters: [] });
  await page.getByRole('tab', { name: 'Wins' }).click();
  await page.getByRole('tab', { name: 'Learn' }).click();
  await expect(page.getByText('As ever')).toHaveCount(0);
  await expect(page.getByText('Chapters')).toBeVisible();
});

test('a course that waits for its start leads to the choice of a date', async ({ open, page, control }) => {
  const courses = [
    { id: 'c-1', course_type: 'math', classes_per_week: 2, course_activation_status: 'awaiting_parent_preferences' },
  ];
  await control(
    'state',
    { students: { 'st-101': { enrolled_courses_awaiting_preferences: true, enrolled_courses: courses } } },
    'PATCH',
  );
  await open({ as: 'par-1', child: 'st-101' });
  await skipSplash(page);
  await expect(page.getByText("Asha's weekly")).toBeVisible();
  await page.getByRole('button', { name: 'Pick a start date' }).click();
  await expect(page.getByText('Launch weekly math classes')).toBeVisible();
  // Other events may have been sent too, so the click is looked for among them, and only its `CTA`
  // is compared.
  expect(await argsOf(page, 'engagement.event')).toContainEqual([
    'Click',
    expect.objectContaining({ CTA: 'Pick a start date' }),
  ]);
});
