import {
  createMaterialTopTabNavigator,
  type MaterialTopTabNavigationOptions,
} from '@react-navigation/material-top-tabs';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { FlexView } from '../../components/FlexView';
import { Text } from '../../components/Text';
import { makePressGuard } from '../../device/pressGuard';
import { useMPRLatestReportReady } from '../../hooks/useMPRLatestReportReady';
import { MONTHLY_REPORTS_SCREEN, ND_PROGRESS_SCREEN, type PROGRESS_TABS, TIMELINE_SCREEN } from '../../routes';
import type { RouteRecord } from '../../routes/define';
import type { ScreenProps } from '../../routes/props';
import { useAppSelector } from '../../store/hooks';
import type { RootState } from '../../store/rootReducer';
import { useTheme } from '../../theme/useTheme';
import { readAppLink } from '../../utils/appLink';
import { findActiveStudent } from '../../utils/students';
import { linkParams } from '../links/params';
import { inFrame } from '../ScreenFrame';

const Tabs = createMaterialTopTabNavigator();

type Enrolment = { enrolled_in_intel?: boolean; intel_enrollment_id?: string | number | null };

const isEnrolled = (student?: Enrolment | null) => !!student?.enrolled_in_intel && !!student.intel_enrollment_id;

/** A child without live classes has the practice alone. */
const getTabs = (enrolled: boolean) =>
  enrolled ? [TIMELINE_SCREEN, ND_PROGRESS_SCREEN, MONTHLY_REPORTS_SCREEN] : [ND_PROGRESS_SCREEN];

/** Whether a link to one of these tabs is for an enrolled child: the tab has to be there before the child is active. */
function isEnrolledChildLinked({ deeplink, auth }: RootState) {
  const link = deeplink.url ? readAppLink(deeplink.url) : null;
  // Others may stay pending for long, while the child who is active keeps its own tabs.
  if (!link || getTabs(true).every(({ PATH }) => PATH !== link.path)) return false;
  const { apid } = linkParams({ path: '' }, link.query, auth.students);
  return apid !== undefined && isEnrolled(findActiveStudent(auth.students, apid));
}

type Props = ScreenProps<typeof PROGRESS_TABS>;

/** The row of tabs isn't ours, and doesn't tell where it was pressed. */
const counts = makePressGuard();

export const progressTabs = (screenOf: (route: RouteRecord) => ComponentType) => (props: Props) => (
  <ProgressScreen {...props} screenOf={screenOf} />
);

function ProgressScreen({ student, screenOf }: Props & { screenOf: (route: RouteRecord) => ComponentType }) {
  const { LAYOUT, CLRS } = useTheme();
  const { DEVICE_WIDTH, TABS_HEIGHT, GUTTER } = LAYOUT;
  const isLinked = useAppSelector(isEnrolledChildLinked);
  const isReportNew = useMPRLatestReportReady();
  const tabs = getTabs(isEnrolled(student) || isLinked);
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
      backBehavior="none"
      initialLayout={{ width: DEVICE_WIDTH, height: TABS_HEIGHT }}
      screenOptions={options}
      screenLayout={inFrame}
      screenListeners={{
        tabPress(event) {
          if (!counts(performance.now(), [event.target])) event.preventDefault();
        },
      }}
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
