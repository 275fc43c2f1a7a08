// @vitest-environment-options { "url": "http://localhost/?os=ios" }
import { act, render } from '@testing-library/react';
import { Provider } from 'react-redux';
import { expect, test } from 'vitest';
import { recorded } from '../device/browser/calls';
import { events } from '../device/browser/events';
import { createStore } from '../store/createStore';
import { askToTrack } from './askToTrack';
import { DeviceTokenListener } from './DeviceTokenListener';

/**
 * A timer runs after the promise callbacks that are already waiting, so what the question sets off
 * has finished by then.
 */
const settled = () => new Promise((done) => setTimeout(done));

test('an iPhone is asked about tracking at the first return, and once', async () => {
  askToTrack();
  await settled();
  const asked = () => recorded().filter(({ call }) => call === 'tracking.ask').length;
  // Subscribing alone must not ask: the question waits for a return.
  expect(asked()).toBe(0);
  // The question takes the app away for a moment, so its answer is a return as well.
  events.appState.emit('active');
  // Comes before the first question is answered. It goes unheard because askToTrack unsubscribes
  // before it asks.
  events.appState.emit('active');
  await settled();
  events.appState.emit('active');
  await settled();
  expect(asked()).toBe(1);
  expect(recorded()).toContainEqual({ call: 'engagement.setUserAttribute', args: ['ATT Status', 'authorized'] });
});

test('the push token belongs to the phone: the next parent gets it too', () => {
  const store = createStore();
  render(
    <Provider store={store}>
      <DeviceTokenListener />
    </Provider>,
  );
  const token = () => store.getState().auth.deviceToken;
  act(() => events.pushToken.emit('one'));
  act(() => events.pushToken.emit('two'));
  expect(token()).toBe('two');
  // No token is emitted from here on. The login changes loggedIn, which runs the listener's second
  // effect again, and that sends the token kept in its ref, which outlives the logout as the
  // component stays mounted.
  act(() => void store.dispatch({ type: 'LOGOUT_POST_SUCCESS', payload: {} }));
  act(
    () =>
      void store.dispatch({ type: 'LOGIN_POST_SUCCESS', payload: { value: { id: 1, user_data: {}, students: [] } } }),
  );
  expect(token()).toBe('two');
});
