import { hub } from './hub';

/** What happens to the phone that the browser plays; `window.device` makes it happen. */
export const events = {
  appState: hub<'active' | 'background'>(),
  back: hub<void>(),
  keyboard: hub<number>(),
  link: hub<string>(),
};
