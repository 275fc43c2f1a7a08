import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useInsets } from '../../../device/insets';
import { useTheme } from '../../../theme/useTheme';
import type { CaptureTarget } from '../share-out/onShare';
import { Ground } from './Ground';

type Props = {
  /** What can be shared: laid out from the start, never seen. */
  card: ReactNode;
  /** Gets hold of the card, for the share buttons. */
  pointer: CaptureTarget;
  children: ReactNode;
};

/** The frame of every celebration: a drifting background over the whole screen, and what scrolls before it. */
export function Celebration({ card, pointer, children }: Props) {
  const { GAP, GUTTER } = useTheme().LAYOUT;
  const { bottom } = useInsets();
  // The share buttons lie there.
  const foot = bottom + 5 * GUTTER + 2 * GAP;
  return (
    <View style={styles.page}>
      <Ground />
      <View style={styles.holder} aria-hidden>
        {/* Android would leave out a view that draws nothing itself, and there would be nothing to take a picture of. */}
        <View ref={pointer} collapsable={false}>
          {card}
        </View>
      </View>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingBottom: foot }]}
      >
        {children}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  holder: { position: 'absolute', opacity: 0, pointerEvents: 'none' },
  content: { flexGrow: 1, alignItems: 'center' },
});
