import { StyleSheet, View } from 'react-native';
import { AppBar } from '../AppBar';
import { Failure, type FailureProps } from '../Failure';

/** For screens whose arrow belongs to what scrolls, which isn't there then. */
export const FailureWithWayOut = (props: FailureProps) => (
  <>
    <Failure {...props} />
    <View style={styles.bar}>
      <AppBar />
    </View>
  </>
);

const styles = StyleSheet.create({ bar: { position: 'absolute', top: 0, left: 0, right: 0 } });
