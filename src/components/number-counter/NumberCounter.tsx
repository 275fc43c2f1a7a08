/*
 * Draws a number that runs from one value to another in whole steps, in a box whose size doesn't
 * follow the digits. An invisible text of zeros keeps the room, and the visible text lies over it
 * absolutely. The hook waits for the delay, then an interval asks `getNumberAt` which number
 * belongs to the time gone by, and the component adds prefix, suffix and colour to it.
 */
import { type ComponentProps, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { clock } from '../../device/clock';
import { Text } from '../Text';
import {
  type ColorInterpolation,
  type Count,
  getColor,
  getMaximumOccupiableText,
  getNumberAt,
  getPeriod,
} from './count';

type Props = Omit<ComponentProps<typeof Text>, 'children'> & {
  initialValue?: number;
  finalValue: number;
  duration?: number;
  delay?: number;
  prefix?: string;
  suffix?: string;
  colorInterpolation?: ColorInterpolation;
};

/** Counts to a number, and moves nothing beside it. */
export function NumberCounter({
  initialValue = 0,
  finalValue,
  duration = 1000,
  delay = 0,
  prefix = '',
  suffix = '',
  colorInterpolation,
  color,
  ...text
}: Props) {
  const shown = useCount({ initialValue, finalValue, duration }, delay);
  return (
    <View>
      <Text {...text} opacity={0} aria-hidden>
        {prefix + getMaximumOccupiableText(initialValue, finalValue) + suffix}
      </Text>
      <View style={styles.over}>
        <Text {...text} align="center" color={getColor(shown, colorInterpolation, color)}>
          {prefix + shown + suffix}
        </Text>
      </View>
    </View>
  );
}

function useCount({ initialValue, finalValue, duration }: Count, delay: number) {
  const [shown, setShown] = useState(initialValue);
  // Stays true once the delay is over: a later change of `finalValue` counts from `initialValue`
  // again without a second wait.
  const [started, setStarted] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setStarted(true), delay);
    return () => clearTimeout(timer);
  }, [delay]);

  useEffect(() => {
    if (!started) return;
    const count = { initialValue, finalValue, duration };
    const begun = clock.steady();
    // The number comes from the elapsed time and not from the one before it, so late or skipped
    // ticks lose nothing.
    const timer = setInterval(() => {
      const elapsed = clock.steady() - begun;
      setShown(getNumberAt(elapsed, count));
      // By this tick `getNumberAt` has already given `finalValue`, so the end is shown before the
      // timer stops.
      if (elapsed >= duration) clearInterval(timer);
    }, getPeriod(count));
    return () => clearInterval(timer);
  }, [started, initialValue, finalValue, duration]);

  return shown;
}

const styles = StyleSheet.create({
  // Wider than the room that is kept: a 4 can be wider than a 0, and the text must not break for it.
  over: { position: 'absolute', top: 0, left: '-10%', right: '-10%', pointerEvents: 'none' },
});
