import { useEffect } from 'react';
import { StyleSheet, Text, TextInput, type TextStyle, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  ReduceMotion,
  type SharedValue,
  useAnimatedProps,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';
import { scheduleOnRN } from 'react-native-worklets';
import type { ColorName } from '../../theme/clrs';
import type { TextTypeName } from '../../theme/textTypes';
import { useTheme } from '../../theme/useTheme';
import { Col } from '../Col';
import { Row } from '../Row';
import { getFormattedTime } from './getFormattedTime';

type Props = {
  seconds: number;
  renderAs: TextTypeName;
  diameter: number;
  delay?: number;
  /** Of the time that is left, on the disc, and of the time that has run. */
  activeColor?: ColorName;
  inactiveColor?: ColorName;
  timerColor?: ColorName;
  /** Beside the text, in gutters. */
  itemSeparatorX?: number;
  /** Has to stay the same function: a new one starts the time anew. */
  onAnimationComplete?: () => void;
};

const AnimatedCircle = Animated.createAnimatedComponent(Circle);
const AnimatedText = Animated.createAnimatedComponent(TextInput);
const nothing = () => {};

export function CircularProgressTimer(props: Props) {
  const { seconds, renderAs, diameter, delay = 0, activeColor = 'GREY_4', inactiveColor = 'GREY_1' } = props;
  const { timerColor = 'GREY_4', itemSeparatorX = 0.5, onAnimationComplete = nothing } = props;
  const { CLRS, TXT } = useTheme();
  const elapsed = useSharedValue(0);

  useEffect(() => {
    const length = Math.max(seconds, 0);
    // It tells the time: also those who want less motion have to wait for it.
    const run = { duration: length * 1000, easing: Easing.linear, reduceMotion: ReduceMotion.Never };
    const end = withTiming(length, run, (finished) => {
      'worklet';
      if (finished) scheduleOnRN(onAnimationComplete);
    });
    elapsed.set(withDelay(delay, end, ReduceMotion.Never));
    return () => cancelAnimation(elapsed);
  }, [seconds, delay, onAnimationComplete, elapsed]);

  const { fontFamily, fontSize } = TXT[renderAs];
  return (
    <Row offset={0} alignItems="center" role="timer">
      <Col gutter={0}>
        <Disc
          elapsed={elapsed}
          seconds={seconds}
          radius={diameter / 2}
          color={CLRS[activeColor]}
          background={CLRS[inactiveColor]}
        />
      </Col>
      <Col gutterX={itemSeparatorX}>
        <TimeText elapsed={elapsed} seconds={seconds} style={{ fontFamily, fontSize, color: CLRS[timerColor] }} />
      </Col>
    </Row>
  );
}

type DiscProps = { elapsed: SharedValue<number>; seconds: number; radius: number; color: string; background: string };

/** A ring so thick that it has no hole; its dash moves out clockwise, from twelve o'clock. */
function Disc({ elapsed, seconds, radius, color, background }: DiscProps) {
  const length = Math.PI * radius;
  const emptying = useAnimatedProps(() => {
    const share = seconds > 0 ? Math.min(elapsed.get() / seconds, 1) : 1;
    return { strokeDashoffset: -length * share };
  });
  return (
    <Svg width={2 * radius} height={2 * radius} style={{ transform: [{ rotate: '-90deg' }] }}>
      <Circle cx={radius} cy={radius} r={radius} fill={background} />
      <AnimatedCircle
        cx={radius}
        cy={radius}
        r={radius / 2}
        fill="none"
        stroke={color}
        strokeWidth={radius}
        strokeDasharray={[length, length]}
        animatedProps={emptying}
      />
    </Svg>
  );
}

type TimeProps = { elapsed: SharedValue<number>; seconds: number; style: TextStyle };

/** Only an input takes its text from the UI thread, and an input doesn't know how much room its text needs. */
function TimeText({ elapsed, seconds, style }: TimeProps) {
  const start = getFormattedTime(Math.max(seconds, 0));
  const running = useAnimatedProps(() => {
    const text = getFormattedTime(Math.max(seconds - Math.round(elapsed.get()), 0));
    return { text } as object;
  });
  return (
    <View>
      <Text style={[style, styles.room]} allowFontScaling={false} aria-hidden>
        {start.replace(/\d/g, '0')}
      </Text>
      <AnimatedText
        readOnly
        aria-label="Time left"
        allowFontScaling={false}
        underlineColorAndroid="transparent"
        defaultValue={start}
        animatedProps={running}
        style={[style, styles.time]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  room: { opacity: 0 },
  time: { position: 'absolute', top: 0, bottom: 0, left: 0, right: -4, padding: 0 },
});
