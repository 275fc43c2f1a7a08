import { expect, type Locator, type Page } from '@playwright/test';
import type { Id } from '../src/constants/records.ts';

/** What the app asked of the phone and the vendors so far: the arguments of each call of this name, oldest first. */
export async function argsOf<Args extends unknown[]>(page: Page, name: string): Promise<Args[]> {
  const calls = await page.evaluate(() => window.device?.calls());
  if (!calls) throw new Error('The page has no app in it.');
  return calls.filter(({ call }) => call === name).map(({ args }) => args as Args);
}

/** The screens that analytics has heard of, in order. */
export const screensSeen = async (page: Page) =>
  (await argsOf<[{ screen_name: string }]>(page, 'googleAnalytics.screen')).map(([screen]) => screen.screen_name);

/**
 * What the messages at the top edge said since the page was opened. Each leaves after three seconds, maybe before a busy
 * machine has looked; what a screen reader is told is kept. So the same words a second time prove nothing.
 */
export const messages = async (page: Page) => (await argsOf<[string]>(page, 'accessibility.announce')).flat();
export const expectMessage = (page: Page, text: string) =>
  expect.poll(() => messages(page)).toContainEqual(expect.stringContaining(text));

/** The child who became active last. */
export async function activeChild(page: Page) {
  const events = await argsOf<[string, { userId?: Id }]>(page, 'engagement.event');
  return String(events.findLast(([name]) => name === 'Update Student Profile')?.[1].userId);
}

/** Only the splash wants light signs in the status bar before the first screen. */
export const onSplash = async (page: Page) => (await argsOf(page, 'statusBar')).at(-1)?.[0] === 'light';

/** Signed in, the app starts with 1.7 seconds of splash. */
export async function skipSplash(page: Page) {
  await expect.poll(() => onSplash(page)).toBe(true);
  await page.clock.fastForward(1700);
}

/** A button whose name holds this text or fits this pattern. */
export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

export async function openLearnTab(page: Page) {
  await skipSplash(page);
  await page.getByRole('tab', { name: 'Learn' }).click();
}

export const toAccount = (page: Page) => page.getByRole('tab', { name: 'Account' }).click();

/** Taps twice at one spot: the second time once `next` has come, however long that takes, and within the time of a double tap. */
export async function tapTwice(page: Page, first: Locator, next: Locator) {
  // Once it stands still.
  await first.click({ trial: true });
  const box = await first.boundingBox();
  if (!box) throw new Error('There is nothing to tap.');
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 2];
  await page.clock.pauseAt(await page.evaluate(() => Date.now() + 60_000));
  await page.mouse.click(x, y);
  await expect(next).toBeAttached();
  // A card fades in.
  await page.clock.runFor(100);
  await expect(next).toBeVisible();
  await page.mouse.click(x, y);
  await page.clock.resume();
}

/** A finger that goes down there and pulls the screen down, to refresh it. */
export async function pull(page: Page, x: number, y: number) {
  const phone = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    phone.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', { x, y });
  for (let way = 10; way <= 150; way += 10) await touch('touchMove', { x, y: y + way });
  await touch('touchEnd');
}
