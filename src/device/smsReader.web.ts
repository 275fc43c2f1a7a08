/*
 * Passes listeners straight on to the browser's `events.sms`.
 */
import { events } from './browser/events';
import type { SmsReader } from './signIn.types';

export const smsReader: SmsReader = { subscribe: events.sms.subscribe };
