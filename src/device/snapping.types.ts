import type { ViewStyle } from 'react-native';

/** Phones come to rest at the offsets that a list names; a browser has to be told by styles. */
export type Snapping = {
  /** For a sideways list. */
  row?: ViewStyle;
  /** For an item that rests this far from the list's left edge. */
  item(left: number): ViewStyle | undefined;
};
