import type { ColorName } from '../../theme/clrs';
import { useTheme } from '../../theme/useTheme';
import { FlexView } from '../FlexView';

/** The bar of one course below a day's number. */
export function CalendarMarking({ color }: { color: ColorName }) {
  const { GUTTER } = useTheme().LAYOUT;
  return (
    <FlexView width={0.6875 * GUTTER} height={0.1875 * GUTTER} borderRadius={0.03125 * GUTTER} background={color} />
  );
}
