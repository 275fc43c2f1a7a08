/*
 * Places a FlexView absolutely by the sides it is given; the caller's style comes last and wins
 * over them.
 */
import { StyleSheet } from 'react-native';
import { type Length, toLength } from './boxStyle';
import { FlexView, type FlexViewProps } from './FlexView';

type Side = 'top' | 'left' | 'right' | 'bottom';
type Props = FlexViewProps & Partial<Record<Side, Length>>;

export function AbsoluteFlexView({ top, left, right, bottom, style, ...rest }: Props) {
  // Drops sides left undefined but keeps 0, which pins the view to that edge.
  const sides = Object.entries({ top, left, right, bottom }).filter(([, value]) => value !== undefined);
  const place = Object.fromEntries(sides.map(([side, value]) => [side, toLength(value as Length)]));
  return <FlexView {...rest} style={[styles.absolute, place, style]} />;
}

const styles = StyleSheet.create({ absolute: { position: 'absolute' } });
