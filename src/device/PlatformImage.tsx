import { Image, type ImageProps, StyleSheet } from 'react-native';
import { FilterImage, type Filters } from 'react-native-svg/filter-image';
import { useOwnStop } from './PlatformPressable';

const GREY: Filters = [{ name: 'feColorMatrix', type: 'saturate', values: 0 }];

/** With `greyscale` it has no colours. */
export function PlatformImage({ greyscale = false, alt, style, ...rest }: ImageProps & { greyscale?: boolean }) {
  // Screen readers and the Tab key stop at each picture with an `alt`, also at an empty one.
  const isStop = useOwnStop();
  const words = alt && (isStop ? { alt } : { 'aria-label': alt });
  if (!greyscale) return <Image {...rest} {...words} style={style} />;
  const { filter: _, ...look } = StyleSheet.flatten(style) ?? {};
  return <FilterImage {...rest} {...words} style={look} filters={GREY} />;
}
