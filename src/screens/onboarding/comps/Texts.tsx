/*
 * Sets the pages' texts in one row, each as wide as the device, and moves the whole row by
 * position, so a passage between pages slides one text out while the next comes in.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Container } from '../../../components/Container';
import { Separator } from '../../../components/Separator';
import { Text } from '../../../components/Text';
import { useTheme } from '../../../theme/useTheme';
import { PAGES } from '../pages';

/** The pages' texts side by side; the current one is in view. */
export function Texts({ position }: { position: SharedValue<number> }) {
  const { DEVICE_WIDTH } = useTheme().LAYOUT;
  // With a width of 390, position 1 puts the strip at -390 and 1.5 at -585, half of each neighbour
  // in view.
  const place = useAnimatedStyle(() => ({ transform: [{ translateX: -DEVICE_WIDTH * position.get() }] }));
  // The strip is wider than the screen, so its parent has to align it to the left: centred,
  // position 0 would not show the first page.
  return (
    <Animated.View style={[styles.strip, { width: PAGES.length * DEVICE_WIDTH }, place]}>
      {PAGES.map(({ title, text }) => (
        <View key={title} style={{ width: DEVICE_WIDTH }}>
          <Container inherit={false} gutterX={1.5}>
            <Text renderAs="h2" align="center" role="heading">
              {title}
            </Text>
            <Separator heightX={0.75} />
            <Text renderAs="body1" align="center" color="BLACK_75">
              {text}
            </Text>
          </Container>
        </View>
      ))}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ strip: { flexDirection: 'row' } });
