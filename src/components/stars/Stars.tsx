/*
 * Lays out a row of stars that grow from the first to the last, as getStars computes them, and
 * presents them to a screen reader as one image, such as "2 of 3 stars". Each star is a still
 * picture, or with `animate` an AnimateStar that waits for its turn.
 */
import type { ViewStyle } from 'react-native';
import { GOLDEN_STAR_IMG, SILVER_STAR_IMG } from '../../img';
import { useTheme } from '../../theme/useTheme';
import { Col } from '../Col';
import { RemoteImage } from '../RemoteImage';
import { Row } from '../Row';
import { AnimateStar } from './AnimateStar';
import { getStars } from './getStars';

type Props = {
  completed?: number;
  total?: number;
  /** Of the last star; the first has `minHeightScale` of it. */
  maxHeight?: number;
  minHeightScale?: number;
  /** Half the gap between two stars, in gutters. */
  separatorX?: number;
  justifyContent?: ViewStyle['justifyContent'];
  alignItems?: ViewStyle['alignItems'];
  /**
   * Milliseconds before the first star moves; it has an effect only with `animate`.
   */
  animationDelay?: number;
  /** Silver stars turn golden, one after the other. */
  animate?: boolean;
};

export function Stars(props: Props) {
  const { GUTTER } = useTheme().LAYOUT;
  // The default size of the last star: with three stars and a scale of 0.6 they measure 1.8, 2.4
  // and 3 gutters.
  const highest = 3 * GUTTER;
  const { completed = 0, total = 3, maxHeight = highest, minHeightScale = 0.6, separatorX = 0.25 } = props;
  const { justifyContent = 'center', alignItems = 'center', animationDelay = 300, animate = false } = props;
  const stars = getStars({ completed, total, maxHeight, minHeightScale });
  // Counted from the stars, as `completed` may be a fraction or exceed the total: 9 of 2 is read
  // out as 2 of 2.
  const golden = stars.filter(({ isCompleted }) => isCompleted).length;
  return (
    <Row
      wrap
      offsetX={separatorX}
      justifyContent={justifyContent}
      alignItems={alignItems}
      accessible
      role="img"
      aria-label={`${golden} of ${stars.length} stars`}
    >
      {stars.map((star) => (
        <Col key={star.id} gutterX={separatorX}>
          {animate ? (
            <AnimateStar star={star} delay={animationDelay} />
          ) : (
            <RemoteImage
              {...(star.isCompleted ? GOLDEN_STAR_IMG : SILVER_STAR_IMG)}
              width={star.size}
              height={star.size}
            />
          )}
        </Col>
      ))}
    </Row>
  );
}
