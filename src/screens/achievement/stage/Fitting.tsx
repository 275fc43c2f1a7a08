import { type PropsWithChildren, useState } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';

type Props = PropsWithChildren<{ width: number; height: number }>;

/** What is too tall for its place is drawn smaller, in longer lines, until it fits. */
export function Fitting({ width, height, children }: Props) {
  const [scale, setScale] = useState(1);
  const fit = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    const share = height / (layout.height * scale);
    // Longer lines are fewer: the way down is taken in steps.
    if (share < 1) setScale(scale * Math.min(0.97, Math.sqrt(share)));
  };
  return (
    <View style={{ width, height }}>
      <View onLayout={fit} style={{ width: width / scale, transform: [{ scale }], transformOrigin: 'top left' }}>
        {children}
      </View>
    </View>
  );
}
