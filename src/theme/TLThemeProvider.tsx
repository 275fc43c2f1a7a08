/*
 * Builds a theme from the window's size, hands it down through context, and replaces it once, when
 * the root view reports its first usable layout.
 */
import { type PropsWithChildren, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { windowSize } from '../device/windowSize';
import { getTheme } from './getTheme';
import { ThemeContext } from './useTheme';

/** The window's height is not what the app gets on every phone, so the root view is measured, once. */
export function TLThemeProvider({ children }: PropsWithChildren) {
  const [theme, setTheme] = useState(() => getTheme(windowSize()));
  const [measured, setMeasured] = useState(false);
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    const { width, height } = windowSize();
    // A wide layout in an upright window, say 800 by 400 against 400 by 800, is out of step with
    // the window. Taken as the one measurement, its height of 400 would stay for good.
    const isYetToTurn = layout.width > layout.height && width < height;
    if (measured || layout.height <= 0 || isYetToTurn) return;
    setMeasured(true);
    setTheme(getTheme({ width, height: layout.height }));
  };
  return (
    <View style={styles.root} onLayout={measured ? undefined : measure}>
      <ThemeContext value={theme}>{children}</ThemeContext>
    </View>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
