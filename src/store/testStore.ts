import { vi } from 'vitest';
import { startService } from '../../service/index.ts';
import type { LoginResponse } from '../constants/records';

type Logged = {
  method: string;
  path: string;
  query: Record<string, unknown>;
  headers: Record<string, string>;
  body: unknown;
  status: number;
};
type SetAnswer = { id: number };

/**
 * The app's real store and a service of its own for it to talk to. The app reads its addresses when it is loaded, so load
 * what asks the service after this: `const { get } = await import(...)`.
 */
export async function startStore() {
  const service = await startService({ port: 0, now: '2027-01-12T12:00:00Z' });
  vi.stubGlobal('location', new URL(service.url));
  const { createStore } = await import('./createStore');
  const { loginActions } = await import('./resources/login');

  async function control<T = unknown>(method: string, path: string, body?: object): Promise<T> {
    const answer = await fetch(`${service.url}/__control/${path}`, { method, body: JSON.stringify(body) });
    return answer.json() as Promise<T>;
  }

  return {
    service,
    control,
    /** A store as at the app's start; `signIn` opens a session of that parent in it. */
    newStore() {
      const store = createStore();
      const signIn = async (login: string, thin = false) => {
        const value = await control<LoginResponse>('POST', 'session', { login, thin });
        store.dispatch({ type: loginActions.POST_SUCCESS, payload: { value, code: 200 } });
        return value;
      };
      return { store, signIn };
    },
    /** Sets what a path answers; call the result to have the normal answer again, which also lets held ones go. */
    async set(answer: { method: string; path: string; [field: string]: unknown }) {
      const { id } = await control<SetAnswer>('POST', 'answers', answer);
      return () => control('DELETE', `answers/${id}`);
    },
    /** What was asked so far, as "POST /api/v1.3/login/". Analytics, which sends when it likes, doesn't count. */
    async asked() {
      const log = (await control<Logged[]>('GET', 'requests')).filter(({ path }) => path.startsWith('/api/'));
      return log.map((entry) => ({ ...entry, what: `${entry.method} ${entry.path}` }));
    },
    reset: () => control('POST', 'reset', { now: '2027-01-12T12:00:00Z' }),
  };
}
