import { ActivityIndicator, StyleSheet } from 'react-native';

/** Stands over the middle of a busy button, whose own content keeps its room. */
export function Spinner({ color }: { color: string }) {
  return <ActivityIndicator size="small" color={color} style={StyleSheet.absoluteFill} />;
}
