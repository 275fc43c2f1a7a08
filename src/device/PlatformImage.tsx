import { Image, type ImageProps, StyleSheet } from 'react-native';
import { FilterImage, type Filters } from 'react-native-svg/filter-image';

const GREY: Filters = [{ name: 'feColorMatrix', type: 'saturate', values: 0 }];

/** With `greyscale` it has no colours. */
export function PlatformImage({ greyscale = false, style, ...rest }: ImageProps & { greyscale?: boolean }) {
  if (!greyscale) return <Image {...rest} style={style} />;
  const { filter: _, ...look } = StyleSheet.flatten(style) ?? {};
  return <FilterImage {...rest} style={look} filters={GREY} />;
}
