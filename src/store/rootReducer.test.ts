/*
 * Checks which slices outlive a sign-out, by marking them all and seeing which marks remain.
 */
import { isDeepStrictEqual } from 'node:util';
import { expect, test } from 'vitest';
import { errors } from './requests/errors';
import { type RootState, rootReducer } from './rootReducer';

const first = rootReducer(undefined, { type: 'START' });

test.each(['LOGOUT_POST_SUCCESS', errors[401]])('%s leaves nothing of the family but what the phone keeps', (type) => {
  // `Object(slice)` lets a slice that is null or a plain value be spread too, so each one differs
  // from its first state.
  const used = Object.fromEntries(Object.entries(first).map(([key, slice]) => [key, { ...Object(slice), used: 1 }]));
  const state = rootReducer({ ...used, auth: { ...first.auth, loggedIn: true } } as unknown as RootState, { type });

  // A slice equal to its first state was emptied; a differing one was kept.
  const kept = Object.entries(state).filter(([key, slice]) => !isDeepStrictEqual(slice, first[key as keyof RootState]));
  expect(kept.map(([key]) => key).sort()).toEqual([
    'app',
    'chatCounts',
    'chatTokens',
    'chats',
    'config',
    'connection',
    'dataPipe',
    'deeplink',
    'snack',
    'unreadMsgCount',
    'upgrade',
  ]);
});
