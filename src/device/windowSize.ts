import { Dimensions } from 'react-native';

/** A phone stands, but for worksheets: one that is held sideways at the start tells its size before it has turned. */
export function windowSize() {
  const { width, height } = Dimensions.get('window');
  return { width: Math.min(width, height), height: Math.max(width, height) };
}
