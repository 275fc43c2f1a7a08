import { test as base, expect, type Page } from '@playwright/test';
import { WEB_BUILD } from '../scripts/webBuild.ts';
import { type Service, startService } from '../service/index.ts';

export { expect };

/** The same moment in the page and in the service, far from midnight. */
export const NOON = new Date('2027-01-12T12:00:00Z');

/** What the page's address can ask for: who is signed in, which phone, which build, the link that opens the app. */
type Start = {
  as?: string;
  child?: string;
  os?: 'ios' | 'android';
  build?: string;
  links?: 'on';
  link?: string;
  gallery?: '';
};

/** One line of the service's log. */
type Logged = {
  n: number;
  method: string;
  path: string;
  query: Record<string, unknown>;
  headers: Record<string, string>;
  // biome-ignore lint/suspicious/noExplicitAny: a body is whatever the app sent
  body: any;
  status: number;
  suspect: string[];
};

type Fixtures = {
  /** Opens the app: `open({ as: 'par-1', child: 'st-101' })`. */
  open(start?: Start): Promise<void>;
  /** Calls the service's control interface: `control('answers', { method: 'GET', path: '*', drop: 'before' })`. */
  control(path: string, body?: unknown, method?: string): Promise<unknown>;
  /** What the app asked the service for so far, of one path if given. */
  requests(path?: string): Promise<Logged[]>;
  sound: undefined;
};

export const test = base.extend<Fixtures, { service: Service }>({
  service: [
    // biome-ignore lint/correctness/noEmptyPattern: the test tool reads the names out of this pattern
    async ({}, use) => {
      const service = await startService({ port: 0, now: NOON, web: WEB_BUILD });
      await use(service);
      await service.stop();
    },
    { scope: 'worker' },
  ],
  baseURL: ({ service }, use) => use(service.url),
  open: async ({ page }, use) => {
    await page.clock.install({ time: NOON });
    await use(async (start = {}) => void (await page.goto(`/?${new URLSearchParams(start)}`)));
  },
  control: ({ service }, use) =>
    use(async (path, body, method = body === undefined ? 'GET' : 'POST') => {
      const request = { method, body: JSON.stringify(body), headers: { 'content-type': 'application/json' } };
      const answer = await fetch(`${service.url}/__control/${path}`, request);
      if (!answer.ok) throw new Error(`${method} /__control/${path}: ${answer.status} ${await answer.text()}`);
      return answer.json();
    }),
  requests: ({ control }, use) =>
    use(async (path) => {
      const log = (await control('requests')) as Logged[];
      return path ? log.filter((request) => request.path === path) : log;
    }),
  sound: [
    async ({ page, control, requests }, use) => {
      // The page of the test before is gone by now, and says no more.
      await control('reset', {});
      const faults = faultsOf(page);
      await use(undefined);
      // A clock left standing would still be let go when the next test has begun.
      await page.clock.resume();
      const suspect = (await requests()).filter((request) => request.suspect.length);
      expect([...faults, ...suspect.map(({ path, suspect }) => `${path}: ${suspect}`)]).toEqual([]);
    },
    { auto: true },
  ],
});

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
