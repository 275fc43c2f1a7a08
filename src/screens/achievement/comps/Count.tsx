/*
 * Draws a disc whose number ticks up by one every 50 ms until it reaches the value passed in. Each
 * tick is a single timeout, and the state change it makes starts the next.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components/older/Text';
import { COLORS } from '../../../theme/colors';
import { useTheme } from '../../../theme/useTheme';

const STEP = 50;

/** Counts up to what was reached; nothing counts as no goal at all. */
export function Count({ value = 0 }: { value?: number }) {
  const { GUTTER } = useTheme().LAYOUT;
  const [shown, setShown] = useState(0);
  useEffect(() => {
    // Ends the chain: a value of 3 shows 0, 1, 2, 3 within about 150 ms. A value that falls later
    // leaves the higher number standing.
    if (shown >= value) return;
    const timer = setTimeout(setShown, STEP, shown + 1);
    return () => clearTimeout(timer);
  }, [shown, value]);
  // Stands below the hooks, which must run in the same order at every render.
  if (!value) return null;
  const disc = { width: 2 * GUTTER, height: 2 * GUTTER, borderRadius: GUTTER };
  return (
    <View style={[styles.disc, disc, { right: -GUTTER / 2, bottom: GUTTER / 2 }]}>
      <Text weight="bold" color={COLORS.WHITE}>
        {shown}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  disc: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.YELLOW_ORANGE,
  },
});
