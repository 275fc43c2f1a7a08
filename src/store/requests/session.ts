import { renewedSession } from '../../constants/records';
import { UNFIT } from '../../utils/accept';
import { REFREST_TOKEN_ACTION } from './errors';
import type { Context, Dispatch } from './middleware';
import { type Answer, failure, isFailure, type Letter, send } from './send';

/** How a request speaks for the person signed in. `State` is as much of the store as that takes. */
export type Settings<State> = {
  headers: Record<string, string>;
  /** Read anew for each request; only `access-token` changes when the session is renewed meanwhile. */
  headersExtractor: (state: State) => Record<string, string>;
  refreshTokenPayloadExtractor: (state: State) => { refresh_token?: string };
  refreshTokenURL: string;
};

export type Store<State> = { dispatch: Dispatch<State>; getState: () => State; context: Context };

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
    const value = renewedSession(answer.value);
    if (value === UNFIT || !(value.access_token || value.refresh_token)) return failure(answer.code);
    if (context.session === session) dispatch({ type: REFREST_TOKEN_ACTION, payload: { value } });
    return value.access_token ? answer : failure(answer.code);
  });
  return session.renewal;
}

/** Only an answer that refuses ends the session: not silence, not an unreadable one, not a service that is in trouble. */
const refuses = ({ code }: Answer) => [400, 401, 403].includes(code);

const tokenOf = <State>(settings: Settings<State>, state: State) => settings.headersExtractor(state)['access-token'];
const canRenew = <State>(settings: Settings<State>, state: State) =>
  Boolean(settings.refreshTokenPayloadExtractor(state).refresh_token);

const isSignedIn = <State>(settings: Settings<State>, state: State) =>
  Boolean(tokenOf(settings, state)) || canRenew(settings, state);

/** Sends with the headers of this moment, and renews the session where that helps. `refused`: it doesn't, or the session is over. */
export async function sendInSession<State>(
  settings: Settings<State>,
  store: Store<State>,
  url: string,
  letter: Letter,
): Promise<Answer | 'refused'> {
  const { getState, context } = store;
  const { session } = context;
  const signedIn = isSignedIn(settings, getState());
  // Another child may be active by the time the session is renewed.
  const asked = settings.headersExtractor(getState());
  let renewed = false;

  while (context.session === session) {
    const token = tokenOf(settings, getState());
    if (token || !signedIn) {
      const headers = { ...settings.headers, ...asked, ...(token && { 'access-token': token }), ...letter.headers };
      const answer = await send(url, { ...letter, headers });
      if (answer.code !== 401 || !signedIn) return answer;
      // Somebody else has renewed it while this request was under way.
      if (tokenOf(settings, getState()) !== token) continue;
    }
    if (renewed || !canRenew(settings, getState())) break;
    const renewal = await renew(settings, store);
    if (refuses(renewal)) break;
    if (isFailure(renewal)) return renewal;
    renewed = true;
  }
  return 'refused';
}
