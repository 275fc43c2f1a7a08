/*
 * Gathers the controls of the played phone in one object on `window`. Some emit an event, which
 * reaches whoever is subscribed at that moment; others set a field of `answers`, which holds until
 * it is set again; `calls` gives back what has been recorded.
 */
import { emptyFile } from '../files.web';
import type { OS } from '../platform.types';
import { playPlatform } from '../platform.web';
import { isTrial } from './address';
import { answers } from './answers';
import { recorded } from './calls';
import { events } from './events';
import { playShare } from './sharing';
import { keepState } from './storedState';

/** What tests and people trying things out may do to the phone that the browser plays. */
const door = {
  openLink: events.link.emit,
  background: () => events.appState.emit('background'),
  foreground: () => events.appState.emit('active'),
  back: () => events.back.emit(),
  keyboard: events.keyboard.emit,
  pushToken: events.pushToken.emit,
  sms: events.sms.emit,
  // Changes the answer of this kit alone; the others keep theirs.
  signIn(kit: 'google' | 'facebook' | 'apple', answer: string) {
    answers.signIn[kit] = answer;
  },
  pick(answer: string) {
    answers.pick = answer;
  },
  storeReview(available: boolean) {
    answers.storeReview = available;
  },
  share: playShare,
  capture(answer: 'error') {
    answers.capture = answer;
  },
  whatsApp(installed: boolean) {
    answers.whatsApp = installed;
  },
  installRecord: events.installRecord.emit,
  openRecord: events.openRecord.emit,
  trackingAnswer(answer: string) {
    answers.tracking = answer;
  },
  insets: events.insets.emit,
  emptyFile,
  storedState: keepState,
  platform: (os: OS) => playPlatform(os),
  calls: recorded,
};

/**
 * The type follows the object above. It is optional, as a production build sets no `device`.
 */
declare global {
  interface Window {
    device?: typeof door;
  }
}

// Without a `window`, as when the module is loaded outside of a browser, there is nothing to hang
// it on.
if (isTrial && typeof window !== 'undefined') window.device = door;
