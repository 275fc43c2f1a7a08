/*
 * A store for secret texts on top of the plain `storage`, with the constants and async methods
 * that scripts call. Each method turns name and options into one storage key through `placeOf`;
 * reading and writing also pass `use`, which throws for a broken key.
 */
import type { Storage } from './modules.ts';
import type { OS } from './nodes.ts';

/**
 * The position is the value that scripts get, so the order matters: `WHEN_UNLOCKED` is 5.
 */
const KEEPING = [
  'AFTER_FIRST_UNLOCK',
  'AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY',
  'ALWAYS',
  'WHEN_PASSCODE_SET_THIS_DEVICE_ONLY',
  'ALWAYS_THIS_DEVICE_ONLY',
  'WHEN_UNLOCKED',
  'WHEN_UNLOCKED_THIS_DEVICE_ONLY',
];

/** The key that each system takes where scripts name none. */
export const FIRST_KEY = { android: 'key_v1', ios: 'app' };

type Options = { keychainService?: string };

/** Texts behind a key. With a broken one nothing can be written or read any more, only deleted. */
export function makeKeyStore(os: OS, storage: Storage, broken: string[]) {
  const keyIn = ({ keychainService = FIRST_KEY[os] }: Options) => keychainService;
  // Naming the first key or none leads to the same place: on iOS "pin" is at `secret:pin`, with a
  // key "other" at `secret:other:pin`.
  const placeOf = (name: string, options: Options) =>
    keyIn(options) === FIRST_KEY[os] ? `secret:${name}` : `secret:${keyIn(options)}:${name}`;
  const use = (options: Options) => {
    if (broken.includes(keyIn(options))) throw new Error(`The key ${keyIn(options)} can't be used`);
  };
  return {
    ...Object.fromEntries(KEEPING.map((name, i) => [name, i])),
    async getValueWithKeyAsync(name: string, options: Options) {
      const text = storage.get(placeOf(name, options));
      // A missing text gives null even when the key is broken.
      if (text === undefined) return null;
      use(options);
      return text;
    },
    async setValueWithKeyAsync(text: string, name: string, options: Options) {
      use(options);
      storage.set(placeOf(name, options), text);
    },
    deleteValueWithKeyAsync: async (name: string, options: Options) => void storage.delete(placeOf(name, options)),
  };
}
