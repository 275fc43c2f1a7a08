import type { ComponentRef, Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import Animated, {
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { useTheme } from '../../../theme/useTheme';
import { latinDigits } from '../../../utils/numbers';
import { Col } from '../../Col';
import { Row } from '../../Row';
import { Digit } from './Digit';

/** Without motion the caret would never show; it only fades, which troubles nobody. */
const reduceMotion = ReduceMotion.Never;

const startBlinking = () => {
  const once = withSequence(
    reduceMotion,
    withTiming(1, { duration: 300, reduceMotion }),
    withTiming(0, { duration: 600, reduceMotion }),
  );
  return withRepeat(once, -1, false, undefined, reduceMotion);
};

type Props = Omit<TextInputProps, 'value' | 'onChange' | 'maxLength'> & {
  value?: string;
  /** How many digits. */
  length?: number;
  onChange: (digits: string) => void;
  ref?: Ref<ComponentRef<typeof TextInput>>;
};

/** A box for each digit of a code. What is typed into lies over them all, unseen. */
export function DigitalInput({ value = '', length = 4, onChange, onFocus, onBlur, ...rest }: Props) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  const [digitWidth, digitHeight, caretWidth] = [2 * GUTTER, 2.5 * GUTTER, GUTTER / 4];
  const isFull = value.length >= length;

  const blink = useSharedValue(0);
  const blinkStyle = useAnimatedStyle(() => ({ opacity: blink.get() }));
  const caret = {
    top: 0.1 * digitHeight,
    left: value.length * (digitWidth + GUTTER) + (digitWidth - caretWidth) / 2,
    width: caretWidth,
    height: 0.8 * digitHeight,
    borderRadius: caretWidth,
    backgroundColor: isFull ? 'transparent' : CLRS.BLACK,
  };

  return (
    <View>
      <Row aria-hidden>
        {Array.from({ length }, (_, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a box is its place.
          <Col key={place}>
            <Digit value={value[place] ?? ''} digitWidth={digitWidth} digitHeight={digitHeight} />
          </Col>
        ))}
      </Row>
      <Animated.View testID="caret" style={[styles.caret, caret, blinkStyle]} />
      <TextInput
        aria-label="Code"
        autoComplete="one-time-code"
        keyboardType="number-pad"
        contextMenuHidden
        selectionColor="transparent"
        selectTextOnFocus={false}
        {...rest}
        value={value}
        maxLength={length}
        onChangeText={(text) => onChange(latinDigits(text))}
        onFocus={(event) => {
          blink.set(startBlinking());
          onFocus?.(event);
        }}
        onBlur={(event) => {
          blink.set(0);
          onBlur?.(event);
        }}
        style={[StyleSheet.absoluteFill, styles.hidden, { lineHeight: digitHeight + 0.375 * GUTTER }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  caret: { position: 'absolute' },
  // An iPhone lets touches and its screen reader pass through what is fainter than 0.01.
  // In one line as high as the boxes, of letters this small, every touch sets the caret behind the last digit.
  hidden: { opacity: 0.02, fontSize: 1, color: 'transparent', outlineStyle: 'solid', outlineWidth: 0 },
});
