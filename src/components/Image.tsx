/*
 * Draws a picture and asks for it again when it fails. Each new attempt raises a count that serves
 * as the key, so the platform's picture is mounted afresh. The waits themselves are left to
 * `askAfterBreak`, and one ref holds the way to stop the latest.
 */
import { useEffect, useRef, useState } from 'react';
import type { DimensionValue, ImageProps, ImageStyle, ImageURISource } from 'react-native';
import { PlatformImage } from '../device/PlatformImage';
import { askAfterBreak } from '../utils/afterBreak';
import type { Changing } from './boxStyle';

type Props = Omit<ImageProps, 'width' | 'height'> & {
  width?: DimensionValue;
  height?: DimensionValue;
  opacity?: number;
  /** In degrees. */
  rotation?: number;
  /** Without its colours. */
  greyscale?: boolean;
};

export function Image({ width, height, opacity, rotation, style, onLoad, onError, ...rest }: Props) {
  const { greyscale } = rest;
  const { uri } = (rest.source ?? {}) as ImageURISource;
  const [again, setAgain] = useState({ uri, times: 0 });
  // The count belongs to one address. After two retries of a.png it is 2, yet b.png reads 0 in its
  // very first drawing, with no effect needed to reset it.
  const times = again.uri === uri ? again.times : 0;
  const loaded = useRef<string>(undefined);
  const stopWaiting = useRef<() => void>(undefined);
  useEffect(() => {
    // Phones make a drawing of a grey picture, which keeps its failure to itself.
    if (greyscale)
      stopWaiting.current = askAfterBreak(() => loaded.current !== uri && setAgain({ uri, times: times + 1 }), false);
    // Also stops a wait that an error began, so nothing is asked for after unmounting or for an
    // address that has been replaced.
    return () => stopWaiting.current?.();
  }, [greyscale, uri, times]);
  const own: Changing<ImageStyle> = { width, height };
  if (opacity !== undefined) own.opacity = opacity;
  if (rotation) own.transform = [{ rotate: `${rotation}deg` }];
  const handleLoad: typeof onLoad = (event) => {
    loaded.current = uri;
    onLoad?.(event);
  };
  const handleError: typeof onError = (event) => {
    stopWaiting.current?.();
    // Only the first failure of an address passes true.
    stopWaiting.current = askAfterBreak(() => setAgain({ uri, times: times + 1 }), times === 0);
    onError?.(event);
  };
  return <PlatformImage key={times} {...rest} style={[own, style]} onLoad={handleLoad} onError={handleError} />;
}
