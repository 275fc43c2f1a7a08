/*
 * Checks when a deep link opens and for which child, against a real store with fake timers. Each
 * case dispatches a row of actions and lets the timers run out after each one, while the open
 * callback writes down the child who is active at that moment. The list therefore tells both how
 * often a link opened and for whom.
 */
import type { UnknownAction } from 'redux';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { type AppStore, createStore } from '../../store/createStore';
import { REFREST_TOKEN_ACTION } from '../../store/requests/errors';
import { disableDeeplinks, enableDeeplinks, setDeeplink, setInitialDeeplink } from '../../store/slices/deeplink';
import { setActiveProfile } from '../../store/slices/profile';
import { deliverLinks } from './deliverLinks';

const signIn = (...ids: string[]) => ({
  type: REFREST_TOKEN_ACTION,
  payload: { value: { id: 'par-1', user_data: {}, students: ids.map((id) => ({ id, name: id, grade: '1' })) } },
});
const SIGN_OUT = { type: 'LOGOUT_POST_SUCCESS', payload: {} };
/**
 * Signed in with two children, a active, and no link at the start: from here a new link opens
 * without waiting.
 */
const HERE = [signIn('a', 'b'), setActiveProfile('a'), setInitialDeeplink()];
const LINK = 'pendra:///referral';
const FOR_B = `${LINK}?apid=b`;

let store: AppStore;
/** The child who was active when a link opened, for each that did. */
let opened: string[];
beforeEach(() => {
  // Must come before deliverLinks is called, so that the timers it sets are fake ones which after
  // can run out.
  vi.useFakeTimers();
  store = createStore();
  opened = [];
  deliverLinks(store, () => opened.push(String(store.getState().auth.activeProfileId)));
});
afterEach(() => void vi.useRealTimers());

/** Each action, and then the moment in which the screens draw what it changed. */
const after = (...actions: UnknownAction[]) => {
  for (const action of actions) {
    store.dispatch(action);
    vi.runAllTimers();
  }
  return opened;
};

// In the function at the end, opened is the expected list and hides the outer one, which after
// returns.
test.each<[string, UnknownAction[], string[]]>([
  ['waits for a sign-in and for the choice of a child', [setInitialDeeplink(LINK), signIn('a', 'b')], []],
  [
    'opens at that choice, and at no later one',
    [setInitialDeeplink(LINK), signIn('a', 'b'), setActiveProfile('a'), setActiveProfile('b')],
    ['a'],
  ],
  [
    'opens once, whoever becomes active later, signs out or comes back',
    [...HERE, setDeeplink(LINK), setActiveProfile('b'), SIGN_OUT, signIn('a', 'b'), setActiveProfile('a')],
    ['a'],
  ],
  [
    'opens for the child it names, and leaves the next choice alone',
    [...HERE, setDeeplink(FOR_B), setActiveProfile('a')],
    ['b'],
  ],
  ['opens again when it is tapped again', [...HERE, setDeeplink(LINK), setDeeplink(LINK)], ['a', 'a']],
  [
    'is dropped where no link may interrupt',
    [...HERE, disableDeeplinks(), setDeeplink(LINK), enableDeeplinks(), setActiveProfile('b')],
    [],
  ],
  ['that leads nowhere is dropped as well', [...HERE, setDeeplink('pendra:///nowhere'), setActiveProfile('b')], []],
])('a link %s', (_, actions, opened) => expect(after(...actions)).toEqual(opened));

test('a link whose family has left a moment later opens nothing', () => {
  after(...HERE);
  // Dispatched without running the timers, so the link is still waiting when the sign-out comes.
  store.dispatch(setDeeplink(LINK));
  expect(after(SIGN_OUT)).toEqual([]);
});
