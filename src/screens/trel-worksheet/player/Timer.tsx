/*
 * Draws the time left as a coloured bar with a clock below it, and tells the parent when the time
 * is up. The hook holds a stopwatch and an interval: each beat updates the elapsed seconds, now
 * and then sends them to the store, and at the end stops everything before it calls `onTimeUp`.
 * Changes of the app's state pause and resume the same stopwatch, so time in the background isn't
 * counted.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components/older/Text';
import type { Id } from '../../../constants/records';
import { appState } from '../../../device/appState';
import { clock } from '../../../device/clock';
import { uuid1 } from '../../../device/random';
import { useAppDispatch } from '../../../store/hooks';
import { patch } from '../../../store/resources/trelWorksheetAttempts';
import { useTheme } from '../../../theme/useTheme';
import { useSheetInsets } from '../useSheetInsets';
import { getBand, getTime, makeStopwatch } from './stopwatch';

type Props = {
  attemptId: Id;
  /** In seconds, like the time spent before. */
  totalTime: number;
  timeSpent: number;
  onTimeUp: () => void;
};

const TICK = 1000;

function useElapsed({ attemptId, totalTime, timeSpent, onTimeUp }: Props) {
  const dispatch = useAppDispatch();
  // Begins with the time spent before, so that the first drawing is right without waiting a second
  // for the first beat.
  const [elapsed, setElapsed] = useState(timeSpent);
  const timeUp = useEffectEvent(onTimeUp);

  useEffect(() => {
    // The stopwatch only subtracts the times it is given, so each call has to take them from this
    // same clock.
    const watch = makeStopwatch(timeSpent, clock.steady());
    let tick: ReturnType<typeof setInterval> | undefined;
    const beat = () => {
      // The time comes from the clock and not from a count of ticks: a tick that is late or left
      // out loses nothing.
      const { spent, isSyncDue } = watch.beat(clock.steady());
      // Nobody waits for it: the next one carries the newer time.
      if (isSyncDue)
        dispatch(patch(uuid1(), attemptId, { action: 'sync_attempt', attempt_stats: { time_spent: spent } }));
      // The last beat usually comes a little late. With 600 seconds in all and 600.4 spent, 600 is
      // kept, and the clock ends at zero instead of going below it.
      setElapsed(Math.min(spent, totalTime));
      if (spent < totalTime) return;
      // Stops before it tells, so that no later beat can report the end a second time.
      stop();
      timeUp();
    };
    const start = () => {
      tick = setInterval(beat, TICK);
    };
    // Whatever isn't "background" counts as a return. The interval starts only if `resume`
    // confirms a pause; otherwise a second one would run, and the handle of the first would be
    // lost.
    const unsubscribe = appState.subscribe((state) => {
      if (state === 'background') {
        watch.pause(clock.steady());
        clearInterval(tick);
      } else if (watch.resume(clock.steady())) start();
    });
    const stop = () => {
      // Clearing is harmless when no interval is running. The subscription has to go too, or a
      // return from the background after the end would start the beats again.
      clearInterval(tick);
      unsubscribe();
    };
    start();
    return stop;
  }, [attemptId, totalTime, timeSpent, dispatch]);
  return elapsed;
}

/** How much time is left. Each tick draws this and nothing else. */
export function Timer(props: Props) {
  const { GAP, GUTTER } = useTheme().LAYOUT;
  const { right } = useSheetInsets();
  const elapsed = useElapsed(props);
  // In percent: 450 of 600 seconds give 75. It sets both the width of the bar and its colour.
  const progress = Math.min((elapsed / props.totalTime) * 100, 100);
  // The same margin on both sides, so that the clock stays in the middle even if only the right
  // side has an inset.
  const margin = Math.max(right, GUTTER);
  const bar = { height: GAP / 4, borderRadius: GAP / 6 };
  return (
    <View style={[styles.top, { left: margin, right: margin }]}>
      <View style={[styles.track, bar]}>
        <LinearGradient colors={getBand(progress)} style={[bar, { width: `${progress}%` }]} />
      </View>
      <View style={[styles.clock, { borderRadius: GAP / 2, paddingHorizontal: GUTTER / 2 }]}>
        <Text role="timer" weight="bold" align="center">
          {getTime(props.totalTime - elapsed)}
        </Text>
      </View>
    </View>
  );
}

/**
 * The strip lies over the sheet, so it lets touches through to what is below. The clock sits
 * behind the track and is pulled up by one, which tucks its upper border under the bar.
 */
const styles = StyleSheet.create({
  top: { position: 'absolute', top: 0, alignItems: 'center', pointerEvents: 'none' },
  track: { alignSelf: 'stretch', overflow: 'hidden', backgroundColor: '#e3f1ff' },
  clock: {
    zIndex: -1,
    marginTop: -1,
    borderWidth: 1,
    borderColor: 'rgba(242, 116, 36, 0.3)',
    backgroundColor: 'rgba(255, 255, 255, 0.9)',
  },
});
