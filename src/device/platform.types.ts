export type OS = 'android' | 'ios';

export type Platform = {
  /** The phone's system; in the browser the one it plays. */
  os(): OS;
  /** The system's version, as "17.2". */
  version(): string;
};
