import { StyleSheet } from 'react-native';
import { useTheme } from '../theme/useTheme';
import { FlexView, type FlexViewProps } from './FlexView';

/** The centred column that content stands in: the window's width on phones, never more than 560 points. */
export function Container({ inherit, style, ...rest }: FlexViewProps) {
  const { CONTAINER_WIDTH } = useTheme().LAYOUT;
  const grow = inherit === false ? styles.own : styles.grow;
  return <FlexView {...rest} inherit={inherit} style={[styles.centred, grow, { width: CONTAINER_WIDTH }, style]} />;
}

const styles = StyleSheet.create({
  centred: { alignSelf: 'center' },
  own: { flexGrow: 0 },
  grow: { flexGrow: 1 },
});
