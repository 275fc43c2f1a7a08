import { windowSize } from '../device/windowSize';
import { getLayout } from './getLayout';

/** For styles outside components. The theme's own LAYOUT differs in DEVICE_HEIGHT: there it is the root view's. */
export const LAYOUT = getLayout(windowSize());
