import { StyleSheet, View } from 'react-native';
import { DotLoader } from '../../older/DotLoader';

/** Over the top of what is shown while it is loaded anew. */
export function SyncLoader({ loaderColor = 'red' }: { loaderColor?: string }) {
  return (
    <View style={styles.strip}>
      <DotLoader color={loaderColor} />
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, alignItems: 'center', pointerEvents: 'none' },
});
