import { type AudioPlayer, createAudioPlayer } from 'expo-audio';
import { appState } from './appState';
import type { Sounds } from './sounds.types';

export const sounds: Sounds = {
  load(file, { loop = false, volume = 1 } = {}) {
    let player: AudioPlayer | undefined = createAudioPlayer(file);
    player.loop = loop;
    player.volume = volume;
    const rewind = () => player?.seekTo(0).catch(() => {});
    return {
      play() {
        if (!player || appState.current() === 'background') return;
        // iPhones may stop a hair before the end.
        if (player.duration > 0 && player.currentTime > player.duration - 0.05) rewind();
        player.play();
      },
      pause: () => player?.pause(),
      stop() {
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
