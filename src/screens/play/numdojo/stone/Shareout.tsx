/*
 * Lays out the card that is captured as a picture, and tells its owner when it is ready. The
 * stone's image sets isThere once it has loaded, the effect then waits for DRAWING milliseconds,
 * and onLoad follows; a failed image calls onError straight away. A known category adds the type
 * and the power, and an unknown one leaves the card shorter.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type PropsWithChildren, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Image } from '../../../../components/Image';
import { Logo } from '../../../../components/Logo';
import { Text } from '../../../../components/older/Text';
import { PowerScale } from '../../../../components/PowerScale';
import { stoneKindOf } from '../../../../constants/stones';
import confetti from '../../../../img/bg-confetti.png';
import { COLORS } from '../../../../theme/colors';
import { toRGBA } from '../../../../theme/toRGBA';

type Props = {
  /** Of the stone's picture. */
  url: string;
  /** Six hexadecimal digits. */
  color?: string;
  /**
   * Missing or unknown, it leaves out the row with type and power.
   */
  category?: string;
  message: string;
  /** The card is complete. */
  onLoad: () => void;
  /**
   * The stone's image couldn't be loaded, so isThere stays false and the wait for onLoad doesn't
   * begin.
   */
  onError: () => void;
};

/** A picture that has come still has to be drawn. */
const DRAWING = 300;
/**
 * Side of the square into which the stone's image is fitted without being cropped.
 */
const STONE = 132;
/**
 * The colour at 12 percent opacity. White steps in when toRGBA has no result, since the gradient
 * needs both its colours.
 */
const faint = (color: string) => toRGBA(color, 0.12) ?? COLORS.WHITE;

/** What goes out as a picture: the stone, and what it is worth. */
export function Shareout({ url, color, category, message, onLoad, onError }: Props) {
  const [isThere, setThere] = useState(false);
  // Depends on onLoad, so the caller should pass a stable function: a new one during the wait
  // starts the 300 ms again, and a new one afterwards leads to a second call.
  useEffect(() => {
    if (!isThere) return;
    const timer = setTimeout(onLoad, DRAWING);
    // A card removed during the wait no longer reports itself.
    return () => clearTimeout(timer);
  }, [isThere, onLoad]);
  const kind = stoneKindOf(category);
  // The gradient runs almost straight down, from faint white to the faint colour of the stone.
  // Without a colour the message keeps the default of Text, because the # is added only when there
  // is something to put it before.
  return (
    <View style={styles.card}>
      <LinearGradient
        colors={[faint(COLORS.WHITE), faint(`#${color}`)]}
        start={{ x: 0.4998, y: -0.0002 }}
        end={{ x: 0.5, y: 1.02 }}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.stone}>
        <Image source={confetti} width={200} height={102} alt="" style={styles.confetti} />
        <Image
          source={{ uri: url }}
          width={STONE}
          height={STONE}
          resizeMode="contain"
          alt=""
          onLoad={() => setThere(true)}
          onError={onError}
        />
      </View>
      <Text weight="bold" align="center" renderAs="light" style={{ marginTop: 20 }}>
        New VivEduva found!
      </Text>
      <Text size="medium" weight="bold" align="center" color={color && `#${color}`} style={{ marginTop: 12 }}>
        {message}
      </Text>
      {kind && (
        <View style={styles.facts}>
          <Fact name="TYPE">
            <Text weight="bold" renderAs="light">
              {kind.displayName}
            </Text>
          </Fact>
          <View style={styles.divider} />
          <Fact name="POWER">
            <PowerScale
              power={kind.power}
              totalPower={kind.totalPower}
              selectedIconColor={COLORS.HELIOTROPE}
              iconColor={COLORS.GRAY_XXLIGHT}
            />
          </Fact>
        </View>
      )}
      <View style={styles.mark}>
        <Logo width={80} />
      </View>
    </View>
  );
}

/**
 * A small label above its value, centred; TYPE passes a text and POWER a scale.
 */
const Fact = ({ name, children }: PropsWithChildren<{ name: string }>) => (
  <View style={styles.fact}>
    <Text size="small" weight="medium" renderAs="light" style={styles.label}>
      {name}
    </Text>
    {children}
  </View>
);

/**
 * Fixed measures instead of the theme's GUTTER keep the card's layout the same on each screen
 * size. The solid white lies under the see-through gradient. The confetti is out of the flow but
 * centred like the stone: 200 wide against 132, it shows 34 on either side.
 */
const styles = StyleSheet.create({
  card: { width: 400, paddingHorizontal: 20, paddingVertical: 32, backgroundColor: COLORS.WHITE },
  mark: { position: 'absolute', top: 20, right: 20 },
  stone: { alignItems: 'center', justifyContent: 'center' },
  confetti: { position: 'absolute' },
  facts: { flexDirection: 'row', justifyContent: 'space-around', marginTop: 42 },
  fact: { alignItems: 'center' },
  label: { letterSpacing: 1, marginBottom: 6 },
  divider: { width: 1, marginVertical: 5, backgroundColor: COLORS.GRAY_XXLIGHT },
});
