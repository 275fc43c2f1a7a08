import type { SvgProps } from 'react-native-svg';
import { type SVGPicture, useSVGDimensions } from '../hooks/useSVGDimensions';
import { useTheme } from '../theme/useTheme';

type Props = Omit<SvgProps, 'width' | 'height'> & {
  SVGComponent: SVGPicture;
  width?: number;
  /** Counts only without a width. */
  height?: number;
};

/** A drawing of the app at any size, in one colour. */
export function SVGImage({ SVGComponent, width = 0, height = 0, fill, ...rest }: Props) {
  const { BLACK } = useTheme().CLRS;
  const size = useSVGDimensions(SVGComponent, { width, height });
  return <SVGComponent {...size} fill={fill ?? BLACK} {...rest} />;
}
