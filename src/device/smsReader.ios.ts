import type { SmsReader } from './signIn.types';

/** An iPhone offers the code above its keyboard. The package that reads messages throws there as soon as it is imported. */
export const smsReader: SmsReader = { subscribe: () => () => {} };
