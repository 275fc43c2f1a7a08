import type { Attributes } from './engine/types';

const SECRET =
  /^(otp|code|pin|username|image|picture|photo)$|password|passcode|token|secret|otp_?code|image_?(uri|url|data)|^data:/i;
const LONGEST = 1000;

const isPlain = (value: unknown) =>
  typeof value === 'number' ||
  typeof value === 'boolean' ||
  (typeof value === 'string' && value.length <= LONGEST && !value.startsWith('data:'));

/** What may leave the phone of a route's or a press's parameters: plain values, no records and nothing secret. */
export const plainParams = (params: object | undefined): Attributes =>
  Object.fromEntries(Object.entries(params ?? {}).filter(([key, value]) => isPlain(value) && !SECRET.test(key)));
