import { REFREST_TOKEN_ACTION } from './errors';
import type { Context, Dispatch } from './middleware';
import { type Answer, failure, isFailure, type Letter, send } from './send';

/** How a request speaks for the person signed in. `State` is as much of the store as that takes. */
export type Settings<State> = {
  headers: Record<string, string>;
  /** Read anew for each request; `access-token` is the one that ends and is renewed. */
  headersExtractor: (state: State) => Record<string, string>;
  refreshTokenPayloadExtractor: (state: State) => { refresh_token?: string };
  refreshTokenURL: string;
};

export type Store<State> = { dispatch: Dispatch<State>; getState: () => State; context: Context };

/** An answer; `refused`, when the service no longer takes this session; or `dropped`, when the session is over. */
export type Reply = Answer | 'refused' | 'dropped';

const brings = (value: unknown) => typeof (value as { access_token?: unknown } | null)?.access_token === 'string';

/** One renewal at a time, as each uses up the refresh token: whoever needs one waits for it. */
function renew<State>(settings: Settings<State>, { dispatch, getState, context }: Store<State>) {
  const { session } = context;
  session.renewal ??= send(settings.refreshTokenURL, {
    method: 'POST',
    headers: settings.headers,
    body: settings.refreshTokenPayloadExtractor(getState()),
  }).then((answer) => {
    session.renewal = undefined;
    if (isFailure(answer)) return answer;
    if (!brings(answer.value)) return failure(answer.code);
    if (context.session === session) dispatch({ type: REFREST_TOKEN_ACTION, payload: { value: answer.value } });
    return answer;
  });
  return session.renewal;
}

/** Only an answer that refuses ends the session: not silence, not an unreadable answer, not the call for an upgrade. */
const refuses = ({ code }: Answer) => code >= 400 && code !== 420;

export async function sendInSession<State>(
  settings: Settings<State>,
  store: Store<State>,
  url: string,
  letter: Letter,
): Promise<Reply> {
  const { session } = store.context;
  const token = () => settings.headersExtractor(store.getState())['access-token'];
  const canRenew = () => Boolean(settings.refreshTokenPayloadExtractor(store.getState()).refresh_token);
  const signedIn = Boolean(token()) || canRenew();
  let renewed = false;

  for (;;) {
    const sent = token();
    if (sent || !signedIn) {
      const headers = { ...settings.headers, ...settings.headersExtractor(store.getState()), ...letter.headers };
      const answer = await send(url, { ...letter, headers });
      if (!signedIn) return answer;
      if (store.context.session !== session) return 'dropped';
      if (answer.code !== 401) return answer;
      // Somebody else has renewed it while this request was under way.
      if (token() !== sent) continue;
    }
    if (renewed || !canRenew()) return 'refused';
    const renewal = await renew(settings, store);
    if (store.context.session !== session) return 'dropped';
    if (refuses(renewal)) return 'refused';
    if (isFailure(renewal)) return renewal;
    renewed = true;
  }
}
