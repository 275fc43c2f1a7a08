import type { UnknownAction } from 'redux';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { type AppStore, createStore } from '../../store/createStore';
import { REFREST_TOKEN_ACTION } from '../../store/requests/errors';
import {
  disableDeeplinks,
  enableDeeplinks,
  removeDeeplink,
  setDeeplink,
  setInitialDeeplink,
} from '../../store/slices/deeplink';
import { setActiveProfile } from '../../store/slices/profile';
import { deliverLinks } from './deliverLinks';

const signIn = (...ids: string[]) => ({
  type: REFREST_TOKEN_ACTION,
  payload: { value: { id: 'par-1', user_data: {}, students: ids.map((id) => ({ id, name: id, grade: '1' })) } },
});
const LINK = 'pendra:///referral';

let store: AppStore;
let opened: string[];
beforeEach(() => {
  vi.useFakeTimers();
  store = createStore();
  opened = [];
  deliverLinks(store, (url) => opened.push(url));
});
afterEach(() => void vi.useRealTimers());

/** Each action, and then the moment in which the screens draw what it changed. */
const after = (...actions: UnknownAction[]) => {
  for (const action of actions) {
    store.dispatch(action);
    vi.runAllTimers();
  }
  return opened.length;
};

test('a link waits for a sign-in, and for the choice of a child', () => {
  expect(after(setInitialDeeplink(LINK), signIn('a', 'b'))).toBe(0);
  expect(after(setActiveProfile('a'))).toBe(1);
});

test('a link that no screen took comes again with the next child, a taken one does not', () => {
  after(signIn('a', 'b'), setActiveProfile('a'), setInitialDeeplink());
  expect(after(setDeeplink(LINK), setActiveProfile('b'))).toBe(2);
  expect(after(removeDeeplink(), setActiveProfile('a'))).toBe(2);
});

test('the same link opens again when it is tapped again, not when links are switched on again', () => {
  after(signIn('a'), setInitialDeeplink());
  expect(after(setDeeplink(LINK), disableDeeplinks(), enableDeeplinks())).toBe(1);
  expect(after(setDeeplink(LINK))).toBe(2);
});

test('a link that is gone a moment later, or whose child is, opens nothing', () => {
  after(signIn('a'), setInitialDeeplink());
  store.dispatch(setDeeplink(LINK));
  expect(after(removeDeeplink())).toBe(0);
  store.dispatch(setDeeplink(LINK));
  expect(after({ type: 'LOGOUT_POST_SUCCESS', payload: {} })).toBe(0);
});
