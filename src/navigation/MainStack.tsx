import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { ONBOARDING_SCREEN } from '../routes';
import { ALL_ROUTES, type RouteRecord } from '../routes/define';
import { OnboardingScreen } from '../screens/onboarding/OnboardingScreen';
import { useAppSelector } from '../store/hooks';
import { laterScreen } from './later/later';
import { CARD_STYLE, inFrame } from './ScreenFrame';
import { useVisitor } from './useVisitor';

const Stack = createStackNavigator();

const OPTIONS: StackNavigationOptions = {
  headerShown: false,
  animation: 'slide_from_right',
  cardStyle: CARD_STYLE,
};

const MAIN_ROUTES = ALL_ROUTES.filter(({ kind }) => kind === 'screen');

/** A stranger's first screen is here from the start. All others come later: a family's first one during the splash. */
const screenFor = (route: RouteRecord) => (route === ONBOARDING_SCREEN ? OnboardingScreen : laterScreen(route));

export function MainStack() {
  const visitor = useVisitor();
  const turn = useAppSelector(({ auth }) => String(auth.activeProfileId));
  return (
    // Signing in or out replaces all screens at once: none of them slides away without the family it was drawn for.
    <Stack.Navigator key={String(visitor.signedIn)} screenOptions={OPTIONS} screenLayout={inFrame}>
      {MAIN_ROUTES.filter(({ exists }) => exists(visitor)).map((route) => (
        <Stack.Screen
          key={route.ROUTE}
          name={route.ROUTE}
          navigationKey={route.endsWithTurn ? turn : undefined}
          component={screenFor(route)}
        />
      ))}
    </Stack.Navigator>
  );
}
