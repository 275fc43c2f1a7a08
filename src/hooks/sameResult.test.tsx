/*
 * Draws each listed hook twice with nothing changed between and expects the identical object, not
 * just an equal one. A new object each time would run effects that depend on it again and draw
 * memoized children anew. All the hooks share one store, filled once by a login.
 */
import { NavigationContainer } from '@react-navigation/native';
import { renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { expect, test } from 'vitest';
import { createStore } from '../store/createStore';
import * as hooks from '.';

const store = createStore();
const student = { id: 'asha', name: 'Asha', enrolled_in_intel: true, intel_enrollment_id: 'enr-1', teachers: [] };
store.dispatch({
  type: 'LOGIN_POST_SUCCESS',
  payload: { value: { id: 1, user_data: {}, parent: { id: 1 }, students: [student] } },
});
/**
 * Read only after the login has been dispatched, since `getState` gives the state of that moment.
 */
const { students } = store.getState().auth;
const wrapper = ({ children }: PropsWithChildren) => (
  <Provider store={store}>
    <NavigationContainer>{children}</NavigationContainer>
  </Provider>
);

// Hooks with arguments are wrapped, so `{ all: 8 }` is a new object at each draw: the result has
// to hang on the values within.
test.each<[string, () => unknown]>([
  ['useActiveStudent', hooks.useActiveStudent],
  ['useAuth', hooks.useAuth],
  ['useCancellablePromise', hooks.useCancellablePromise],
  ['useDataPipe', () => hooks.useDataPipe({ value: 1 })],
  ['useDeviceDetails', hooks.useDeviceDetails],
  ['useEnrolledStudents', () => hooks.useEnrolledStudents(students)],
  ['useHitSlop', () => hooks.useHitSlop({ all: 8 })],
  ['useItemDimension', hooks.useItemDimension],
  ['useParent', hooks.useParent],
  ['useSVGDimensions', () => hooks.useSVGDimensions(null, { width: 10, height: 0 })],
  ['useTeacherSpecificPlusStudents', () => hooks.useTeacherSpecificPlusStudents(students, 't-1')],
  ['useTeacherStudentNames', () => hooks.useTeacherStudentNames('t-1')],
])('%s gives the same object at each draw', (_, use) => {
  const { result, rerender } = renderHook(use, { wrapper });
  const first = result.current;
  rerender();
  expect(result.current).toBe(first);
});
