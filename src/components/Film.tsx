import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

type Props = { url: string; plays: boolean; style: StyleProp<ViewStyle> };

/** A silent film that goes round. It rests where it is while it may not play, and never stops anybody's music. */
export function Film({ url, plays, style }: Props) {
  const player = useVideoPlayer(url, (made) => {
    made.loop = true;
    made.muted = true;
    made.audioMixingMode = 'mixWithOthers';
  });
  useEffect(() => {
    if (plays) player.play();
    else player.pause();
  }, [player, plays]);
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
