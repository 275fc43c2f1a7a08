/*
 * Builds the outermost stack, in which the main stack is one route and sheets and cards are laid
 * over it. The routes come from the shared list: first picked by kind, then on each render by
 * whether they exist for the current visitor. `keepUpgrade` takes part in the routing through the
 * navigator's router option.
 */
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { MAIN_STACK } from '../routes';
import { ALL_ROUTES } from '../routes/define';
import { useAppSelector } from '../store/hooks';
import { keepUpgrade } from './keepUpgrade';
import { laterScreen } from './later/later';
import { MainStack } from './MainStack';
import { CARD_STYLE, inFrame } from './ScreenFrame';
import { useVisitor } from './useVisitor';

const Stack = createStackNavigator();
/**
 * Picked once at load, since a route's kind does not depend on who is signed in.
 */
const ROOT_ROUTES = ALL_ROUTES.filter(({ kind }) => kind === 'sheet' || kind === 'card');

/** Sheets and cards draw and move themselves: the stack only lays them over what is there. */
const OPTIONS: StackNavigationOptions = {
  headerShown: false,
  presentation: 'transparentModal',
  animation: 'none',
  cardOverlayEnabled: false,
  cardStyle: { ...CARD_STYLE, backgroundColor: 'transparent' },
  gestureEnabled: false,
  detachPreviousScreen: false,
};

export function RootStack() {
  const visitor = useVisitor();
  // As the `navigationKey` of routes with `endsWithTurn`, a change of profile removes their open
  // screens. Other routes get undefined there and stay open.
  const turn = useAppSelector(({ auth }) => String(auth.activeProfileId));
  return (
    <Stack.Navigator screenOptions={OPTIONS} screenLayout={inFrame} UNSTABLE_router={keepUpgrade}>
      {ROOT_ROUTES.filter(({ exists }) => exists(visitor)).map((route) => (
        <Stack.Screen
          key={route.ROUTE}
          name={route.ROUTE}
          navigationKey={route.endsWithTurn ? turn : undefined}
          component={route === MAIN_STACK ? MainStack : laterScreen(route)}
        />
      ))}
    </Stack.Navigator>
  );
}
