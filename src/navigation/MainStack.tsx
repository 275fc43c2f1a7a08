import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { HOME_TABS, ONBOARDING_SCREEN, type RouteRecord } from '../constants/routes';
import { OnboardingScreen } from '../screens/onboarding/OnboardingScreen';
import { HomeScreen } from './home-tabs/HomeScreen';
import { laterScreen } from './later/later';
import { MAIN_ROUTES, routesFor } from './rows';
import { CARD_STYLE, inFrame } from './ScreenFrame';
import { useVisitor } from './useVisitor';

const Stack = createStackNavigator();

const OPTIONS: StackNavigationOptions = {
  headerShown: false,
  animation: 'slide_from_right',
  cardStyle: CARD_STYLE,
};

/** What the first frame may need is here from the start; all other screens come later. */
// biome-ignore lint/suspicious/noExplicitAny: each screen has props of its own, which the navigator gives.
const AT_START: Record<string, ComponentType<any>> = {
  [ONBOARDING_SCREEN.ROUTE]: OnboardingScreen,
  [HOME_TABS.ROUTE]: HomeScreen,
};
const screenFor = (route: RouteRecord) => AT_START[route.ROUTE] ?? laterScreen(route);

export function MainStack() {
  const visitor = useVisitor();
  return (
    // Signing in or out replaces all screens at once: none of them slides away without the family it was drawn for.
    <Stack.Navigator key={String(visitor.signedIn)} screenOptions={OPTIONS} screenLayout={inFrame}>
      {routesFor(MAIN_ROUTES, visitor).map((route) => (
        <Stack.Screen key={route.ROUTE} name={route.ROUTE} component={screenFor(route)} />
      ))}
    </Stack.Navigator>
  );
}
