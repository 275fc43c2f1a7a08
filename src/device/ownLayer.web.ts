import type { ViewStyle } from 'react-native';

/** Else the browser paints them anew for each frame. */
export const ownLayer = { willChange: 'transform, opacity' } as ViewStyle;
