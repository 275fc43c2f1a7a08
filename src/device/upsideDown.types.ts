export type UpsideDown = {
  /** A list that is drawn upside down needs help in a browser: with the mouse wheel, and with its own measures. */
  settle(list: unknown): (() => void) | undefined;
};
