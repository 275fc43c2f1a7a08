/** Seconds until another code may be asked for, after so many milliseconds: timers sleep while the app is in the background. */
export const getSecondsLeft = (time: number, passed: number) => Math.max(0, Math.round(time - passed / 1000));

/** The code in a text message, which the reader ends with a message of its own. */
export const READER_TIMEOUT = 'Timeout Error.';
export const findCode = (text: string): string | undefined => text.match(/\d{4}/)?.[0];
