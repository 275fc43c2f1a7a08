export type Clock = {
  now(): Date;
  /** Milliseconds since some moment, for what lasts: nobody can set them forward or back. */
  steady(): number;
  /** The device's time zone, as "Europe/London". */
  zone(): string;
};
