/*
 * Shows an animation fetched by address, at a size worked out before it arrives. An empty box of
 * that size holds the place while there is no document or no address, so the layout around it
 * doesn't jump. The fetching hook sits in an inner component, which is mounted only when there is
 * an address.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { useRemoteLottie } from '../hooks/useRemoteLottie';
import { getScaledImageByHeight, getScaledImageByWidth } from '../utils/sizes';
import { getGreyscaleJSON } from './greyscale';
import { LottieView, type LottieViewProps } from './LottieView';
import { FlexView } from './older/FlexView';

type Props = Omit<LottieViewProps, 'source' | 'duration' | 'style'> & {
  url: string;
  originalWidth: number;
  originalHeight: number;
  width?: number;
  height?: number;
  greyscale?: boolean;
  /** In seconds; the document's own when not given. */
  duration?: number;
  style?: StyleProp<ViewStyle>;
};

export function RemoteLottie({ originalWidth, originalHeight, width = 0, height = 0, ...rest }: Props) {
  const original = { width: originalWidth, height: originalHeight };
  const scaled = height > 0 ? getScaledImageByHeight(original, height) : original;
  // Width wins over height, and 0 means not given: with a width of 120 and a height of 50, only
  // the 120 counts. With neither, the original size stands.
  const size = width > 0 ? getScaledImageByWidth(original, width) : scaled;
  // The service's data may lack an address: its place stays empty.
  return rest.url ? <Loaded {...rest} size={size} /> : <FlexView {...size} />;
}

type LoadedProps = Omit<Props, 'originalWidth' | 'originalHeight' | 'width' | 'height'> & {
  size: { width: number; height: number };
};

function Loaded({ url, greyscale = false, size, style, ...rest }: LoadedProps) {
  const { json } = useRemoteLottie({ url });
  // `LottieView` keeps the duration it is first given, so it must not be mounted before the
  // document is there.
  if (!json) return <FlexView {...size} />;
  const source = greyscale ? getGreyscaleJSON(json) : json;
  // Last frame by frames per second: 90 at 30 makes 3 seconds. A caller's own duration is spread
  // later and replaces it.
  return <LottieView duration={json.op / json.fr} {...rest} source={source} style={[size, style]} />;
}
