/*
 * Drives the app's sheets and cards by touch, back key, keyboard and a controlled clock, and
 * checks that a gesture moves or closes one layer and leaves the others alone. Position stands for
 * state: a test reads the y of a heading once `settled` finds it at rest, acts, and compares with
 * a later y. `drag` sends raw touch events, either slow with a rest or fast as a fling. The tests
 * that act during an exit stop the page's clock first, so that the next input falls inside it.
 * Server answers and account state are arranged through `control` before the app opens.
 */
import type { Locator, Page } from '@playwright/test';
import { screensSeen, skipSplash } from './calls.ts';
import { expect, test, thumbAway } from './test.ts';

test.use({ contextOptions: {} });

const BEN = { as: 'par-1', child: 'st-102' };
const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last().tap();
const back = (page: Page) => page.evaluate(() => window.device?.back());
/**
 * Without a box the result is NaN, which is neither less nor greater than any number, so a
 * comparison of that kind fails.
 */
const yOf = async (it: Locator) => (await it.boundingBox())?.y ?? Number.NaN;

/** Until it has stood still for a while, also on a busy machine. */
async function settled(it: Locator) {
  // The NaN at the start keeps a first reading from passing alone: [NaN, 300, 300, 300] still
  // holds two values, and only the fourth 300 makes the last four alike. At 100 ms between
  // attempts, that is some 300 ms of standstill.
  const places = [Number.NaN];
  await expect(async () => {
    places.push(await yOf(it));
    expect(new Set(places.slice(-4)).size).toBe(1);
  }).toPass({ intervals: [100] });
  return places.at(-1) ?? Number.NaN;
}

/** From now on the page takes each event for 5 ms younger than the last, however long a busy machine takes. */
const evenTime = (page: Page) =>
  page.evaluate(() => {
    // A handler may read the time of one event twice; the map gives it the same answer again.
    const times = new WeakMap<Event, number>();
    let last = performance.now();
    const get = function (this: Event) {
      if (!times.has(this)) {
        // Two moves of 30 px, read one after the other, lie 5 ms apart and so count as 6 px per
        // ms, whatever the real delay was.
        last += 5;
        times.set(this, last);
      }
      return times.get(this);
    };
    Object.defineProperty(Event.prototype, 'timeStamp', { get });
  });

/** A finger goes down there and moves by so much; then it rests before it leaves, or flings. */
async function drag(page: Page, at: Locator, by: number, fling = false) {
  const box = await at.boundingBox();
  if (!box) throw new Error('There is nothing to drag at.');
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 2];
  const phone = await page.context().newCDPSession(page);
  // `way` counts from the first touch, not from the last move. The protocol wants no points at
  // `touchEnd`, as no finger is left.
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', way = 0) =>
    phone.send('Input.dispatchTouchEvent', { type, touchPoints: type === 'touchEnd' ? [] : [{ x, y: y + way }] });
  await thumbAway(page);
  if (fling) await evenTime(page);
  const step = fling ? 30 : 10;
  await touch('touchStart');
  // The steps stop short of `by`: a fling by 250 makes its last move at 240 and leaves from there.
  for (let way = step; way < by; way += step) await touch('touchMove', way);
  // Thirty moves swing between `by` and `by + 1`, so that each differs from the one before while
  // the speed sinks to almost nothing. Without them a slow drag could still pass for a fling. The
  // finger leaves at `by + 1`.
  if (!fling) for (let rest = 0; rest < 30; rest += 1) await touch('touchMove', by + (rest % 2));
  await touch('touchEnd');
}

/** Home, a child's page, and a sheet above it: one step too many would show. */
async function openSchool(page: Page) {
  await skipSplash(page);
  await page.getByRole('tab', { name: 'Account' }).tap();
  await press(page, /^Ben Rao/);
  await press(page, 'School & board');
  const title = page.getByRole('heading', { name: 'Add school and board' });
  // Callers may read the heading's place with a plain `yOf`, because it already rests here.
  await settled(title);
  return title;
}
const childPage = (page: Page) => page.getByRole('button', { name: 'School & board' });

// `part` is a share of the way from the heading down to 844, the bottom of the screen. With a
// heading at 444 that way is 400 px: 133 and 160 px stay under half, 260 px goes past it. So the
// fling has to close the sheet by its speed, not by its distance.
for (const { how, part, fling, closes } of [
  { how: 'dragged a third down', part: 1 / 3, closes: false },
  { how: 'dragged past half', part: 0.65, closes: true },
  { how: 'flung', part: 0.4, fling: true, closes: true },
])
  test(`a sheet that is ${how} ${closes ? 'closes, and nothing else does' : 'comes back up'}`, async ({
    open,
    page,
  }) => {
    await open(BEN);
    const title = await openSchool(page);
    const place = await yOf(title);
    await drag(page, title, part * (844 - place), fling);
    if (closes) {
      await expect(title).toHaveCount(0);
      await expect(childPage(page)).toBeVisible();
    } else expect(await settled(title)).toBe(place);
  });

