/*
 * Centres a failure view, the usual one or a given `Component`, and fades it in as it appears.
 */
import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import type { ColorName } from '../../../theme/clrs';
import { useTheme } from '../../../theme/useTheme';
import { Failure, type FailureProps } from '../../Failure';
import { useFadeIn } from './useFadeIn';

type Props = FailureProps & { Component?: ComponentType<FailureProps>; background?: ColorName };

export function FailureContainer({ Component = Failure, background, ...rest }: Props) {
  const { CLRS } = useTheme();
  // Without a background name the colour stays undefined, and what lies behind shows through.
  const color = { backgroundColor: background && CLRS[background] };
  return (
    <Animated.View style={[styles.middle, color, useFadeIn()]}>
      <Component {...rest} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ middle: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
