export type UpsideDown = {
  /** For a list that is drawn upside down: a browser's mouse wheel has to be turned as well. Gives its end. */
  turnWheel(list: unknown): (() => void) | undefined;
};
