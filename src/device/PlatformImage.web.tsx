import { useState } from 'react';
import { Image, type ImageProps, type ImageStyle, type ImageURISource, StyleSheet } from 'react-native';
import { unstable_createElement as createElement } from 'react-native-web';

const FITS: Partial<Record<string, string>> = { contain: 'contain', cover: 'cover', stretch: 'fill' };

/**
 * A picture of known size is one element. The library's own draws three and measures them all, which holds up a finger
 * that scrolls; it is left what a plain element can't do.
 */
export function PlatformImage({ greyscale = false, ...props }: ImageProps & { greyscale?: boolean }) {
  const { source, resizeMode = 'cover', tintColor, blurRadius, style } = props;
  const { uri, width, height } = (typeof source === 'object' ? source : {}) as ImageURISource;
  const own: ImageStyle = { width, height, ...StyleSheet.flatten(style) };
  const hasSize = own.width !== undefined && (own.height ?? own.aspectRatio) !== undefined;
  const isPlain = uri && hasSize && FITS[resizeMode] && !tintColor && !blurRadius;
  const look = greyscale ? [own, styles.grey] : own;
  return isPlain ? <Plain {...props} uri={uri} style={look} /> : <Image {...props} style={look} />;
}

/** The bundler names the coarsest of a packed picture's three files. */
const finer = (uri: string) =>
  /^\/assets\/src\/img\/.+\.png$/.test(uri)
    ? [2, 3].map((density) => `${uri.replace('.png', `@${density}x.png`)} ${density}x`).join()
    : undefined;

/** What the browser has kept may have come while nobody was listening yet. */
function tellAgain(picture: HTMLImageElement | null) {
  if (picture?.complete && picture.naturalWidth > 0) picture.dispatchEvent(new Event('load'));
}

function Plain({ uri, resizeMode = 'cover', alt = '', style, onLoad, onError, ...rest }: ImageProps & { uri: string }) {
  const [missing, setMissing] = useState('');
  return createElement('img', {
    ref: tellAgain,
    src: uri,
    srcSet: finer(uri),
    alt: rest['aria-label'] ?? alt,
    draggable: false,
    // A picture that fails would show a torn sheet of paper.
    style: [styles.plain, { objectFit: FITS[resizeMode] }, style, missing === uri && styles.missing],
    onLoad: (event: Parameters<NonNullable<typeof onLoad>>[0]) => {
      // It may have failed before, and come now that there is a network again.
      setMissing('');
      onLoad?.(event);
    },
    onError: () => {
      setMissing(uri);
      onError?.({ nativeEvent: { error: `Failed to load resource ${uri}` } } as Parameters<typeof onError>[0]);
    },
  });
}

const styles = StyleSheet.create({
  plain: { boxSizing: 'border-box', flexShrink: 0, position: 'relative', minWidth: 0, minHeight: 0 },
  missing: { opacity: 0 },
  grey: { filter: 'grayscale(1)' },
});
