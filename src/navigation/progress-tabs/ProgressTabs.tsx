/*
 * Shows the progress pages of the active child as tabs that can be swiped. tabsOf decides which
 * tabs there are, and the caller's `screenOf` supplies the component for each. The tab last
 * focused is remembered together with the child's id, outside the navigator, so that it outlives a
 * rebuild of the navigator when the number of tabs changes. A single tab gets neither bar nor
 * swiping.
 */
import {
  createMaterialTopTabNavigator,
  type MaterialTopTabNavigationOptions,
} from '@react-navigation/material-top-tabs';
import { type ComponentType, Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FlexView } from '../../components/FlexView';
import { Text } from '../../components/Text';
import type { Id } from '../../constants/records';
import { makePressGuard } from '../../device/pressGuard';
import { useActiveStudent } from '../../hooks/useActiveStudent';
import { useMPRLatestReportReady } from '../../hooks/useMPRLatestReportReady';
import { useZone } from '../../hooks/useZone';
import { MONTHLY_REPORTS_SCREEN } from '../../routes';
import type { RouteRecord } from '../../routes/define';
import { useTheme } from '../../theme/useTheme';
import { inFrame } from '../ScreenFrame';
import { tabsOf } from './tabsOf';

/**
 * Made once, outside the components: a navigator created while rendering would be a new component
 * type each time and lose its state.
 */
const Tabs = createMaterialTopTabNavigator();

type Props = { screenOf: (route: RouteRecord) => ComponentType };

/**
 * Each call returns a new component type, so call it once and keep the result; a call during
 * rendering would mount the whole screen afresh.
 */
export const progressTabs = (screenOf: Props['screenOf']) => () => <ProgressScreen screenOf={screenOf} />;

/** The row of tabs isn't ours, and doesn't tell where it was pressed. */
const counts = makePressGuard();

function ProgressScreen({ screenOf }: Props) {
  const student = useActiveStudent();
  const { LAYOUT, CLRS } = useTheme();
  const { DEVICE_WIDTH, TABS_HEIGHT, GUTTER } = LAYOUT;
  const isReportNew = useMPRLatestReportReady();
  // tabsOf gives either one tab or three, so the length alone tells the sets apart. The
  // navigator's key relies on that; another set of equal length would need a different key.
  const tabs = tabsOf(student);
  // Keys the content of each page below, so a change of zone mounts the pages anew while the
  // navigator keeps its place.
  const zone = useZone();
  // Empty until a tab has had focus. With nd-progress open, a child who goes from one tab to three
  // starts the new navigator there and not on the timeline; for another child the id doesn't
  // match, and the first tab opens.
  const [open, setOpen] = useState<{ tab: string; by: Id }>();
  const options: MaterialTopTabNavigationOptions = {
    lazy: true,
    swipeEnabled: tabs.length > 1,
    tabBarStyle: { height: TABS_HEIGHT, backgroundColor: 'transparent', elevation: 0, boxShadow: 'none' },
    tabBarItemStyle: { minHeight: TABS_HEIGHT, padding: 0 },
    tabBarIndicatorStyle: { backgroundColor: CLRS.BLACK, height: GUTTER / 8 },
  };
  return (
    <Tabs.Navigator
      // Phones tell a moment later which page was turned to: the tabs of another child may not have it.
      key={tabs.length}
      // A child who has just been enrolled gets more of them.
      initialRouteName={tabs.find(({ ROUTE }) => open?.by === student.id && open.tab === ROUTE)?.ROUTE}
      backBehavior="none"
      initialLayout={{ width: DEVICE_WIDTH, height: TABS_HEIGHT }}
      screenOptions={options}
      screenLayout={(props) => <Fragment key={zone}>{inFrame(props)}</Fragment>}
      screenListeners={({ route }) => ({
        focus: () => setOpen({ tab: route.name, by: student.id }),
        tabPress(event) {
          // Cancelling the event keeps the navigator from turning to the tab.
          if (!counts(performance.now(), [event.target])) event.preventDefault();
        },
      })}
      tabBar={tabs.length > 1 ? undefined : () => null}
    >
      {tabs.map((route) => (
        <Tabs.Screen
          key={route.ROUTE}
          name={route.ROUTE}
          options={{
            title: route.LABEL,
            tabBarLabel: ({ focused }) => (
              <TabLabel
                label={route.LABEL}
                focused={focused}
                hasDot={route === MONTHLY_REPORTS_SCREEN && isReportNew}
              />
            ),
          }}
          getComponent={() => screenOf(route)}
        />
      ))}
    </Tabs.Navigator>
  );
}

/**
 * The dot is positioned absolutely, so it doesn't push the label aside, and it goes while the tab
 * is focused. With a GUTTER of 16 it is 6 wide, and its radius of 4 makes it round.
 */
function TabLabel({ label, focused, hasDot }: { label: string; focused: boolean; hasDot: boolean }) {
  const { GUTTER } = useTheme().LAYOUT;
  return (
    <View>
      <Text renderAs="eyebrow2" align="center" color={focused ? 'BLACK' : 'BLACK_75'} numberOfLines={1}>
        {label}
      </Text>
      {hasDot && !focused && (
        <FlexView
          aria-label="new"
          background="RED"
          width={0.375 * GUTTER}
          height={0.375 * GUTTER}
          borderRadius={0.25 * GUTTER}
          style={[styles.dot, { top: 0.25 * GUTTER, right: -0.75 * GUTTER }]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ dot: { position: 'absolute' } });
