import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { useFadeIn } from './useFadeIn';

/** Fades in, unless a rocket covers it that will uncover it. */
export function ScreenContent({ animated = true, children }: PropsWithChildren<{ animated?: boolean }>) {
  return <Animated.View style={[styles.fill, useFadeIn(animated)]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
