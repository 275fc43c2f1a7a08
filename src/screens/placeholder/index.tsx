import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import type { RouteProp } from '@react-navigation/native';
import type { ComponentType } from 'react';
import type { BottomSheetProps } from '../../components/bottom-sheet/BottomSheet';
import { withBottomSheet } from '../../components/bottom-sheet/withBottomSheet';
import type { ModalProps } from '../../components/modal/view';
import { withModal } from '../../components/modal/withModal';
import { withDeeplinkAndStudent } from '../../components/screens/withDeeplinkAndStudent';
import { DEEPLINKS } from '../../constants/deeplinks';
import {
  ACHIEVEMENT_MODAL,
  MONTHLY_REPORTS_SCREEN,
  ND_PROGRESS_SCREEN,
  NUM_DOJO_REMINDER_SCREEN,
  ORVA_SCREEN,
  PARENT_REFERRAL_SCREEN,
  PHONE_VERIFICATION_SCREEN,
  PROGRESS_TABS,
  type RouteRecord,
  TIMELINE_SCREEN,
} from '../../constants/routes';
import { useCloseRoute } from '../../hooks/openRoute';
import { Placeholder } from './Placeholder';

type Route = { route: RouteProp<{ route: object | undefined }> };

const InSheet = ({ route, closeBottomSheet }: BottomSheetProps) => (
  <Placeholder route={route} onClose={() => closeBottomSheet()} />
);
const InCard = ({ route, closeModal }: ModalProps) => <Placeholder route={route} onClose={() => closeModal()} />;

function AsScreen({ route }: Route) {
  return <Placeholder route={route} onClose={useCloseRoute()} />;
}

const Tabs = createMaterialTopTabNavigator();
const Tab = withDeeplinkAndStudent(Placeholder);

const ProgressTabs = () => (
  <Tabs.Navigator backBehavior="none" screenOptions={{ lazy: true }}>
    {[TIMELINE_SCREEN, ND_PROGRESS_SCREEN, MONTHLY_REPORTS_SCREEN].map(({ ROUTE, LABEL }) => (
      <Tabs.Screen key={ROUTE} name={ROUTE} options={{ title: LABEL }} component={Tab} />
    ))}
  </Tabs.Navigator>
);

/** Stand in for what isn't built yet, each in the frame that it will have. */
const FRAMES = {
  screen: AsScreen,
  tab: Placeholder,
  sheet: withBottomSheet(InSheet),
  card: withModal(InCard, { closeButton: true }),
};

/** A link opens these too, and stays: another child's turn opens it again. */
const LEAVE_THEIR_LINK = [
  NUM_DOJO_REMINDER_SCREEN,
  ORVA_SCREEN,
  PHONE_VERIFICATION_SCREEN,
  ACHIEVEMENT_MODAL,
  PARENT_REFERRAL_SCREEN,
];

// biome-ignore lint/suspicious/noExplicitAny: in the place of any screen.
export function placeholder(route: RouteRecord, frame: keyof typeof FRAMES): ComponentType<any> {
  if (route === PROGRESS_TABS) return ProgressTabs;
  const takesLink = DEEPLINKS.some((link) => link.route === route) && !LEAVE_THEIR_LINK.includes(route);
  return takesLink ? withDeeplinkAndStudent<never>(FRAMES[frame]) : FRAMES[frame];
}
