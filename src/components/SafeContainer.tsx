/*
 * Centres a safe-area view of the theme's container width; the caller's `style` comes last and may
 * override both.
 */
import { StyleSheet } from 'react-native';
import { SafeAreaView, type SafeAreaViewProps } from 'react-native-safe-area-context';
import { useTheme } from '../theme/useTheme';

/**
 * `inherit`, on by default, lets the container grow and shrink with the room its parent has.
 */
export type SafeContainerProps = SafeAreaViewProps & { inherit?: boolean };

/** The same column, kept clear of the phone's notch and edges. */
export function SafeContainer({ inherit = true, style, ...rest }: SafeContainerProps) {
  const { CONTAINER_WIDTH } = useTheme().LAYOUT;
  return <SafeAreaView {...rest} style={[styles.centred, inherit && styles.grow, { width: CONTAINER_WIDTH }, style]} />;
}

const styles = StyleSheet.create({ centred: { alignSelf: 'center' }, grow: { flexGrow: 1, flexShrink: 1 } });
