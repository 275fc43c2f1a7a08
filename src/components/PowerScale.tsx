import type { ComponentProps } from 'react';
import { useTheme } from '../theme/useTheme';
import { Col } from './Col';
import { Row } from './Row';
import { SVGImage } from './SVGImage';
import { svgPicture } from './svgPicture';

const Power = svgPicture(16, 20, [
  {
    d: 'M9.6 1.2 1.9 10.6c-.7.8-.1 2 .9 2h3.6l-1.3 5.6c-.3 1.2 1.2 2 2 1l7.2-9c.6-.8 0-1.9-1-1.9H9.9l1.7-6.1c.4-1.3-1.2-2.1-2-1Z',
  },
]);

type Props = Omit<ComponentProps<typeof Row>, 'wrap' | 'offsetX'> & {
  /** How many of the marks are lit. */
  power: number;
  totalPower: number;
  /** Colour values. */
  iconColor?: string;
  selectedIconColor?: string;
  /** In gutters: a mark's height, and half of the gap between two. */
  iconHeightX?: number;
  separatorX?: number;
};

export function PowerScale(props: Props) {
  const { LAYOUT, CLRS } = useTheme();
  const { GREY_2, PURPLE_4 } = CLRS;
  const {
    power,
    totalPower,
    iconHeightX = 1.25,
    separatorX = 0,
    iconColor = GREY_2,
    selectedIconColor = PURPLE_4,
    ...row
  } = props;
  return (
    <Row offsetX={separatorX} wrap accessible role="img" aria-label={`${power} of ${totalPower}`} {...row}>
      {Array.from({ length: totalPower }, (_, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a mark is nothing but its place.
        <Col key={place} gutterX={separatorX}>
          <SVGImage
            SVGComponent={Power}
            height={iconHeightX * LAYOUT.GUTTER}
            fill={place < power ? selectedIconColor : iconColor}
          />
        </Col>
      ))}
    </Row>
  );
}
