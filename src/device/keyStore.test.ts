/*
 * Checks that a text set later is never followed by an older one, wherever the app dies between
 * two writes. The mock keeps one text for each key chain service, can break the first key, and
 * stops after a given number of writes. Each test starts with '1' behind the first key and '2'
 * behind the spare.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { keyStore } from './keyStore.ts';

const phone = vi.hoisted(() => ({
  texts: new Map<string, string>(),
  isBroken: false,
  writes: Number.POSITIVE_INFINITY,
}));

vi.mock('expo-secure-store', () => {
  type Options = { keychainService?: string };
  const keyOf = ({ keychainService = 'first' }: Options = {}) => keychainService;
  const use = (key: string) => {
    if (phone.isBroken && key === 'first') throw new Error('The key can’t be used');
  };
  // The app is killed after so many writes: what it waits for never comes.
  const write = async (work: () => void) => (--phone.writes < 0 ? new Promise<never>(() => {}) : work());
  return {
    async getItemAsync(_: string, options?: Options) {
      const key = keyOf(options);
      // A broken key fails a read only where a text lies behind it; an empty place still answers
      // null.
      if (phone.texts.has(key)) use(key);
      return phone.texts.get(key) ?? null;
    },
    async setItemAsync(_: string, text: string, options?: Options) {
      use(keyOf(options));
      await write(() => phone.texts.set(keyOf(options), text));
    },
    deleteItemAsync: (_: string, options?: Options) => write(() => phone.texts.delete(keyOf(options))),
  };
});

const set = (text: string) => keyStore.set('session', text);
const settled = () => new Promise((done) => setTimeout(done));

beforeEach(async () => {
  Object.assign(phone, { isBroken: false, writes: Number.POSITIVE_INFINITY });
  phone.texts.clear();
  await set('1');
  phone.isBroken = true;
  // The first key refuses this write, so '2' goes to the spare one and '1' stays where it was.
  await set('2');
  phone.isBroken = false;
});

test.each([0, 1, 2, 3])(
  'killed after %i writes behind a key that works again, the app finds no older text',
  async (writes) => {
    phone.writes = writes;
    // Not awaited, as it may never end. Its writes are: spare '3', first '3', spare deleted; so
    // only 0 writes leave '2'.
    set('3');
    await settled();
    expect(await keyStore.get('session')).toBe(writes ? '3' : '2');
  },
);

test('killed while it forgets a text, the app never finds the one before', async () => {
  phone.writes = 1;
  keyStore.remove('session');
  await settled();
  expect(await keyStore.get('session')).not.toBe('1');
  phone.writes = Number.POSITIVE_INFINITY;
  await keyStore.remove('session');
  expect([...phone.texts]).toEqual([]);
});
