import { StyleSheet } from 'react-native';
import { FlexView, type FlexViewProps } from './FlexView';

type Props = FlexViewProps & {
  /** Takes an equal share of the row. */
  uniform?: boolean;
  /** Keeps its own width and may shrink. */
  auto?: boolean;
  /** Stands at the row's right end. */
  autoRight?: boolean;
};

export function Col({ uniform, auto, autoRight, gutterX = 0.5, style, ...rest }: Props) {
  const own = [uniform && styles.uniform, auto && styles.auto, autoRight && styles.autoRight];
  return <FlexView {...rest} gutterX={gutterX} style={[own, style]} />;
}

const styles = StyleSheet.create({
  uniform: { flex: 1 },
  auto: { flexGrow: 0, flexShrink: 1, flexBasis: 'auto' },
  autoRight: { marginLeft: 'auto' },
});
