/*
 * Draws empty space between things, as a line or as a gap of the theme's size.
 */
import { View } from 'react-native';
import { useTheme } from '../../theme/useTheme';

type Props = { height?: number; color?: string; transparent?: boolean };

export function Separator({ height, color, transparent }: Props) {
  const { COLORS } = useTheme();
  // `transparent` wins over `color`, and a height of 0 becomes 1.
  return (
    <View style={{ height: height || 1, backgroundColor: transparent ? 'transparent' : color || COLORS.BORDER }} />
  );
}

export function GapSeparator() {
  return <View style={{ height: useTheme().LAYOUT.GAP }} />;
}
