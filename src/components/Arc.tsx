import Svg, { Path } from 'react-native-svg';

type Props = {
  width: number;
  height: number;
  /** A colour value. */
  fill: string;
  /** Upside down. */
  invert?: boolean;
  /** The two corners above the dome in place of the dome. */
  scrap?: boolean;
};

/** A dome: gives a section a curved edge. */
export function Arc({ width, height, fill, invert = false, scrap = false }: Props) {
  const curve = `M0 ${height}C${0.25 * width} ${-0.3 * height} ${0.75 * width} ${-0.3 * height} ${width} ${height}`;
  const above = `L${width} ${-height}L${-width} ${-height}`;
  return (
    <Svg width={width} height={height} aria-hidden style={invert && { transform: [{ rotate: '180deg' }] }}>
      <Path d={`${curve}${scrap ? above : ''}Z`} fill={fill} />
    </Svg>
  );
}
