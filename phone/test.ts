import { expect } from '@playwright/test';
import { test as base, NOON } from '../e2e/served.ts';
import { phoneScript } from '../scripts/phoneBuild.ts';
import type { LoginResponse } from '../src/constants/records.ts';
import { shoot, viewOf } from './browser.ts';
import type { OS } from './host/nodes.ts';
import { type Phone, type PhoneOptions, startPhone } from './phone.ts';
import { signedIn } from './signedIn.ts';

export { expect };

/** In milliseconds, on the phone's clock. */
const REST = 3000;

export type PhoneStart = { os: OS };

/** Who is signed in, which child is active, which chats were stored, and what else is special about this phone. */
type Start = { as?: string; child?: string; thin?: boolean; chats?: object } & Pick<
  PhoneOptions,
  | 'link'
  | 'tapped'
  | 'buildType'
  | 'signInKits'
  | 'facebookAccount'
  | 'zone'
  | 'sideways'
  | 'broken'
  | 'refused'
  | 'update'
  | 'size'
>;

type Fixtures = {
  /** What lies on the phone: texts by their keys, files by their addresses. */
  storage: Map<string, string>;
  /**
   * Opens the app: `open({ as: 'par-1', child: 'st-101' })`. The second time it was closed before, and what it stored is
   * still there.
   */
  open(start?: Start): Promise<Phone>;
};

export const test = base.extend<Fixtures, PhoneStart & { script: string }>({
  os: ['android', { option: true, scope: 'worker' }],
  script: [({ service, os }, use) => use(phoneScript(os, service.url)), { scope: 'worker' }],
  // biome-ignore lint/correctness/noEmptyPattern: the test tool reads the names out of this pattern
  storage: ({}, use) => use(new Map()),
  open: async ({ os, script, storage, control, suspects }, use, info) => {
    const phones: Phone[] = [];
    await use(async ({ as, child, thin, chats, ...start } = {}) => {
      phones.at(-1)?.stop();
      if (as) {
        const answer = (await control('session', { login: as, thin })) as LoginResponse;
        for (const [key, text] of signedIn(answer, child, chats)) storage.set(key, text);
      }
      const phone = startPhone({ script, os, storage, now: NOON, ...start });
      phones.push(phone);
      return phone;
    });
    // What the last step has set in motion may fail as well.
    await phones.at(-1)?.pass(REST);
    const faults = phones.flatMap(({ errors, missing }) => [
      ...errors.map(({ kind, message }) => `${kind}: ${message}`),
      ...missing().map((name) => `The phone lacks ${name}`),
    ]);
    faults.push(...(await suspects()));
    const last = phones.at(-1);
    if (last && (faults.length > 0 || info.status !== info.expectedStatus)) {
      const path = info.outputPath('screen.png');
      await shoot(last.page(), path, undefined, viewOf(last));
      await info.attach('the screen', { path });
    }
    last?.stop();
    expect(faults).toEqual([]);
  },
});
