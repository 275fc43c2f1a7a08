import { Dimensions } from 'react-native';
import { getLayout } from './getLayout';

/** For styles outside components. The theme's own LAYOUT differs in DEVICE_HEIGHT: there it is the root view's. */
export const LAYOUT = getLayout(Dimensions.get('window'));
