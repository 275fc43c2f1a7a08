/*
 * Shows an outlined dot for each page and a black one that slides over them with position.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useTheme } from '../../../theme/useTheme';
import { PAGES } from '../pages';

export function Dots({ position }: { position: SharedValue<number> }) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  const dot = {
    width: GUTTER / 2,
    height: GUTTER / 2,
    marginHorizontal: GUTTER / 4,
    borderRadius: GUTTER / 4,
    borderWidth: 1,
    borderColor: CLRS.BLACK,
  };
  // A dot takes half a GUTTER plus a quarter on either side, one GUTTER in all, so position 1 puts
  // the black dot exactly on the second. Change the sizes in dot and this step has to follow.
  const place = useAnimatedStyle(() => ({ transform: [{ translateX: GUTTER * position.get() }] }));
  return (
    <View aria-hidden style={styles.row}>
      {PAGES.map(({ title }) => (
        <View key={title} style={dot} />
      ))}
      <Animated.View style={[styles.current, dot, { backgroundColor: CLRS.BLACK }, place]} />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' }, current: { position: 'absolute', left: 0 } });
