import { windowSize } from '../device/windowSize';
import { getTheme } from './getTheme';

/** For measures outside components; components ask `useTheme`. */
export const THEME = getTheme(windowSize());
