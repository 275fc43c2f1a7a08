import { useRef, useState } from 'react';
import type { ScrollViewProps } from 'react-native';

/** So many heights of the screen lie ready below what is seen. */
const AHEAD = 4;

/** Tells whether the end of a scrolling screen is near, by what its ScrollView reports. */
export function useEndNear({ onLayout, onContentSizeChange, onScroll }: ScrollViewProps) {
  const [isEndNear, setEndNear] = useState(true);
  const measures = useRef({ seen: 0, whole: 0, offset: 0 });
  const measure = (change: Partial<typeof measures.current>) => {
    // A covered screen may be taken out of the layout, and measures nothing then.
    if (change.seen === 0 || change.whole === 0) return;
    const { seen, whole, offset } = Object.assign(measures.current, change);
    setEndNear(!seen || whole - offset - seen < AHEAD * seen);
  };
  const handlers: ScrollViewProps = {
    scrollEventThrottle: 100,
    onLayout: (event) => {
      measure({ seen: event.nativeEvent.layout.height });
      onLayout?.(event);
    },
    onContentSizeChange: (width, height) => {
      measure({ whole: height });
      onContentSizeChange?.(width, height);
    },
    onScroll: (event) => {
      measure({ offset: event.nativeEvent.contentOffset.y });
      onScroll?.(event);
    },
  };
  return { isEndNear, handlers };
}
