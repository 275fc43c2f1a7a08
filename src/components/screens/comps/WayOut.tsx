import { StyleSheet, View } from 'react-native';
import { AppBar, type AppBarLook } from '../../AppBar';

/** Stands in for an arrow that isn't there yet, above whatever is there instead. */
export const WayOut = ({ look }: { look: AppBarLook }) => (
  <View style={styles.bar}>
    <AppBar theme={look} />
  </View>
);

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
});
