// What any app on the same libraries does at its start: one screen with one button.
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { registerRootComponent } from 'expo';
import { Pressable, StyleSheet, Text } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { scheduleOnUI } from 'react-native-worklets';
import { Provider, useDispatch, useSelector } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';

/**
 * The state is a bare number, starting at 0, so the first screen reads "Pressed 0 times".
 * phoneStart.ts waits for just that text: change both together.
 */
const store = createStore((presses: number = 0, { type }) => (type === 'PRESS' ? presses + 1 : presses));
const Stack = createStackNavigator();

function Screen() {
  const presses = useSelector((count: number) => count);
  const dispatch = useDispatch();
  const press = () => {
    dispatch({ type: 'PRESS' });
    // The worklet does nothing itself; the call is there to bring the worklets library into use.
    scheduleOnUI(() => {
      'worklet';
    });
  };
  return (
    <Pressable accessibilityRole="button" onPress={press}>
      <Text>Pressed {presses} times</Text>
    </Pressable>
  );
}

function App() {
  // Screen's hooks need the store's Provider above them, and the navigator needs its container.
  return (
    <GestureHandlerRootView style={styles.fill}>
      <Provider store={store}>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="Start" component={Screen} />
          </Stack.Navigator>
        </NavigationContainer>
      </Provider>
    </GestureHandlerRootView>
  );
}

/**
 * The outermost view fills the window, as all below it gets its room from there.
 */
const styles = StyleSheet.create({ fill: { flex: 1 } });

registerRootComponent(App);
