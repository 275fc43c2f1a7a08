import { combineReducers, legacy_createStore as createStore, type UnknownAction } from 'redux';
import type { LoginResponse } from '../../constants/records';
import type { TextStore } from '../../device/storage.types';
import { loginActions } from '../resources/login';
import { appReducer } from '../slices/app';
import { authReducer } from '../slices/auth';
import { createPersistor, withRehydration } from '.';

export const KEY = 'persist:1.2.0';

export const chatWith = (content: unknown) => ({
  'par-1_t-7': { messages: [{ timetoken: '1', message: { content } }] },
});

/** What lies on a phone. The app on it can be slow to read, refused, or killed after so many writes. */
export function phone(stored: Record<string, string> = {}, keys: Record<string, string> = {}) {
  const storage = new Map(Object.entries(stored));
  const keyStore = new Map(Object.entries(keys));

  function run({ writes = Number.POSITIVE_INFINITY, readTime = 0, refusedReads = 0, hasKey = true } = {}) {
    let left = writes;
    let refusals = refusedReads;
    const on = (texts: Map<string, string>, isOpen = true): TextStore => {
      const write = async (work: () => void) => {
        if (--left < 0) return new Promise<never>(() => {});
        work();
      };
      return {
        async get(key) {
          if (readTime) await new Promise((done) => setTimeout(done, readTime));
          if (!isOpen || refusals-- > 0) throw new Error('No storage');
          return texts.get(key) ?? null;
        },
        // Phones keep letters as UTF-8: half an emoji is lost on the way.
        set: (key, text) => write(() => texts.set(key, Buffer.from(text, 'utf8').toString('utf8'))),
        remove: (key) => write(() => texts.delete(key)),
      };
    };
    const chats = (state: Record<string, unknown> = {}, action: UnknownAction) =>
      action.type === 'CHAT' ? { ...state, ...chatWith(action.text) } : state;
    const store = createStore(withRehydration(combineReducers({ app: appReducer, auth: authReducer, chats })));
    return { store, persistor: createPersistor({ store, storage: on(storage), keyStore: on(keyStore, hasKey) }) };
  }

  async function start(trouble?: Parameters<typeof run>[0]) {
    const app = run(trouble);
    await app.persistor.rehydrated;
    await settled();
    return app;
  }

  return { storage, keyStore, run, start };
}

/** Lets everything that needs no timer come to its end. */
export async function settled() {
  for (let i = 0; i < 200; i++) await Promise.resolve();
}

const child = (id: string) => ({ id, name: id }) as LoginResponse['students'][number];

/** The answer to a login: `par-1` has the children `par-1-a` and `par-1-b`. */
export const login = (id: string, n = 1) => ({
  type: loginActions.POST_SUCCESS,
  payload: {
    value: {
      id,
      access_token: `at-${id}-${n}`,
      refresh_token: `rt-${id}-${n}`,
      user_data: { first_name: id, last_name: '', email: '', phone: '', country_code: '44' },
      parent: { id },
      students: [child(`${id}-a`), child(`${id}-b`)],
    } satisfies LoginResponse,
  },
});