test('tapped beside twice, and the back key during its exit: the sheet goes, and nothing else', async ({
  open,
  page,
}) => {
  await open(BEN);
  const title = await openSchool(page);
  // The clock jumps 20 s ahead, which keeps the target in the future even if the call is slow, and
  // stops there. Timers and frames then wait, so the exit begun by the first tap cannot end before
  // the second tap and the back key.
  await page.clock.pauseAt(await page.evaluate(() => Date.now() + 20_000));
  await page.touchscreen.tap(195, 60);
  await page.touchscreen.tap(195, 60);
  await back(page);
  await page.clock.resume();
  await expect(title).toHaveCount(0);
  await expect(childPage(page)).toBeVisible();
});

test('a sheet with a list is dragged by its head only', async ({ open, page }) => {
  await open();
  await press(page, 'Lets go!');
  await press(page, 'Country code');
  const title = page.getByRole('heading', { name: 'Select your country' });
  const place = await settled(title);
  // The same kind of gesture closes a sheet when it starts at the head; from a row of the list it
  // must leave the heading exactly where it was.
  await drag(page, page.getByRole('radio', { name: 'Albania' }), 250, true);
  expect(await settled(title)).toBe(place);
  await drag(page, title, 500);
  await expect(title).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'Country code' })).toBeVisible();
});

test('a sheet grows and shrinks with its content', async ({ open, page }) => {
  await open(BEN);
  const title = await openSchool(page);
  const place = await yOf(title);
  await page.getByRole('radio', { name: 'Other' }).tap();
  await expect(page.getByLabel('Board name')).toBeInViewport({ ratio: 1 });
  // A sheet that grows pushes its heading up, to a smaller y. The 40 px keep a slight shift from
  // counting as growth.
  expect(await settled(title)).toBeLessThan(place - 40);
  await page.getByRole('radio').first().tap();
  await expect.poll(() => yOf(title)).toBe(place);
});

test('a finger that starts on a button drags the sheet, and presses nothing', async ({ open, page }) => {
  await open({ as: 'par-2' });
  await skipSplash(page);
  await press(page, 'Child’s grade*');
  const title = page.getByRole('heading', { name: 'Select the grade' });
  const place = await settled(title);
  // Too short and slow to close the sheet. Had the touch counted as a press, it would have picked
  // the grade instead of letting the heading return to its place.
  await drag(page, page.getByRole('radio', { name: 'Grade 1', exact: true }), 60);
  expect(await settled(title)).toBe(place);
});

test('the card that demands a newer app opens during a sheet’s exit: the sheet goes, the card stays', async ({
  open,
  page,
  control,
}) => {
  const FEED = '/api/v1.3/students/st-102/feed/';
  // `hold` keeps the answer back until the rule is deleted below, so the test itself picks the
  // moment at which status 420 brings up the card.
  await control('answers', { method: 'GET', path: FEED, status: 420, delay: 'hold' });
  await open(BEN);
  await openSchool(page);
  // Also while the card covers it, when nobody can find it by its role.
  const title = page.getByText('Add school and board');
  await page.clock.pauseAt(await page.evaluate(() => Date.now() + 20_000));
  await back(page);
  // This goes into the exit, but not through it: the held answer has to arrive while the sheet is
  // still leaving.
  await page.clock.runFor(100);
  await control('answers', undefined, 'DELETE');
  const card = page.getByRole('button', { name: 'Download Now' });
  await expect(card).toBeAttached();
  // Card and sheet are in the document together. Without this check the sheet might be gone before
  // the card came, and the overlap would go untested.
  await expect(title).toBeAttached();
  await page.clock.runFor(1000);
  await expect(title).toHaveCount(0);
  await page.clock.resume();
  await back(page);
  await page.touchscreen.tap(195, 60);
  await expect(card).toBeVisible();
});

test('a card with a text field moves above the keyboard, and back', async ({ open, page, control }) => {
  await control('state', { parents: { 'par-1': { is_email_verified: false } } }, 'PATCH');
  await open(BEN);
  await skipSplash(page);
  await page.getByRole('tab', { name: 'Account' }).tap();
  await press(page, /^Verify .*@/);
  const field = page.getByLabel('Code', { exact: true });
  const place = await settled(field);
  const keyboard = (height: number) => page.evaluate((points) => window.device?.keyboard(points), height);
  await keyboard(420);
  // The start of the movement is awaited first, as `settled` alone could find the field at rest in
  // its old place before the page reacts.
  await expect.poll(() => yOf(field)).toBeLessThan(place);
  // The keyboard's upper edge is at 844 - 420 = 424; a top above 380 leaves 44 px for the field
  // itself.
  expect(await settled(field)).toBeLessThan(844 - 420 - 44);
  await keyboard(0);
  await expect.poll(() => yOf(field)).toBe(place);
});

