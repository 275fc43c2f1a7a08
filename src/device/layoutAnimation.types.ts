import type { LayoutAnimationConfig } from 'react-native';

export type LayoutAnimation = {
  /** Switches it on where the system wants to be asked. */
  enable(): void;
  /** The next change of layout moves there in place of jumping. */
  next(config: LayoutAnimationConfig): void;
};
