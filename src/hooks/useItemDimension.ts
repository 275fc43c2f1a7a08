import { useTheme } from '../theme/useTheme';

/** Measures of rows of three buttons. */
export function useItemDimension() {
  const { GUTTER, CONTAINER_WIDTH } = useTheme().LAYOUT;
  const BTN_WIDTH = 5 * GUTTER;
  return { BTN_WIDTH, COL_GUTTER: (CONTAINER_WIDTH - 3 * BTN_WIDTH - 3 * GUTTER) / 4 };
}
