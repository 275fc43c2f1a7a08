import { StyleSheet } from 'react-native';
import { useTheme } from '../../../theme/useTheme';
import { BackgroundGradient } from '../share-out/gradients';

/** Drifts over the whole screen, beyond the column that it is drawn in. */
export function Ground() {
  const { DEVICE_WIDTH, CONTAINER_WIDTH } = useTheme().LAYOUT;
  const side = Math.min(0, (CONTAINER_WIDTH - DEVICE_WIDTH) / 2);
  return <BackgroundGradient style={[StyleSheet.absoluteFill, { left: side, right: side }]} />;
}
