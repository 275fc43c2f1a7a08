import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** How many lines a text takes, by its height: browsers tell nothing else. Lay it out whole, without `numberOfLines`. */
export function useLineCount(lineHeight: number) {
  const [lines, setLines] = useState<number>();
  const measure = ({ nativeEvent }: LayoutChangeEvent) =>
    setLines(Math.round(nativeEvent.layout.height / lineHeight) || undefined);
  return { lines, measure };
}
