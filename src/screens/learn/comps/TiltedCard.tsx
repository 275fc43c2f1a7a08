/*
 * Lays a card over a second one of the same size that is rotated behind it. TiltedCard uses
 * getTiltedCardDimensions both to shift the turned card and to reserve room above.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** How far a turned card reaches beyond its unturned outline on each side. */
export function getTiltedCardDimensions(width: number, height: number, angle: number) {
  // For 300 by 200 at 5 degrees the offsets are about 8.1 and 12.7. The absolute values make a
  // turn to the left reach as far as one to the right.
  const turn = (angle * Math.PI) / 180;
  const [across, along] = [Math.abs(Math.cos(turn)), Math.abs(Math.sin(turn))];
  return {
    xOffset: (width * across + height * along - width) / 2,
    yOffset: (width * along + height * across - height) / 2,
  };
}

type Props = {
  width: number;
  height: number;
  /** In degrees. */
  angle: number;
  borderRadius: number;
  backgroundColor: string;
  tiltedCardbackgroundColor: string;
  children: ReactNode;
};

/** A card on a second one that lies askew. */
export function TiltedCard(props: Props) {
  const { width, height, angle, borderRadius, backgroundColor, tiltedCardbackgroundColor, children } = props;
  const { xOffset, yOffset } = getTiltedCardDimensions(width, height, angle);
  const size = { width, height, borderRadius };
  // Rotation is about the centre, so shifting by one offset brings the right and lower extremes
  // flush with the front card and doubles the reach at the left and top. The padding of 2 *
  // yOffset makes room at the top; the reach at the left is not padded.
  const tilted = {
    left: -xOffset,
    top: -yOffset,
    backgroundColor: tiltedCardbackgroundColor,
    transform: [{ rotate: `${angle}deg` }],
  };
  return (
    <View style={{ paddingTop: 2 * yOffset }}>
      <View>
        <View style={[styles.tilted, size, tilted]} />
        <View style={[size, { backgroundColor }]}>{children}</View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ tilted: { position: 'absolute' } });
