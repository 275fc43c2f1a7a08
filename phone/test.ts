import { readFileSync } from 'node:fs';
import { expect } from '@playwright/test';
import { test as base, NOON } from '../e2e/served.ts';
import { SERVICE, scriptFile } from '../scripts/phoneBuild.ts';
import type { LoginResponse } from '../src/constants/records.ts';
import type { OS } from './host/nodes.ts';
import { type Phone, type PhoneOptions, startPhone } from './phone.ts';

export { expect };

export type PhoneStart = { os: OS };

/** Who is signed in, which child is active, and what else is special about this phone. */
type Start = { as?: string; child?: string } & Pick<PhoneOptions, 'link' | 'buildType' | 'zone' | 'broken'>;

type Fixtures = {
  /**
   * Opens the app: `open({ as: 'par-1', child: 'st-101' })`. The second time it was closed before, and what it stored is
   * still there.
   */
  open(start?: Start): Promise<Phone>;
};

/** What a phone holds on which somebody has signed in: the app renews the tokens at its start, and reads the family. */
const signedIn = ({ id: userId, students, refresh_token: refreshToken }: LoginResponse, child = students[0]?.id) => ({
  'persist:1.2.0': JSON.stringify({
    auth: JSON.stringify({ loggedIn: true, userId, students, activeProfileId: child }),
  }),
  'secret:session': JSON.stringify({ userId, refreshToken }),
});

export const test = base.extend<Fixtures, PhoneStart & { script: string }>({
  os: ['android', { option: true, scope: 'worker' }],
  script: [
    async ({ service, os }, use) => {
      const script = readFileSync(scriptFile(os), 'utf8');
      await use(script.replaceAll(SERVICE, service.url));
    },
    { scope: 'worker' },
  ],
  open: async ({ os, script, control, suspects }, use) => {
    const phones: Phone[] = [];
    const storage = new Map<string, string>();
    await use(async ({ as, child, ...start } = {}) => {
      phones.at(-1)?.stop();
      if (as) {
        const answer = (await control('session', { login: as })) as LoginResponse;
        for (const [key, text] of Object.entries(signedIn(answer, child))) storage.set(key, text);
      }
      const phone = startPhone({ script, os, storage, now: NOON, ...start });
      phones.push(phone);
      return phone;
    });
    for (const phone of phones) phone.stop();
    const faults = phones.flatMap(({ errors, missing }) => [
      ...errors.map(({ kind, message }) => `${kind}: ${message}`),
      ...missing().map((name) => `The phone lacks ${name}`),
    ]);
    expect([...faults, ...(await suspects())]).toEqual([]);
  },
});