test('what a sheet covers takes no touch, no Tab key and no screen reader', async ({ open, page }) => {
  await open(BEN);
  const title = await openSchool(page);
  // A search by role leaves out what is hidden from assistive technology, so zero also speaks for
  // the screen reader.
  await expect(page.getByRole('button', { name: 'Save' })).toHaveCount(0);
  for (let i = 0; i < 20; i += 1) {
    await page.keyboard.press('Tab');
    // If focus lands in an inert part, the start of its HTML comes back, and the failure shows
    // where; otherwise the result is undefined.
    const where = await page.evaluate(() => document.activeElement?.closest('[inert]')?.outerHTML.slice(0, 80));
    expect(where).toBeUndefined();
  }
  await expect(title).toBeVisible();
});

test('a screen that is covered asks for nothing, and goes on when it is seen again', async ({
  open,
  page,
  control,
  requests,
}) => {
  const FEED = '/api/v1.3/students/st-101/feed/';
  await control('answers', { method: 'GET', path: FEED, status: 206 });
  await open({ as: 'par-1', child: 'st-101' });
  await skipSplash(page);
  await press(page, 'Asha, change child');
  const seen = async () => (await requests(FEED)).length;
  await expect.poll(() => screensSeen(page)).toContain('profile switcher modal');
  // Counted only after the switcher has been reported, since requests made before that are
  // legitimate.
  const before = await seen();
  await page.clock.runFor(20_000);
  expect(await seen()).toBe(before);
  await back(page);
  await expect.poll(seen).toBeGreaterThan(before);
});

test('a card leaves no timer behind, and what is covered draws no frames', async ({ page, control, requests }) => {
  await control('state', { parents: { 'par-1': { is_email_verified: false } } }, 'PATCH');
  // An init script runs before the page's own scripts, so the app meets the counting versions from
  // its first call.
  await page.addInitScript(() => {
    const running = new Set<unknown>();
    const work = { frames: 0, timers: () => running.size };
    const { setInterval: start, clearInterval: stop, requestAnimationFrame: draw } = window;
    Object.assign(window, {
      work,
      setInterval(...args: Parameters<typeof start>) {
        const id = start(...args);
        running.add(id);
        return id;
      },
      clearInterval(id: number) {
        running.delete(id);
        stop(id);
      },
      requestAnimationFrame(next: FrameRequestCallback) {
        work.frames += 1;
        return draw(next);
      },
    });
  });
  type Work = { work: { frames: number; timers(): number } };
  const timers = () => page.evaluate(() => (window as unknown as Work).work.timers());
  const frames = () =>
    page.evaluate(async () => {
      const { work } = window as unknown as Work;
      const before = work.frames;
      await new Promise((done) => setTimeout(done, 200));
      return work.frames - before;
    });
  await page.goto('/?as=par-1&child=st-102');
  await page.getByRole('tab', { name: 'Account' }).tap();
  // A light sweeps over the tag "New".
  await expect.poll(frames).toBeGreaterThan(5);
  // The chats' timer is the last to start.
  await expect.poll(async () => (await requests()).some(({ path }) => path.startsWith('/v2/subscribe/'))).toBe(true);
  // The baseline needs all lasting timers to be running. One that started later would raise the
  // count, and closing the card could not bring it back to `before`.
  const before = await timers();
  await press(page, /^Verify .*@/);
  await expect.poll(timers).toBeGreaterThan(before);
  await press(page, 'Close');
  await expect.poll(timers).toBe(before);
  await press(page, /^Ben Rao/);
  await expect.poll(frames).toBe(0);
  await back(page);
  await expect.poll(frames).toBeGreaterThan(5);
});

test('what a sheet holds ends above the home bar, and scrolls behind it', async ({ open, page }) => {
  const edge = 568 - 34;
  const bottomOf = async (it: Locator) => {
    const box = await it.boundingBox();
    return box ? box.y + box.height : Number.NaN;
  };
  await page.setViewportSize({ width: 320, height: 568 });
  await open({ as: 'par-2' });
  await skipSplash(page);
  await page.evaluate(() => window.device?.insets({ top: 0, bottom: 34 }));

  await press(page, 'Child’s grade*');
  await settled(page.getByRole('heading', { name: 'Select the grade' }));
  const last = page.getByRole('radio', { name: 'Grade 12' });
  // The last row has to begin beyond the edge at 534; otherwise the final check would hold without
  // any scrolling.
  expect(await bottomOf(last)).toBeGreaterThan(edge);
  await thumbAway(page);
  // The wheel acts on what lies under the mouse, so the pointer goes over the list first.
  await page.mouse.move(160, 400);
  await page.mouse.wheel(0, 1000);
  await expect.poll(() => bottomOf(last)).toBeLessThan(edge);
});
