import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { QUIET } from './pressGuard';

/**
 * Lies over what has just opened: the second half of a double tap was meant for the button that opened it, not for
 * whatever has come up under the finger.
 */
export function DoubleTapShield() {
  const [isUp, setUp] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setUp(false), QUIET);
    return () => clearTimeout(timer);
  }, []);
  return isUp && <View collapsable={false} onStartShouldSetResponder={() => true} style={StyleSheet.absoluteFill} />;
}
