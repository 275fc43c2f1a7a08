import { expect, type Page } from '@playwright/test';

type Call = { call: string; args: unknown[] };

/** What the app asked of the phone and the vendors so far: the arguments of each call of this name, oldest first. */
export async function argsOf<Args extends unknown[]>(page: Page, name: string): Promise<Args[]> {
  const calls = await page.evaluate(() => (window as unknown as { device: { calls(): Call[] } }).device.calls());
  return calls.filter(({ call }) => call === name).map(({ args }) => args as Args);
}

/** The screens that analytics has heard of, in order. */
export const screensSeen = async (page: Page) =>
  (await argsOf<[{ screen_name: string }]>(page, 'googleAnalytics.screen')).map(([screen]) => screen.screen_name);

/** The child who became active last. */
export async function activeChild(page: Page) {
  const events = await argsOf<[string, { userId?: string }]>(page, 'engagement.event');
  return events.findLast(([name]) => name === 'Update Student Profile')?.[1].userId;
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

export const toAccount = (page: Page) => page.getByRole('tab', { name: 'Account' }).click();
