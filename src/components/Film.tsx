import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { appState } from '../device/appState';
import { platform } from '../device/platform';
import { sounds } from '../device/sounds';
import { askAfterBreak } from '../utils/afterBreak';

type Props = { url: string; plays: boolean; style: StyleProp<ViewStyle> };

/** A silent film that goes round. It rests where it is while it may not play, and never stops anybody's music. */
export function Film({ url, plays, style }: Props) {
  // Android would fetch it anew for each round.
  const useCaching = platform.os() === 'android';
  const player = useVideoPlayer({ uri: url, useCaching }, (made) => {
    made.loop = true;
    made.muted = true;
    made.audioMixingMode = 'mixWithOthers';
    made.keepScreenOnWhilePlaying = false;
  });
  useEffect(() => {
    if (!plays) return player.pause();
    const load = () => void player.replaceAsync({ uri: url, useCaching }).catch(() => {});
    const play = () => (appState.current() === 'active' ? player.play() : player.pause());
    const start = () => (player.status === 'error' ? load() : play());
    start();
    // Phones pause it when the app leaves, and nobody starts it again.
    const stopFollowing = appState.subscribe(start);
    let isFirst = true;
    let stopWaiting: (() => void) | undefined;
    const changes = player.addListener('statusChange', ({ status }) => {
      stopWaiting?.();
      if (status !== 'error') return play();
      stopWaiting = askAfterBreak(load, isFirst);
      isFirst = false;
    });
    return () => {
      stopWaiting?.();
      changes.remove();
      stopFollowing();
    };
  }, [player, plays, url, useCaching]);
  useEffect(() => {
    const changes = player.addListener('playingChange', sounds.tune);
    return () => changes.remove();
  }, [player]);
  return (
    <VideoView
      player={player}
      nativeControls={false}
      contentFit="contain"
      playsInline
      // The other kind lies above everything and has no round corners.
      surfaceType="textureView"
      style={style}
    />
  );
}
