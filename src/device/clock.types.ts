export type Clock = {
  now(): Date;
  /** The device's time zone, as "Europe/London". */
  zone(): string;
};
