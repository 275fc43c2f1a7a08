/*
 * Opens a linked screen in a real store and navigation container, then checks for which children
 * it was drawn, who is active afterwards and which route is on top. `openLink` fills the store,
 * hands it the link and mounts the app with the linked route already above home. `Screen` notes
 * each child in a shared set, so even a short-lived draw for the wrong child is caught.
 */
import {
  createNavigationContainerRef,
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  NavigationContainer,
  type ParamListBase,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import { act, render } from '@testing-library/react';
import { Provider } from 'react-redux';
import { expect, test } from 'vitest';
import type { StudentRecord } from '../../constants/records';
import { createStore } from '../../store/createStore';
import { REFREST_TOKEN_ACTION } from '../../store/requests/errors';
import { deeplinkOpened, setInitialDeeplink } from '../../store/slices/deeplink';
import { setActiveProfile } from '../../store/slices/profile';
import { withDeeplinkAndStudent } from './withDeeplinkAndStudent';

/**
 * The two differ in `enrolled_in_intel`, which decides the cases with `disableUnenrolledStudents`.
 */
const students = [
  { id: 'asha', name: 'Asha', enrolled_in_intel: true },
  { id: 'ben', name: 'Ben', enrolled_in_intel: false },
];

/** Draws the top route only, without any motion. */
// biome-ignore lint/suspicious/noExplicitAny: a navigator's types are longer than this one.
function Plain(props: DefaultNavigatorOptions<ParamListBase, any, any, any, any, any>) {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(StackRouter, props);
  // Routes below the top are never rendered, so nothing but the linked screen can add to
  // `drawnFor`.
  const top = state.routes[state.index]?.key ?? '';
  return <NavigationContent>{descriptors[top]?.render()}</NavigationContent>;
}
// biome-ignore lint/suspicious/noExplicitAny: as above.
const Stack = createNavigatorFactory(Plain as any)() as any;

/**
 * A set keeps one entry per name in the order of the first draws, so repeated draws for the same
 * child don't matter.
 */
const drawnFor = new Set<string | undefined>();
function Screen({ student }: { student: StudentRecord }) {
  drawnFor.add(student.name);
  return null;
}

/** The app with this link open above its home; gives all that was drawn for a child, and where it ended. */
function openLink(apid: string | undefined, options?: { disableUnenrolledStudents: boolean }) {
  const store = createStore();
  store.dispatch({ type: REFREST_TOKEN_ACTION, payload: { value: { id: 'par-1', user_data: {}, students } } });
  // Asha is active before the link is opened, so a result of 'ben' can only come from the link.
  store.dispatch(setActiveProfile('asha'));
  store.dispatch(setInitialDeeplink(`pendra:///classes-info?apid=${apid}`));
  store.dispatch(deeplinkOpened());

  // The set is shared by all cases and has to be emptied before each mount.
  drawnFor.clear();
  const Linked = withDeeplinkAndStudent(Screen, options);
  const ref = createNavigationContainerRef<ParamListBase>();
  // Home lies beneath the linked screen, so that there is a route to go back to.
  const start = { routes: [{ name: 'home' }, { name: 'class-balance-and-payments-screen', params: { apid } }] };
  act(() => {
    render(
      <Provider store={store}>
        <NavigationContainer ref={ref} initialState={start}>
          <Stack.Navigator>
            <Stack.Screen name="home">{() => null}</Stack.Screen>
            <Stack.Screen name="class-balance-and-payments-screen" component={Linked} />
          </Stack.Navigator>
        </NavigationContainer>
      </Provider>,
    );
  });
  const { auth, deeplink } = store.getState();
  // Whichever child the link names, it has to be gone from the store once the app is mounted.
  expect(deeplink.url).toBe(null);
  return { drawnFor: [...drawnFor], active: auth.activeProfileId, at: ref.getCurrentRoute()?.name };
}

const HERE = 'class-balance-and-payments-screen';

// 'nobody' matches neither child, so the active one stays, just as without an id.
test.each([
  [undefined, ['Asha'], 'asha'],
  ['asha', ['Asha'], 'asha'],
  ['ben', ['Ben'], 'ben'],
  ['nobody', ['Asha'], 'asha'],
])('a link for %s is drawn for the right child only', (apid, drawnFor, active) => {
  expect(openLink(apid)).toEqual({ drawnFor, active, at: HERE });
});

// For Ben, who isn't enrolled, and for an unknown id the screen is left without a single draw, and
// Asha stays active.
test.each([
  ['asha', ['Asha'], HERE],
  ['ben', [], 'home'],
  ['nobody', [], 'home'],
])('a screen for enrolled children goes back when the link is for %s', (apid, drawnFor, at) => {
  expect(openLink(apid, { disableUnenrolledStudents: true })).toEqual({ drawnFor, active: 'asha', at });
});
