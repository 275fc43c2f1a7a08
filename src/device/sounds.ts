import { createAudioPlayer } from 'expo-audio';
import type { Sounds } from './sounds.types';

export const sounds: Sounds = {
  load(file, { loop = false, volume = 1 } = {}) {
    const player = createAudioPlayer(file);
    player.loop = loop;
    player.volume = volume;
    const rewind = () => player.seekTo(0).catch(() => {});
    return {
      play() {
        if (player.duration > 0 && player.currentTime >= player.duration) rewind();
        player.play();
      },
      pause: () => player.pause(),
      stop() {
        player.pause();
        rewind();
      },
      release: () => player.remove(),
    };
  },
};
