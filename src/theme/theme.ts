import { Dimensions } from 'react-native';
import { getTheme } from './getTheme';

/** For measures outside components; components ask `useTheme`. */
export const THEME = getTheme(Dimensions.get('window'));
