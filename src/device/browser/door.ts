import { emptyFile } from '../files.web';
import type { OS } from '../platform.types';
import { playPlatform } from '../platform.web';
import { isTrial } from './address';
import { recorded } from './calls';
import { events } from './events';

/** What tests and people trying things out may do to the phone that the browser plays. */
const door = {
  openLink: (url: string) => events.link.emit(url),
  background: () => events.appState.emit('background'),
  foreground: () => events.appState.emit('active'),
  back: () => events.back.emit(),
  keyboard: (height: number) => events.keyboard.emit(height),
  emptyFile,
  platform: (os: OS) => playPlatform(os),
  calls: recorded,
};

export type Device = typeof door;

declare global {
  interface Window {
    device?: Device;
  }
}

if (isTrial && typeof window !== 'undefined') window.device = door;
