/*
 * Shows a rocket animation that stands at its start or its end, or flies through once. A shared
 * value from 0 to 1 drives it: an effect resets the value and, when a flight is wanted, the screen
 * has focus and the file is there, runs it to 1 and then reports the landing.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Lottie } from '../../../device/Lottie';
import { useRemoteLottie } from '../../../hooks/useRemoteLottie';
import { useSameHandler } from '../../../hooks/useSameHandler';
import { ROCKET_STATION_LAUNCH_LOTTIE } from '../../../lottie';
import { useTheme } from '../../../theme/useTheme';
import { getScaledImageByWidth } from '../../../utils/sizes';

const { url, originalWidth, originalHeight } = ROCKET_STATION_LAUNCH_LOTTIE;

type Props = {
  /** Where it stands when it doesn't fly. */
  at: 'start' | 'end';
  /** Flies once, as soon as somebody looks. */
  flies: boolean;
  onLanded: () => void;
};

export function Rocket({ at, flies, onLanded }: Props) {
  const { GUTTER } = useTheme().LAYOUT;
  const { json } = useRemoteLottie({ url });
  const isSeen = useIsFocused();
  const progress = useSharedValue(at === 'end' && !flies ? 1 : 0);
  // The effect depends on this handler, so one with a new identity on each render would throw the
  // flight back to its start.
  const landed = useSameHandler(onLanded);

  const hasFile = json !== null;
  useEffect(() => {
    // Also stops a flight that nobody sees any more: it starts anew.
    progress.set(at === 'end' && !flies ? 1 : 0);
    if (flies && isSeen && json) {
      // The file gives its last frame and its frame rate: 90 frames at 30 a second make 3000
      // milliseconds.
      const duration = (json.op / json.fr) * 1000;
      progress.set(
        withTiming(1, { duration, easing: Easing.linear }, (finished) => {
          'worklet';
          // A flight cut short by a reset ends with finished false and must not count as landed.
          // The callback is a worklet, so the handler has to be scheduled on the React Native
          // side.
          if (finished) scheduleOnRN(landed);
        }),
      );
    }
  }, [flies, isSeen, json, at, progress, landed]);

  const size = getScaledImageByWidth({ width: originalWidth, height: originalHeight }, 7 * GUTTER);
  return (
    <View style={[styles.fill, { width: size.width, minHeight: size.height }]}>
      {hasFile && (isSeen || !flies) && (
        <Lottie source={json} progress={progress} resizeMode="cover" style={StyleSheet.absoluteFill} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flexGrow: 1 } });
