import type { Id } from '../../constants/records';
import type { TextStore } from '../../device/storage.types';
import { sameId } from '../../utils/sameId';
import type { Slice } from './storedForm';

const ENTRY = 'session';

export const hasTokens = ({ accessToken, refreshToken }: Slice) => Boolean(accessToken || refreshToken);

export const withoutTokens = ({ accessToken: _, refreshToken: __, ...auth }: Slice): Slice => auth;

function keptFor(userId: Id, kept: string | null): Slice | undefined {
  // A backup of the phone brings back the state, but never the key store.
  if (kept === null) return undefined;
  const { userId: owner, ...tokens } = JSON.parse(kept);
  return sameId(owner, userId) ? tokens : undefined;
}

/**
 * Puts the tokens back into a stored `auth`. Gives nothing when they are another parent's, or gone: no request would pass.
 * Older releases stored them in the clear. Where such a text could not be replaced, as on a full phone, its own are used.
 */
export function withTokens(auth: Slice, kept: string | null): Slice | undefined {
  if (!auth.loggedIn) return auth;
  const tokens = keptFor(auth.userId as Id, kept);
  if (tokens) return { ...withoutTokens(auth), ...tokens };
  return hasTokens(auth) ? auth : undefined;
}

/** The tokens of `auth` in the phone's key store, the only place that may hold them, and whose they are. */
export function tokenKeeper(keyStore: TextStore) {
  let kept: string | null | undefined;

  async function put(text: string | null) {
    if (text === kept) return;
    await (text === null ? keyStore.remove(ENTRY) : keyStore.set(ENTRY, text));
    kept = text;
  }

  return {
    async read() {
      kept = await keyStore.get(ENTRY);
      return kept;
    },
    keep: ({ userId, accessToken, refreshToken }: Slice) => put(JSON.stringify({ userId, accessToken, refreshToken })),
    forget: () => put(null),
  };
}
