import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { type ComponentType, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Boundary } from '../../components/boundary/Boundary';
import { idle } from '../../device/idle';
import { useActiveStudent } from '../../hooks/useActiveStudent';
import { useHeld } from '../../hooks/useHeld';
import { useZone } from '../../hooks/useZone';
import { ACCOUNT_SCREEN, LEARN_SCREEN, PLAY_SCREEN, PROGRESS_TABS, TIMELINE_SCREEN, WINS_SCREEN } from '../../routes';
import type { RouteRecord } from '../../routes/define';
import { inFrame } from '../ScreenFrame';
import { AboveTabBar } from './AboveTabBar';
import { firstTab } from './firstTab';
import { Header } from './header/Header';
import { TabBar } from './TabBar';

const Tabs = createBottomTabNavigator();
const TABS = [PLAY_SCREEN, LEARN_SCREEN, WINS_SCREEN, PROGRESS_TABS, ACCOUNT_SCREEN];

type Props = { screenOf: (route: RouteRecord, name?: 'ENROLLED_LEARN_SCREEN') => ComponentType };

/** What may be opened next, with the progress tab's first page. */
const NEXT: Parameters<Props['screenOf']>[] = [
  [LEARN_SCREEN],
  [LEARN_SCREEN, 'ENROLLED_LEARN_SCREEN'],
  [WINS_SCREEN],
  [PROGRESS_TABS],
  [TIMELINE_SCREEN],
  [ACCOUNT_SCREEN],
];

export const homeScreen = (screenOf: Props['screenOf']) => () => <HomeScreen screenOf={screenOf} />;

function HomeScreen({ screenOf }: Props) {
  const student = useHeld(useActiveStudent());
  // The tabs are full of days and times, and hold nothing that anybody has typed: after a flight they begin anew.
  const zone = useZone();
  // An enrolled child's learn tab is another screen than that of a child who only looks around.
  const variantOf = (tabRoute: RouteRecord) =>
    tabRoute === LEARN_SCREEN && student.enrolled_in_intel ? 'ENROLLED_LEARN_SCREEN' : undefined;
  // Its code runs while nobody waits for it, a screen at a time: a touch in between is not kept waiting by all of them.
  useEffect(() => {
    const runNext = async () => {
      for (const screen of NEXT) {
        await idle();
        screenOf(...screen);
      }
    };
    runNext();
  }, [screenOf]);
  return (
    <Tabs.Navigator
      initialRouteName={firstTab(student).ROUTE}
      backBehavior="none"
      screenOptions={{ headerShown: false }}
      // The progress tab keeps the page that was open, and has its pages begin anew.
      screenLayout={(props) => (
        <AboveTabBar key={props.route.name === PROGRESS_TABS.ROUTE ? '' : zone}>{inFrame(props)}</AboveTabBar>
      )}
      layout={({ state, children }) => {
        const tab = state.routes[state.index]?.name ?? '';
        return (
          <View style={styles.fill}>
            {tab !== ACCOUNT_SCREEN.ROUTE && (
              <Boundary>
                <Header
                  key={zone}
                  student={student}
                  routeName={tab}
                  theme={tab === PLAY_SCREEN.ROUTE ? 'dark' : 'light'}
                />
              </Boundary>
            )}
            {children}
          </View>
        );
      }}
      tabBar={(props) => (
        <Boundary>
          <TabBar {...props} />
        </Boundary>
      )}
    >
      {TABS.map((tabRoute) => (
        <Tabs.Screen
          key={tabRoute.ROUTE}
          name={tabRoute.ROUTE}
          getComponent={() => screenOf(tabRoute, variantOf(tabRoute))}
        />
      ))}
    </Tabs.Navigator>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
