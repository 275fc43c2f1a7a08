/*
 * Hangs a coloured strip under its parent; at height 300, `bottom` is -299, so one unit overlaps.
 */
import { StyleSheet, View } from 'react-native';
import type { BelowEndProps } from './BelowEnd.types';

export const BelowEnd = ({ height, color }: BelowEndProps) => (
  <View style={[styles.below, { height, bottom: 1 - height, backgroundColor: color }]} />
);

const styles = StyleSheet.create({ below: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' } });
