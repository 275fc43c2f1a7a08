/*
 * Draws a button that is nothing but its label, on one line, with an optional rule beneath. What
 * isn't named here passes through to `Touchable`, but press feedback and the disabled state are
 * set after it and so can't be overridden.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { useHitSlop } from '../hooks/useHitSlop';
import { useTheme } from '../theme/useTheme';
import { Text } from './older/Text';
import { Touchable } from './older/Touchable';

type Props = Omit<ComponentProps<typeof Touchable>, 'children' | 'disabled' | 'feedback' | 'hitSlop'> &
  Pick<ComponentProps<typeof Text>, 'weight' | 'font' | 'size' | 'lineHeight'> & {
    /** A colour value. */
    color?: string;
    underline?: boolean;
    disabled?: boolean;
  };

export function FlatButton({
  label,
  disabled = false,
  onPress,
  color: asked,
  underline,
  weight = 'medium',
  font,
  size = 'normal',
  lineHeight,
  ...rest
}: Props) {
  const { LAYOUT, CLRS } = useTheme();
  // Text and underline share this colour, so the two can't drift apart.
  const color = asked ?? CLRS.BLACK;
  // Adds half a gutter of touchable room on each side, since the bare text is a small target.
  const hitSlop = useHitSlop({ all: LAYOUT.GUTTER / 2 });
  return (
    <Touchable {...rest} hitSlop={hitSlop} feedback={!disabled} disabled={disabled} label={label} onPress={onPress}>
      <Text
        font={font}
        size={size}
        weight={weight}
        lineHeight={lineHeight}
        color={color}
        numberOfLines={1}
        style={{ opacity: disabled ? 0.3 : 1 }}
      >
        {label}
      </Text>
      {underline && <View style={{ height: LAYOUT.GUTTER / 8, backgroundColor: color }} />}
    </Touchable>
  );
}
