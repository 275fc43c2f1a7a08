import { test as base } from '@playwright/test';
import { WEB_BUILD } from '../scripts/webBuild.ts';
import { type Service, startService } from '../service/index.ts';

/** The same moment in the app and in the service, far from midnight. */
export const NOON = new Date('2027-01-12T12:00:00Z');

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
  /** Calls the service's control interface: `control('answers', { method: 'GET', path: '*', drop: 'before' })`. */
  control(path: string, body?: unknown, method?: string): Promise<unknown>;
  /** What the app asked the service for so far, of one path if given. */
  requests(path?: string): Promise<Logged[]>;
  /** What the service found wrong with requests. */
  suspects(): Promise<string[]>;
};

/** A journey with a service of its own: each worker starts one, and each journey finds it fresh. */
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
  control: async ({ service }, use) => {
    const control = async (path: string, body?: unknown, method = body === undefined ? 'GET' : 'POST') => {
      const request = { method, body: JSON.stringify(body), headers: { 'content-type': 'application/json' } };
      const answer = await fetch(`${service.url}/__control/${path}`, request);
      if (!answer.ok) throw new Error(`${method} /__control/${path}: ${answer.status} ${await answer.text()}`);
      return answer.json();
    };
    // The app of the journey before is gone by now, and says no more.
    await control('reset', {});
    await use(control);
  },
  requests: ({ control }, use) =>
    use(async (path) => {
      const log = (await control('requests')) as Logged[];
      return path ? log.filter((request) => request.path === path) : log;
    }),
  suspects: ({ requests }, use) =>
    use(async () => {
      const found = (await requests()).filter(({ suspect }) => suspect.length);
      return found.map(({ path, suspect }) => `${path}: ${suspect}`);
    }),
});
