/*
 * Shows the items of a list one at a time in a box one row high, sliding up from each to the next
 * without end. One shared number, `progress`, runs from 0 to 1 per cycle; `getPosition` turns it
 * into a row position, which moves the column here and fades the rows in `TickerItem`. Out of
 * sight the animation is cancelled where it stands, and `getStart` finds the slot to go on from.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnUI } from 'react-native-worklets';
import { useIsSeen } from '../../hooks/useIsSeen';
import { idOf } from '../lists/List';
import { type Cycle, getPosition, getStart, getTotalDuration } from './cycle';
import { TickerItem } from './TickerItem';

type Props<Item> = {
  data: readonly Item[];
  keyExtractor?: (item: Item, index: number) => string;
  /**
   * For the closing copy of the first item `index` equals `data.length`, so don't look the item up
   * by it.
   */
  renderItem: (entry: { index: number; item: Item }) => ReactNode;
  itemHeight: number;
  /** How long each item stands still. */
  delay: number;
  /** How long the next one takes to come. */
  transition: number;
};

/** Shows one item after the other, without end. */
export function Ticker<Item>(props: Props<Item>) {
  const { data, keyExtractor = idOf, renderItem, itemHeight, delay, transition } = props;
  const items = data.length;
  const position = usePosition({ delay, transition, items });
  const sliding = useAnimatedStyle(() => ({ transform: [{ translateY: -position.get() * itemHeight }] }));
  const row = (item: Item, index: number, key: string) => (
    <TickerItem key={key} index={index} itemHeight={itemHeight} position={position}>
      {renderItem({ index, item })}
    </TickerItem>
  );
  const [first] = data;
  return (
    <View style={{ height: itemHeight }}>
      <Animated.View style={sliding}>
        {data.map((item, index) => row(item, index, keyExtractor(item, index)))}
        {/* The cycle ends on a copy of the first item, and begins anew without a jump. */}
        {items > 1 && row(first as Item, items, `${keyExtractor(first as Item, 0)}-duplicate`)}
      </Animated.View>
    </View>
  );
}

function usePosition({ delay, transition, items }: Cycle) {
  const progress = useSharedValue(0);
  const former = useRef(0);
  const isSeen = useIsSeen();

  useEffect(() => {
    if (!isSeen) return cancelAnimation(progress);
    if (items <= 1) {
      cancelAnimation(progress);
      progress.set(0);
      return;
    }
    const cycle = { delay, transition, items };
    const total = getTotalDuration(cycle);
    const before = former.current;
    former.current = total;
    const run = (duration: number, finished?: (done?: boolean) => void) => {
      'worklet';
      // The items are there to be read, also by those who want less motion.
      return withTiming(1, { duration, easing: Easing.linear, reduceMotion: ReduceMotion.Never }, finished);
    };
    scheduleOnUI(() => {
      'worklet';
      // `before` turns the old share back into time: 2800/7500 of 7500 ms, in slots of 2500, lies
      // in slot 1, so a list of four starts at 1/4.
      const start = getStart(progress.get(), before, cycle);
      progress.set(start);
      // The rest of the cycle runs once. After the list has shrunk `start` can be 1 or more, hence
      // the lower bound on the duration.
      progress.set(
        run(Math.max(total * (1 - start), 0), (finished) => {
          'worklet';
          // A cancelled run ends here too, and must not start the loop.
          if (!finished) return;
          // The loop repeats from the value it begins with, so that has to be 0.
          progress.set(0);
          progress.set(withRepeat(run(total), -1, false, undefined, ReduceMotion.Never));
        }),
      );
    });
  }, [isSeen, delay, transition, items, progress]);

  return useDerivedValue(() => getPosition(progress.get(), { delay, transition, items }));
}
