import { useEffect, useRef, useState } from 'react';
import { appState } from '../../../device/appState';
import { sounds } from '../../../device/sounds';
import background from '../../../sounds/numdojo_background.mp3';
import planetTap from '../../../sounds/numdojo_planet_tap.mp3';

/** The music of the sky, which makes room for a game and for other apps. */
export function useMusic() {
  const [player] = useState(() => ({
    music: sounds.load(background, { loop: true, volume: 0.15 }),
    tap: sounds.load(planetTap),
  }));
  const isInGame = useRef(false);
  useEffect(() => {
    const { music, tap } = player;
    music.play();
    const stop = appState.subscribe((state) => {
      if (isInGame.current) return;
      if (state === 'active') music.play();
      else music.pause();
    });
    return () => {
      stop();
      isInGame.current = false;
      music.release();
      tap.release();
    };
  }, [player]);
  return {
    tap: player.tap,
    isInGame,
    pauseBackgroundAudio: () => {
      isInGame.current = true;
      player.music.pause();
    },
    resumeBackgroundAudio: () => {
      if (!isInGame.current) return;
      isInGame.current = false;
      player.music.play();
    },
  };
}
