/*
 * Plays each loaded sound through an `Audio` element of its own and records the calls under the
 * asset's name. A pause keeps the place, while a stop goes back to the start.
 */
import { Asset } from 'expo-asset';
import { appState } from './appState';
import { record } from './browser/calls';
import type { Sounds } from './sounds.types';

export const sounds: Sounds = {
  load(file, { loop = false, volume = 1 } = {}) {
    const { uri, name } = Asset.fromModule(file);
    const audio = Object.assign(new Audio(uri), { preload: 'auto', loop, volume });
    const note = (call: string) => record(`sounds.${call}`, name);
    note('load');
    return {
      play() {
        // Comes before the note, so a sound held back in the background leaves no record.
        if (appState.current() === 'background') return;
        note('play');
        // Browsers keep silent until the page has been touched.
        audio.play()?.catch(() => {});
      },
      pause() {
        note('pause');
        audio.pause();
      },
      stop() {
        note('stop');
        audio.pause();
        audio.currentTime = 0;
      },
      release() {
        note('release');
        audio.pause();
        // Without its `src` the element has no file to play again.
        audio.removeAttribute('src');
      },
    };
  },
  tune() {},
};
