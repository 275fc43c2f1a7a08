/*
 * Gives the sinking key a hexagonal look, with one hexagon as the base and another as the face.
 * The base colour also outlines the face. The face's hexagon sets the key's size, and the children
 * are centred in a layer over it, so they do not change that size.
 */
import { StyleSheet } from 'react-native';
import { FlexView } from '../older/FlexView';
import { BaseButton } from './BaseButton';
import { BASE, FACE } from './colors';
import { Hexagon } from './Hexagon';
import type { KeyProps } from './RectangleButton';

type Props = Omit<KeyProps, 'autoWidth' | 'depth'> & {
  /**
   * Required here, because the height follows from it: 80 wide is 96 high.
   */
  width: number;
  bgColors?: readonly [base: string, face: string];
};

export function HexagonButton({ width, bgColors: [base, face] = [BASE, FACE], children, ...rest }: Props) {
  return (
    <BaseButton
      {...rest}
      width={width}
      renderBackground={({ style }) => (
        <Hexagon width={width} fill={base} stroke={base} strokeWidth={2} style={style} />
      )}
      renderForeground={({ style }) => (
        <>
          <Hexagon width={width} fill={face} stroke={base} strokeWidth={2} style={style} />
          <FlexView style={StyleSheet.absoluteFill} alignItems="center" justifyContent="center">
            {children}
          </FlexView>
        </>
      )}
    />
  );
}
