import type { ReactNode } from 'react';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

type Props = { index: number; itemHeight: number; position: SharedValue<number>; children: ReactNode };

/** To be seen while it stands in the box, and partly on its way. */
export function TickerItem({ index, itemHeight, position, children }: Props) {
  const fading = useAnimatedStyle(() => ({ opacity: Math.max(1 - Math.abs(position.get() - index), 0) }));
  return <Animated.View style={[{ height: itemHeight }, fading]}>{children}</Animated.View>;
}
