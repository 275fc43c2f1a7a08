import type { ViewStyle } from 'react-native';

/** For large things that fade or move without end. Phones give them a layer by themselves. */
export const ownLayer: ViewStyle = {};
