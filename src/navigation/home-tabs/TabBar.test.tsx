/*
 * Runs the bar inside a real tab navigator and store, with three empty screens, and reads it as a
 * screen reader would: by role, label and selection. State is changed by dispatching to the store
 * or pressing a tab, and the list of tabs is then compared as a whole.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { clock } from '../../device/clock';
import { InsetsProvider } from '../../device/insets';
import { LEARN_SCREEN, PLAY_SCREEN, PROGRESS_TABS } from '../../routes';
import { createStore } from '../../store/createStore';
import { updateMPRTabLastViewed } from '../../store/slices/appActions';
import { toggleBottomBarVisiblity } from '../../store/slices/config';
import { TabBar } from './TabBar';

const Tabs = createBottomTabNavigator();
const Nothing = () => null;
const asha = { id: 'asha', name: 'Asha', enrolled_in_intel: true };

/**
 * Made anew before each test, so that a bar hidden or a report seen in one test does not carry
 * over.
 */
let store = createStore();
beforeEach(() => {
  store = createStore();
  // The login has to come before the render, as it brings the child for whom the bar asks about
  // reports.
  store.dispatch({ type: 'LOGIN_POST_SUCCESS', payload: { value: { id: 1, user_data: {}, students: [asha] } } });
  render(
    <Provider store={store}>
      <InsetsProvider>
        <NavigationContainer>
          <Tabs.Navigator screenOptions={{ headerShown: false }} tabBar={(props) => <TabBar {...props} />}>
            {[PLAY_SCREEN, LEARN_SCREEN, PROGRESS_TABS].map(({ ROUTE }) => (
              <Tabs.Screen key={ROUTE} name={ROUTE} component={Nothing} />
            ))}
          </Tabs.Navigator>
        </NavigationContainer>
      </InsetsProvider>
    </Provider>,
  );
});

// Without this the former bar would stay in the document, and the queries would find the tabs of
// both.
afterEach(cleanup);

/**
 * The role query passes over what is hidden by aria-hidden, so a hidden bar gives an empty list
 * and no error.
 */
const tabs = () =>
  screen.queryAllByRole('tab').map((tab) => [tab.getAttribute('aria-label'), tab.getAttribute('aria-selected')]);

test('a press opens the tab; Progress has news until this month’s report was seen', () => {
  expect(tabs()).toEqual([
    ['Play', 'true'],
    ['Learn', 'false'],
    ['Progress, new', 'false'],
  ]);
  fireEvent.click(screen.getByRole('tab', { name: 'Learn' }));
  // The short English name, such as 'Jan'. Month and year are read from the clock, so the test
  // holds in whichever month it runs.
  const month = clock.now().toLocaleString('en', { month: 'short' });
  act(() => void store.dispatch(updateMPRTabLastViewed('asha', month, clock.now().getFullYear())));
  expect(tabs()).toEqual([
    ['Play', 'false'],
    ['Learn', 'true'],
    ['Progress', 'false'],
  ]);
});

test('while a game has the whole screen, the bar is there for nobody', () => {
  act(() => void store.dispatch(toggleBottomBarVisiblity({ visible: false })));
  expect(tabs()).toEqual([]);
  act(() => void store.dispatch(toggleBottomBarVisiblity({ visible: true })));
  expect(tabs()).toHaveLength(3);
});
