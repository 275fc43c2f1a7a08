/*
 * Pins a nearly opaque strip to the bottom edge and lays its children out in a row of the given
 * `height`; `BookDemo` and `DemoTime` both draw themselves inside it.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useInsets } from '../../device/insets';
import { useTheme } from '../../theme/useTheme';
import { Container } from '../Container';

const CLOUD = 'rgba(246, 246, 246, 0.97)';

/** Lies over the end of the screen. */
export function Bar({ height, homeTabs, children }: PropsWithChildren<{ height: number; homeTabs: boolean }>) {
  const { GUTTER } = useTheme().LAYOUT;
  // The inset is added below the row, not taken from `height`: 60 with an inset of 34 covers 94
  // without tabs, and 60 with them.
  const { bottom } = useInsets();
  return (
    <View style={[styles.bar, { paddingBottom: homeTabs ? 0 : bottom }]}>
      <Container inherit={false} gutterX={1} style={[styles.row, { height, gap: GUTTER / 2 }]}>
        {children}
      </Container>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0, backgroundColor: CLOUD },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
