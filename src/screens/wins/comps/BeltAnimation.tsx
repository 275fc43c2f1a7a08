/*
 * Lays a looping Lottie animation over the lower left corner of its parent, at the width the
 * caller gives, and lets touches through.
 */
import { StyleSheet, View } from 'react-native';
import { RemoteLottie } from '../../../components/RemoteLottie';
import { REWARD_BELT_LOTTIE } from '../../../lottie';

/** Glitters over the foot of a belt's picture. */
export const BeltAnimation = ({ width }: { width: number }) => (
  <View style={styles.foot}>
    <RemoteLottie {...REWARD_BELT_LOTTIE} width={width} autoPlay loop />
  </View>
);

const styles = StyleSheet.create({ foot: { position: 'absolute', left: 0, bottom: 0, pointerEvents: 'none' } });
