/*
 * Covers the screen with a "Time's Up" panel and hands the sheet in through the parent's callback
 * as soon as nothing else is busy. An effect makes that call by itself, and a ref remembers that
 * it was made. The footer button calls the same callback, so a child can repeat it after a
 * failure. The cross in the corner only reports to the parent through `onClose`.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../../components/Button';
import { Text } from '../../../components/older/Text';
import { IconButton } from '../../../components/older/widgets/IconButton';
import { CLOSE_IMG } from '../../../img';
import { useTheme } from '../../../theme/useTheme';
import { useSheetInsets } from '../useSheetInsets';

type Props = { isBusy: boolean; onSheetSubmit: () => void; onClose: () => void };

/** Hands the sheet in by itself, once. If that fails, the child can do it. */
export function TimeUp({ isBusy, onSheetSubmit, onClose }: Props) {
  const { LAYOUT, CLRS } = useTheme();
  const { GAP, GUTTER } = LAYOUT;
  const { left, bottom } = useSheetInsets();
  // Kept in a ref, so that it outlasts the changes of `isBusy` without causing a redraw. After a
  // failure `isBusy` falls back to false and the effect runs again; without this mark it would
  // submit over and over.
  const isHandedIn = useRef(false);
  // Calls the newest callback without being a dependency: a parent that passes a new function at
  // each render doesn't set the effect off.
  const submit = useEffectEvent(onSheetSubmit);
  useEffect(() => {
    // If something is busy at first, nothing is marked yet, and the effect tries again when
    // `isBusy` turns false.
    if (isBusy || isHandedIn.current) return;
    isHandedIn.current = true;
    submit();
  }, [isBusy]);
  return (
    <View style={[StyleSheet.absoluteFill, { backgroundColor: CLRS.WHITE }]}>
      <View style={styles.middle}>
        <Text role="heading" size="xlarge" weight="bold">
          Time's Up
        </Text>
      </View>
      <View
        style={[styles.footer, { paddingVertical: GAP / 2, paddingHorizontal: GUTTER + left, marginBottom: bottom }]}
      >
        <Button
          label="Submit Sheet"
          renderAs="secondary"
          size="xsmall"
          alignSelf="flex-end"
          disabled={isBusy}
          busy={isBusy}
          onPress={onSheetSubmit}
        />
      </View>
      <View style={[styles.close, { top: GAP / 2, right: 2 * GAP }]}>
        <IconButton aria-label="Close" icon={CLOSE_IMG} iconSize={GUTTER} onPress={onClose} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  footer: { borderTopWidth: 1, borderColor: '#E0E0E0' },
  close: { position: 'absolute' },
});
