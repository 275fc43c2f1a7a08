import { type ComponentProps, useLayoutEffect, useRef } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';

/**
 * A row's frame in a `FlashList`, as its `CellRendererComponent`. A browser tells a row's size a moment late, to the
 * place that the row had then: a list that has become shorter meanwhile would throw. So it goes to where the row is now.
 */
export function ListCell({ onLayout, ...rest }: ComponentProps<typeof View>) {
  const latest = useRef<typeof onLayout>(undefined);
  useLayoutEffect(() => {
    latest.current = onLayout;
    return () => {
      latest.current = undefined;
    };
  }, [onLayout]);
  return <View {...rest} onLayout={(event: LayoutChangeEvent) => latest.current?.(event)} />;
}
