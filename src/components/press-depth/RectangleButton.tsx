/*
 * Draws a key with rounded corners: a box in the base colour behind, and a face made of a backing
 * layer and a bordered box that holds the children. `BaseButton` places the base and moves the
 * whole face, backing included.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LAYOUT } from '../../theme/layout';
import { useTheme } from '../../theme/useTheme';
import { BaseButton, type BaseButtonProps } from './BaseButton';
import { BASE, FACE } from './colors';

/**
 * `label` is taken out and declared again, which makes it required whatever the base type says.
 */
export type KeyProps = Omit<BaseButtonProps, 'renderBackground' | 'renderForeground' | 'label'> & {
  /** The click's name in analytics. */
  label: string;
  children: ReactNode;
};

/**
 * The third colour is optional, so a plain pair of base and face fits as well.
 */
type Colors = readonly [base: string, face: string, underFace?: string];
const DEFAULT: Colors = [BASE, FACE];
const BORDER_WIDTH = LAYOUT.GUTTER / 8;

type Props = KeyProps & {
  /** Of the base and the face's border, of the face, and of what lies under a face that lets light through. */
  bgColors?: Colors;
  borderRadius?: number;
  borderWidth?: number;
  /**
   * Fades the base, the face and the children inside it, but not the layer under the face.
   */
  opacity?: number;
};

export function RectangleButton({
  bgColors: [base, face, underFace] = DEFAULT,
  borderRadius = LAYOUT.GUTTER,
  borderWidth = BORDER_WIDTH,
  opacity = 1,
  children,
  ...rest
}: Props) {
  const { CLRS } = useTheme();
  // Without this layer the base would show through a faded or translucent face.
  const under = { borderRadius, backgroundColor: underFace ?? CLRS.WHITE };
  return (
    <BaseButton
      {...rest}
      renderBackground={({ style }) => <View style={[{ borderRadius, opacity, backgroundColor: base }, style]} />}
      renderForeground={({ style }) => (
        <>
          <View style={[StyleSheet.absoluteFill, under]} />
          <View style={[{ borderRadius, borderWidth, opacity, borderColor: base, backgroundColor: face }, style]}>
            {children}
          </View>
        </>
      )}
    />
  );
}
