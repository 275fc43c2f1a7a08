/*
 * Loops the background music while the app is active and no game is on, and loads the tap sound
 * beside it. The pause and resume functions set isInGame, which also decides whether changes of
 * the app's state touch the music. Both sounds are released on unmount.
 */
import { useEffect, useEffectEvent, useState } from 'react';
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
  const [isInGame, setInGame] = useState(false);
  const follow = useEffectEvent((isActive: boolean) => {
    // Without this, returning to the app in mid-game would start the music again.
    if (isInGame) return;
    if (isActive) player.music.play();
    else player.music.pause();
  });
  useEffect(() => {
    const { music, tap } = player;
    music.play();
    const stop = appState.subscribe((state) => follow(state === 'active'));
    return () => {
      stop();
      music.release();
      tap.release();
    };
  }, [player]);
  return {
    tap: player.tap,
    isInGame,
    pauseBackgroundAudio: () => {
      setInGame(true);
      player.music.pause();
    },
    resumeBackgroundAudio: () => {
      setInGame(false);
      player.music.play();
    },
  };
}
