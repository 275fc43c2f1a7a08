/*
 * Checks that a screen which throws while drawing is contained, reported once, can be retried and
 * can be left. Small navigators are nested as in the app: a root stack for a sheet, a main stack
 * and tabs, each with `inFrame` around its screens. The variable `streak` drives it all: the faked
 * `fetch` answers with its current value, and `Days` throws when that is 13. Each test opens a
 * path by name, presses what it finds there and looks at what is left.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { beforeEach, expect, test, vi } from 'vitest';
import { CardBoundary } from '../components/boundary/CardBoundary';
import { SimpleScreen } from '../components/screens/SimpleScreen';
import { crashReports } from '../device/crashReports';
import { InsetsProvider } from '../device/insets';
import { useResource } from '../hooks/useResource';
import { createStore } from '../store/createStore';
import type { StreakSummary } from '../store/resources/streakSummary';
import { inFrame } from './ScreenFrame';

/** Breaks what draws it. */
const ODD = 13;
/**
 * Read at the time of each request, so a test can mend the answer between two presses of "Retry".
 */
let streak: number;

/**
 * Throws during render, where an error boundary can catch it, and not in an effect or a request.
 */
function Days({ data }: { data?: Partial<StreakSummary> }) {
  if (data?.current_streak === ODD) throw new Error('thirteen');
  return data ? `${data.current_streak} days` : null;
}

const Streak = () => <Days data={useResource('streakSummary', 'asha').data} />;

/**
 * Reads outside the `CardBoundary` and throws inside it, so the card breaks while the feed that
 * owns the data stays.
 */
function Feed() {
  const { resource, data, load } = useResource('streakSummary', 'asha');
  const renderScreen = () => (
    <>
      Chapters
      <CardBoundary>
        <Days data={data} />
      </CardBoundary>
    </>
  );
  return <SimpleScreen resource={resource} onRefresh={load} renderScreen={renderScreen} />;
}

/** Reads for all tabs, as the home header does. */
function Keeper() {
  useResource('streakSummary', 'asha', { reads: 'due' });
  return null;
}
/**
 * Never reads by itself: its data comes from what `Keeper` has put in the store. This covers a
 * retry in a tab that does not own the request.
 */
const Shown = () => <Days data={useResource('streakSummary', 'asha', { reads: 'never' }).data} />;

const Root = createStackNavigator();
const Main = createStackNavigator();
const Tabs = createBottomTabNavigator();
const Home = () => (
  <>
    <Keeper />
    <Tabs.Navigator screenLayout={inFrame}>
      <Tabs.Screen name="Play" component={() => 'Games'} />
      <Tabs.Screen name="Learn" component={Streak} />
      <Tabs.Screen name="Shown" component={Shown} />
      <Tabs.Screen name="Feed" component={Feed} />
    </Tabs.Navigator>
  </>
);
const MainStack = () => (
  <Main.Navigator screenLayout={inFrame}>
    <Main.Screen name="Home" component={Home} />
    <Main.Screen name="Chapter" component={Streak} />
  </Main.Navigator>
);

const container = createNavigationContainerRef<ParamListBase>();
/**
 * Turns a path into nested params from its end. Main, Home, Learn becomes a call with "Main" and {
 * screen: 'Home', params: { screen: 'Learn' } }; a single name such as Sheet gets undefined as its
 * params.
 */
const open = (...path: string[]) =>
  act(async () => {
    const [name = '', ...rest] = path;
    const params = rest.reduceRight<object | undefined>((params, screen) => ({ screen, params }), undefined);
    container.navigate(name, params);
  });
/** Not by its role: to go through those of a whole app takes seconds here. */
const press = (name: string) => {
  // The last match is taken, as covered screens stay in the document and come earlier. Matches by
  // text follow those by label, so they win if there are both.
  const named = [...screen.queryAllByLabelText(name), ...screen.queryAllByText(name)].at(-1);
  return act(async () => void fireEvent.click(named as HTMLElement));
};
/**
 * Made once for the whole file, hence the `mockClear` before each test: without it the reports of
 * earlier tests would count too.
 */
const reported = vi.spyOn(crashReports, 'error');

beforeEach(async () => {
  // React logs errors that a boundary catches, and here they are expected.
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const answer = () => ({ current_streak: streak, current_date: '2027-01-12', date_wise_sessions: [] });
  // A new `Response` for each call, because a body can be read only once.
  vi.stubGlobal('fetch', async () => new Response(JSON.stringify(answer())));
  streak = ODD;
  reported.mockClear();
  await act(async () =>
    render(
      <Provider store={createStore()}>
        <InsetsProvider>
          <NavigationContainer ref={container}>
            <Root.Navigator screenLayout={inFrame} screenOptions={{ presentation: 'transparentModal' }}>
              <Root.Screen name="Main" component={MainStack} />
              <Root.Screen name="Sheet" component={Streak} />
            </Root.Navigator>
          </NavigationContainer>
        </InsetsProvider>
      </Provider>,
    ),
  );
  // Vitest runs a function returned from `beforeEach` after the test, so each test starts with an
  // empty document.
  return cleanup;
});

test.each([
  ['a tab', ['Main', 'Home', 'Learn']],
  ['a tab that shows what others read', ['Main', 'Home', 'Shown']],
  ['a pushed screen', ['Main', 'Chapter']],
  ['a sheet', ['Sheet']],
  ['a card of a feed', ['Main', 'Home', 'Feed']],
])('%s that breaks is reported once, and reads anew on "Retry"', async (_, path) => {
  await open(...path);
  // The answer is still 13, so this retry breaks again. The next line therefore also proves that a
  // second failure with the same cause adds no report.
  await press('Retry');
  expect(reported).toHaveBeenCalledExactlyOnceWith(new Error('thirteen'));
  streak = 5;
  await press('Retry');
  expect(screen.getByText(/5 days/)).toBeTruthy();
  expect(screen.queryByText('Retry')).toBeNull();
});

// The pushed screen is left by the app bar's button, the sheet by the backdrop around its box.
// Both end on Play, the first tab.
test.each([
  ['a pushed screen', ['Main', 'Chapter'], 'Back'],
  ['a sheet, beside it', ['Sheet'], 'Close'],
])('a way leads out of %s that broke', async (_, path, wayOut) => {
  await open(...path);
  await press(wayOut);
  expect(screen.getByText('Games')).toBeTruthy();
  expect(screen.queryByText('Retry')).toBeNull();
  expect(container.getCurrentRoute()?.name).toBe('Play');
});
