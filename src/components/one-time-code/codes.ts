/** Seconds until another code may be asked for, by the clock: timers sleep while the app is in the background. */
export function getSecondsLeft(time: number, since: Date, now: Date): number {
  const passed = (now.getTime() - since.getTime()) / 1000;
  return passed > time ? 0 : Math.round(time - passed);
}

/** The code in a text message, which the reader ends with a message of its own. */
export const READER_TIMEOUT = 'Timeout Error.';
export const findCode = (text: string): string | undefined => text.match(/\d{4}/)?.[0];
