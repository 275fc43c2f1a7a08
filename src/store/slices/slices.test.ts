/*
 * Feeds lists of actions to the slice reducers as plain functions and checks the state that comes
 * out, with no store in between. Each run starts from the reducer's own default unless a state is
 * handed in, and the actions apply in the order listed, which several cases depend on. The
 * connection and upgrade reducers get the same lists, because both judge by the code an answer
 * carries.
 */
import type { UnknownAction } from 'redux';
import { expect, test } from 'vitest';
import { DEEP_LINK_UNIVERSAL_URL as SITE } from '../../constants/config';
import { incrementNumDojoCompletion } from '../practice/answers';
import { errors } from '../requests/errors';
import { type AppState, appReducer } from './app';
import { incrementTablesGameCompletion, updateMPRFeedbackStatus } from './appActions';
import { networkConnected, networkDisconnected } from './chat/actions';
import { configReducer, togglePlayScreenStreakVisibility as toggle } from './config';
import { connectionReducer } from './connection';
import { dataPipeReducer, deleteData, setData } from './dataPipe';
import * as links from './deeplink';
import { show, snackReducer } from './snack';
import { upgradeReducer } from './upgrade';

type Reducer<State> = (state: State | undefined, action: UnknownAction) => State;
/**
 * The seed is passed even when it is undefined. `reduce` then starts from undefined instead of
 * taking the first action for the state, and the reducer's default parameter steps in. An empty
 * list gives the seed back, so undefined in spite of the cast.
 */
const after = <State>(reducer: Reducer<State>, actions: UnknownAction[], state?: State) =>
  actions.reduce<State | undefined>(reducer, state) as State;
/**
 * No reducer knows this type, so its effect comes from `payload.code` alone.
 */
const answered = (code: number) => ({ type: 'ANY', payload: { code } });

test('games are counted by child, also on a state stored without a registry', () => {
  const actions = [
    incrementNumDojoCompletion('a'),
    incrementNumDojoCompletion('a'),
    incrementTablesGameCompletion('b'),
  ];
  // A counter is absent until its game is first counted: `b` has no dojo count, not a zero.
  expect(after(appReducer, actions, {} as AppState).gamesCompletionRegistry).toEqual({
    a: { numDojoCompletedCount: 2 },
    b: { tableGameCompletedCount: 1 },
  });
});

test('only the last month with feedback is remembered', () => {
  const marks = [updateMPRFeedbackStatus('a', 'Jun', 2022), updateMPRFeedbackStatus('a', 'Jul', '2022')];
  // July replaces June for the same child. The key is the month in capitals joined to the year,
  // which may come as a string.
  expect(after(appReducer, marks).mprFeedbacks).toEqual({ a: { JUL_2022: true } });
});

// Visible is the starting state, so one bare toggle hides the card and two show it again. With
// `visible` given the value is set, so repeating it changes nothing.
test.each([
  [[toggle()], false],
  [[toggle(), toggle()], true],
  [[toggle({ visible: false }), toggle({ visible: false })], false],
])('the streak card turns over or goes where it is told', (actions, shown) => {
  expect(after(configReducer, actions).playScreenStreakVisibile).toBe(shown);
});

// A code of -1 leaves both states alone: it neither restores a lost line nor withdraws a demand
// for an upgrade. Other codes, even 503, show that the service was reached, and the 200 after a
// 420 withdraws the demand.
test.each([
  [[{ type: errors[0] }], false, false],
  [[{ type: errors[0] }, answered(-1)], false, false],
  [[{ type: errors[0] }, answered(503)], true, false],
  [[answered(420)], true, true],
  [[answered(420), answered(-1), { type: 'ANY' }], true, true],
  [[answered(420), answered(200)], true, false],
])('after %j: connected %s, upgrade demanded %s', (actions, connected, upgrade) => {
  expect(after(connectionReducer, actions).connected).toBe(connected);
  expect(after(upgradeReducer, actions)).toBe(upgrade);
});

test('every answer gives a new record of the connection', () => {
  const state = after(connectionReducer, [answered(200)]);
  // Both states hold equal values, so only a comparison by reference can tell that an answer came
  // in.
  expect(after(connectionReducer, [answered(200)], state)).not.toBe(state);
});

test('where the chat gets through there is a network', () => {
  expect(after(connectionReducer, [{ type: errors[0] }, networkDisconnected()]).connected).toBe(false);
  const state = after(connectionReducer, [{ type: errors[0] }, networkDisconnected(), networkConnected()]);
  expect(state).toEqual({ connected: true, pubnubConnected: true });
});

test('a message replaces the one before, under a new id', () => {
  const first = after(snackReducer, [show({ message: 'Saved' })]);
  const second = after(snackReducer, [show({ message: 'Failed', type: 'error' })], first);
  const rest = { category: 'LOG', duration: 3000, manualDismissal: false };
  // Nothing of the first message is carried over: the fields that `show` was not given come from
  // the defaults, not from the snack being replaced.
  expect(second).toEqual({ id: expect.any(String), message: 'Failed', type: 'error', ...rest });
  expect(second?.id).not.toBe(first?.id);
});

test('a pipe keeps null as a value and forgets what is deleted', () => {
  const state = after(dataPipeReducer, [setData('a', 1), setData('b', 2), setData('a', null), deleteData('b')]);
  expect(state).toEqual({ a: null });
});

test.each([
  [`${SITE}/numdojo?apid=st-102`, 'numdojo'],
  ['pendra:///numdojo?apid=st-102', 'numdojo'],
  ['pendra://numdojo?x=1', 'numdojo'],
  [`${SITE}/learn/math-course/#top`, 'learn/math-course'],
  [`${SITE}/`, ''],
  ['https://elsewhere.example/a', ''],
  [SITE, null],
  ['', null],
  [undefined, null],
])('the link %s has the path %s', (url, urlPath) => {
  expect(links.getURLAndPath(url)).toEqual({ url: urlPath === null ? null : url, urlPath });
});

// Settling the first link, even with none given, opens the gate for later ones. Enabling links
// again doesn't bring back one that was dropped meanwhile, and removing a reached link leaves the
// gate open.
test.each([
  ['before the first link is settled it is ignored', [links.setDeeplink('pendra:///a')], null, false],
  ['afterwards it waits', [links.setInitialDeeplink(), links.setDeeplink('pendra:///a')], 'a', true],
  [
    'while links are off it is dropped',
    [links.setInitialDeeplink(), links.disableDeeplinks(), links.setDeeplink('pendra:///a'), links.enableDeeplinks()],
    null,
    true,
  ],
  [
    'a late first link counts even then',
    [links.disableDeeplinks(), links.setInitialDeeplink('pendra:///a')],
    'a',
    true,
  ],
  ['once reached it is gone', [links.setInitialDeeplink('pendra:///a'), links.removeDeeplink()], null, true],
])('a link: %s', (_, actions, urlPath, initialURLProcessed) => {
  expect(after(links.deeplinkReducer, actions)).toMatchObject({ urlPath, initialURLProcessed });
});
