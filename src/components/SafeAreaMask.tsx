import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTheme } from '../theme/useTheme';

/** Veils what scrolls beneath the status bar. It stands last in its screen. */
export function SafeAreaMask() {
  const { top } = useSafeAreaInsets();
  const { WHITE_70 } = useTheme().CLRS;
  return <View style={[styles.mask, { height: top, backgroundColor: WHITE_70 }]} />;
}

const styles = StyleSheet.create({ mask: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' } });
