import { expect, type Locator, type Page } from '@playwright/test';
import { test as base, NOON } from './served.ts';

export { expect, NOON };

/** What the page's address can ask for: who is signed in, which phone, which build, the link that opens the app. */
type Start = {
  as?: string;
  child?: string;
  /** The service answers this family with the least that it may. */
  thin?: '';
  os?: 'ios' | 'android';
  build?: string;
  links?: 'on';
  link?: string;
  gallery?: '';
  /** The game's events as buttons, in place of the game. */
  game?: 'buttons';
};

type Fixtures = {
  /** Opens the app: `open({ as: 'par-1', child: 'st-101' })`. */
  open(start?: Start): Promise<void>;
  sound: undefined;
};

export const test = base.extend<Fixtures>({
  baseURL: ({ service }, use) => use(service.url),
  open: async ({ page }, use) => {
    await page.clock.install({ time: NOON });
    isOurTime = true;
    await use(async (start = {}) => void (await page.goto(`/?${new URLSearchParams(start)}`)));
  },
  sound: [
    async ({ page, suspects }, use) => {
      const faults = faultsOf(page);
      isOurTime = false;
      pressLikeThumbs(page.locator('html'));
      await use(undefined);
      // A clock left standing would still be let go when the next test has begun.
      await page.clock.resume();
      expect([...faults, ...(await suspects())]).toEqual([]);
    },
    { auto: true },
  ],
});

const PRESSES = ['click', 'dblclick', 'tap'] as const;
let arePressesSlow = false;
/** Whether this journey's page has a clock that can be moved. */
let isOurTime = false;

/**
 * The time of a double tap passes: what has opened lets touches through only then. It passes frame by frame, as a screen that
 * slides in takes small steps only, however late a frame comes.
 */
export const thumbAway = (page: Page) => (isOurTime ? page.clock.runFor(300) : page.waitForTimeout(300));

/**
 * Journeys press quicker than any thumb, and would press second halves of double taps. So the time of one passes before
 * each press, and again for what has only come meanwhile: while it still slides, the press may miss it. `page.mouse` and
 * `page.touchscreen` press at once.
 */
function pressLikeThumbs(some: Locator) {
  if (arePressesSlow) return;
  arePressesSlow = true;
  const locators: Pick<Locator, (typeof PRESSES)[number] | 'page' | 'isVisible' | 'waitFor'> =
    Object.getPrototypeOf(some);
  for (const name of PRESSES) {
    const press = locators[name];
    locators[name] = async function (this: Locator, ...options) {
      const wasThere = await this.isVisible();
      await thumbAway(this.page());
      if (!wasThere) {
        await this.waitFor({ timeout: options[0]?.timeout });
        await thumbAway(this.page());
      }
      return press.apply(this, options);
    };
  }
}

/** No journey may end with an uncaught error, or with a word to the world outside. */
function faultsOf(page: Page) {
  const faults: string[] = [];
  page.on('pageerror', (error) => faults.push(String(error)));
  page.on('request', (request) => {
    const { protocol, hostname, href } = new URL(request.url());
    if (/^(http|ws)/.test(protocol) && !['localhost', '127.0.0.1'].includes(hostname)) faults.push(`left: ${href}`);
  });
  return faults;
}
