/*
 * Runs the real root reducer behind the middleware and checks which calls analytics receives, and
 * in which order. Four fake functions write into one shared mock, each putting its own short name
 * first, so a single call list shows the order across functions. Actions go in through the store's
 * `dispatch`, and the expectations read that list. As the module shares the mock, it has to be
 * emptied before each test.
 */
import { applyMiddleware, legacy_createStore } from 'redux';
import { beforeEach, expect, test, vi } from 'vitest';
import type { LoginResponse } from '../constants/records';
import { clock } from '../device/clock';
import { outside } from './outside';
import { errors, REFREST_TOKEN_ACTION } from './requests/errors';
import { rootReducer } from './rootReducer';
import { setActiveProfile } from './slices/profile';

const heard = vi.fn();
const hear =
  (name: string) =>
  (...told: unknown[]) =>
    heard(name, ...told);
const analytics = {
  login: hear('login'),
  logout: hear('logout'),
  updateStudentProfile: hear('child'),
  trackDebug: hear('debug'),
};
const newStore = () => legacy_createStore(rootReducer, applyMiddleware(outside(analytics)));

const user_data = { first_name: 'Maya' };
const parent = { id: 'par-1' };
const students = ['st-101', 'st-102'].map((id) => ({ id, parent }));
const family: LoginResponse = { id: 'par-1', access_token: 'at-1', user_data, parent, students };
const login = { type: 'LOGIN_POST_SUCCESS', payload: { value: family, code: 200 } };

beforeEach(() => {
  heard.mockReset();
  vi.spyOn(clock, 'zone').mockReturnValue('Asia/Kolkata');
});

test('analytics hears who uses the app', () => {
  const { dispatch, getState } = newStore();
  // No profile is chosen at login, so no child is told yet; st-999 belongs to no child here and is
  // passed over as well.
  dispatch(login);
  dispatch(setActiveProfile('st-102'));
  dispatch(setActiveProfile('st-999'));
  dispatch(setActiveProfile('st-101'));
  dispatch({ ...login, type: REFREST_TOKEN_ACTION });
  expect(getState().auth.countryId).toBe('IN');
  dispatch({ type: errors[401] });
  const auth = expect.objectContaining({ userId: 'par-1' });
  expect(heard.mock.calls).toEqual([
    ['login', 'par-1', user_data],
    ['child', students[1], auth],
    ['child', students[0], auth],
    ['login', 'par-1', user_data],
    ['child', students[0], auth],
    ['logout'],
  ]);
});

test('who signs in as soon as somebody is signed out stays signed in there, too', () => {
  const store = newStore();
  store.dispatch(login);
  // The listener runs inside `next`, so the second login is told before the first dispatch
  // returns: a logout told after `next` would give login, login, logout.
  const stop = store.subscribe(() => {
    stop();
    store.dispatch(login);
  });
  store.dispatch({ type: 'LOGOUT_POST_SUCCESS' });
  expect(heard.mock.calls.map(([name]) => name)).toEqual(['login', 'logout', 'login']);
});

test('refusals are reported with what the service said, silence is not', () => {
  const { dispatch } = newStore();
  for (const code of [200, 404, 503, -1]) dispatch({ type: 'ANY', payload: { code } });
  expect(heard.mock.calls).toEqual([
    ['debug', '4xx Error', { code: 404 }],
    ['debug', '5xx Error', { code: 503 }],
  ]);
});
