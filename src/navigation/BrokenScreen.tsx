/*
 * Shows a failure with a retry in place of a broken screen, in a shape that fits where the screen
 * lay. The navigator's state and the route's own key tell whether anything lies beneath it. A
 * first screen or a tab gets the failure alone, a pushed screen also gets the app bar, and a sheet
 * or card gets a small box over a dark backdrop that closes it.
 */
import { type NavigationProp, type ParamListBase, useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { AppBar } from '../components/AppBar';
import { Failure } from '../components/Failure';
import { ModalContainer } from '../components/modal/ModalContainer';
import { Pressable } from '../components/Pressable';
import { FailureContainer } from '../components/screens/comps/FailureContainer';
import { closeRoute } from '../hooks/openRoute';
import { useTheme } from '../theme/useTheme';

/** In place of a screen that can't be drawn, with the way out that it had. */
export function BrokenScreen({ onRefresh }: { onRefresh: () => void }) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { key } = useRoute();
  const { CLRS, LAYOUT } = useTheme();
  const stack = navigation.getState();
  // In a stack of Home and Chapter, Chapter is above and Home is not. A tab navigator has another
  // `type`, so a tab never counts as above, whatever its position.
  const isAbove = stack.type === 'stack' && stack.routes[0]?.key !== key;
  // The outermost stack holds the sheets and cards.
  const isOverlay = isAbove && !navigation.getParent();

  if (!isOverlay)
    return (
      <>
        {isAbove && <AppBar />}
        <FailureContainer background="WHITE" onRefresh={onRefresh} />
      </>
    );
  return (
    <View style={styles.middle}>
      <Pressable
        aria-label="Close"
        style={[StyleSheet.absoluteFill, { backgroundColor: CLRS.BLACK_75 }]}
        onPress={() => closeRoute(navigation, key)}
      />
      <ModalContainer gutterX={1.5} gapX={1.5} width={LAYOUT.CONTAINER_WIDTH - 3 * LAYOUT.GUTTER}>
        <Failure onRefresh={onRefresh} />
      </ModalContainer>
    </View>
  );
}

const styles = StyleSheet.create({ middle: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
