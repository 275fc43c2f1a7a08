/*
 * Lays out a card whose button sits half on it and half below. The button is shifted up by OFFSET,
 * the content is padded by the same amount so that nothing hides under it, and the column's
 * negative margin takes back the space the shift leaves. With a gradient the padding moves inside
 * it, so the colours reach the card's edge.
 */
import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient';
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../components/Button';
import { Card } from '../../components/older/Card';
import { Col } from '../../components/older/Col';
import { BTN } from '../../theme/btn';
import { LAYOUT } from '../../theme/layout';

const { GUTTER, CONTAINER_WIDTH, BTN_DEPTH } = LAYOUT;

/** Half of the button: so far it reaches over the card's edge. */
const OFFSET = (BTN.HEIGHT.normal + BTN_DEPTH) / 2;

/**
 * With a container of 360 and a gutter of 16 this is 360 - 112 = 248.
 */
const BUTTON_WIDTH = CONTAINER_WIDTH - 7 * GUTTER;

type Props = Omit<ComponentProps<typeof Button>, 'width'> & {
  children: ReactNode;
  gradient?: LinearGradientProps;
  cardBorderRadius?: number;
  buttonWidth?: number;
};

/** A card with a button astride its bottom edge. */
export function FancyModalCard(props: Props) {
  const { children, gradient, cardBorderRadius = GUTTER, buttonWidth = BUTTON_WIDTH, ...button } = props;
  return (
    <Col gutter={0} style={{ marginBottom: -OFFSET }}>
      <Card borderRadius={cardBorderRadius} style={{ paddingBottom: gradient ? 0 : OFFSET }}>
        {gradient ? (
          <LinearGradient {...gradient} style={{ borderRadius: cardBorderRadius, paddingBottom: OFFSET }}>
            {children}
          </LinearGradient>
        ) : (
          children
        )}
      </Card>
      <View style={styles.button}>
        <Button {...button} width={buttonWidth} />
      </View>
    </Col>
  );
}

/**
 * A shift by `top` leaves the layout as it was, which is why the column needs its negative margin.
 */
const styles = StyleSheet.create({ button: { top: -OFFSET, elevation: 24, shadowColor: 'transparent' } });
