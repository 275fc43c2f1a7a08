import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { QUIET } from './pressGuard';

/**
 * Lies over what has just opened, where fields, choices or a game's keys may have come up under the finger: buttons keep
 * the second half of a double tap away by themselves, see `pressGuard.ts`.
 */
export function DoubleTapShield() {
  const [isUp, setUp] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setUp(false), QUIET);
    return () => clearTimeout(timer);
  }, []);
  return isUp && <View collapsable={false} onStartShouldSetResponder={() => true} style={StyleSheet.absoluteFill} />;
}
