/*
 * Sets a looping glow behind its children and an optional picture in front of them. The layers
 * follow the order of the siblings, so moving one changes what covers what. Both overlays are
 * absolute and ignore touches, so they add no height and leave the children pressable.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { RemoteImage } from '../../../components/RemoteImage';
import { RemoteLottie } from '../../../components/RemoteLottie';
import { ORANGE_GLOW_FAN_LOTTIE } from '../../../lottie';
import { useTheme } from '../../../theme/useTheme';

/** A card with a picture that rises out of it, over a turning glow. */
export function OverGlow({ url, children }: PropsWithChildren<{ url?: string }>) {
  const { GUTTER } = useTheme().LAYOUT;
  const size = 7 * GUTTER;
  // With a gutter of 16 the picture is 112 high and begins 80 above the card, so its lower 32 lie
  // over the card's top.
  const glow = 1.5 * size;
  return (
    <View>
      <View style={[styles.over, { top: -0.9 * size }]}>
        <RemoteLottie {...ORANGE_GLOW_FAN_LOTTIE} width={glow} autoPlay loop />
      </View>
      {children}
      {url && (
        <View style={[styles.over, { top: -5 * GUTTER }]}>
          <RemoteImage url={url} width={size} height={size} resizeMode="contain" alt="" />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  over: { position: 'absolute', left: 0, right: 0, alignItems: 'center', pointerEvents: 'none' },
});
