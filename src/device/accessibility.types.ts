import type { Unsubscribe } from './events.types';

export type Accessibility = {
  /** Whether the person wants less movement on the screen. */
  reducedMotion(): boolean;
  subscribe(listener: () => void): Unsubscribe;
  /** A screen reader says what has just come up. */
  announce(text: string): void;
};
