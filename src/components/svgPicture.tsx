import Svg, { Path, type PathProps, type SvgProps } from 'react-native-svg';
import type { SVGPicture } from '../hooks/useSVGDimensions';

/** Makes a drawing for `SVGImage` of its paths. They take its fill and stroke unless they have their own. */
export function svgPicture(width: number, height: number, paths: (PathProps & { d: string })[]): SVGPicture {
  const draw = (props: SvgProps) => (
    <Svg width={width} height={height} viewBox={`0 0 ${width} ${height}`} aria-hidden {...props}>
      {paths.map((path, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a drawing stays as it is, and may draw one line twice.
        <Path key={place} {...path} />
      ))}
    </Svg>
  );
  return Object.assign(draw, { size: { width, height } });
}
