/**
 * Checks the whole text, in lower case, against one ASCII pattern.
 */
export const isEmailValid = (text: string): boolean =>
  /^[a-z0-9._%+-]+@[a-z0-9.-]+\.[a-z]{2,63}$/.test(text.toLowerCase());
