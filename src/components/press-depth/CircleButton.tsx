/*
 * Makes a round key out of the rectangular one, with a square content box and a corner radius as
 * large as the diameter. Sinking, pressing and colouring are left to `RectangleButton`.
 */
import type { ViewStyle } from 'react-native';
import { COLORS } from '../../theme/colors';
import { LAYOUT } from '../../theme/layout';
import { FlexView } from '../older/FlexView';
import { BASE } from './colors';
import { type KeyProps, RectangleButton } from './RectangleButton';

/**
 * The diameter alone sets the size, so a width cannot be passed beside it.
 */
type Props = Omit<KeyProps, 'width' | 'autoWidth' | 'depth'> & {
  diameter?: number;
  borderless?: boolean;
  bgColors?: readonly [base: string, face: string];
  /** Where the content stands between top and bottom. */
  justifyContent?: ViewStyle['justifyContent'];
};

const DIAMETER = 2 * LAYOUT.GUTTER;

export function CircleButton({
  diameter = DIAMETER,
  borderless = false,
  bgColors = [BASE, COLORS.WHITE],
  justifyContent = 'center',
  children,
  ...rest
}: Props) {
  const borderWidth = borderless ? 0 : LAYOUT.GUTTER / 8;
  // The border is added around the content, so it comes off both sides: a diameter of 40 with a
  // border of 2 leaves 36, and the key measures 40 again.
  const size = diameter - 2 * borderWidth;
  return (
    <RectangleButton {...rest} autoWidth bgColors={bgColors} borderRadius={diameter} borderWidth={borderWidth}>
      <FlexView width={size} height={size} alignItems="center" justifyContent={justifyContent}>
        {children}
      </FlexView>
    </RectangleButton>
  );
}
