import { StyleSheet, type TextStyle } from 'react-native';
import type { Theme } from '../theme/getTheme';

const LOOKS = new WeakMap<Theme, Map<string, TextStyle>>();

/** One style for all texts that look the same: a browser makes it a class, once. The name tells the looks apart. */
export function textLook(theme: Theme, name: string, make: () => TextStyle) {
  const looks = LOOKS.get(theme) ?? new Map<string, TextStyle>();
  LOOKS.set(theme, looks);
  const known = looks.get(name);
  if (known) return known;
  const { look } = StyleSheet.create({ look: make() });
  looks.set(name, look);
  return look;
}
