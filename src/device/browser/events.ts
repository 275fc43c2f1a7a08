import type { Attributes } from '../vendors.types';
import { hub } from './hub';

/** What happens to the phone that the browser plays; `window.device` makes it happen. */
export const events = {
  appState: hub<'active' | 'background'>(),
  back: hub<void>(),
  keyboard: hub<number>(),
  link: hub<string>(),
  installRecord: hub<Attributes>(),
  openRecord: hub<Attributes>(),
  pushToken: hub<string>(),
  sms: hub<string>(),
  insets: hub<{ top?: number; right?: number; bottom?: number; left?: number }>(),
};
