import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { MAIN_STACK } from '../constants/routes';
import { keepUpgrade } from './keepUpgrade';
import { laterScreen } from './later/later';
import { MainStack } from './MainStack';
import { ROOT_ROUTES, routesFor } from './rows';
import { CARD_STYLE, inFrame } from './ScreenFrame';
import { useVisitor } from './useVisitor';

const Stack = createStackNavigator();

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
  return (
    <Stack.Navigator screenOptions={OPTIONS} screenLayout={inFrame} UNSTABLE_router={keepUpgrade}>
      {routesFor(ROOT_ROUTES, visitor).map((route) => (
        <Stack.Screen
          key={route.ROUTE}
          name={route.ROUTE}
          component={route === MAIN_STACK ? MainStack : laterScreen(route)}
        />
      ))}
    </Stack.Navigator>
  );
}
