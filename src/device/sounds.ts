import { type AudioPlayer, createAudioPlayer, setAudioModeAsync } from 'expo-audio';
import { appState } from './appState';
import { platform } from './platform';
import type { Sounds } from './sounds.types';

const isIos = platform.os() === 'ios';

let tuned: Promise<void> | undefined;
/** Once is enough for Android, where it may also move a phone call to the loudspeaker. */
function tune() {
  if (isIos || !tuned)
    tuned = setAudioModeAsync({ interruptionMode: 'mixWithOthers', playsInSilentMode: !isIos }).catch(() => {});
  return tuned;
}

export const sounds: Sounds = {
  tune: () => void (isIos && tune()),
  load(file, { loop = false, volume = 1 } = {}) {
    let player: AudioPlayer | undefined = createAudioPlayer(file);
    player.loop = loop;
    player.volume = volume;
    let isWanted = false;
    const rewind = () => player?.seekTo(0).catch(() => {});
    return {
      async play() {
        isWanted = true;
        await tune();
        if (!player || !isWanted || appState.current() === 'background') return;
        // iPhones may stop a hair before the end.
        if (player.duration > 0 && player.currentTime > player.duration - 0.05) rewind();
        player.play();
      },
      pause() {
        isWanted = false;
        player?.pause();
      },
      stop() {
        isWanted = false;
        player?.pause();
        rewind();
      },
      release() {
        // iPhones give other apps their sound back at a pause.
        player?.pause();
        // `remove()` would forget the player, which plays on until memory runs short.
        player?.release();
        player = undefined;
      },
    };
  },
};
