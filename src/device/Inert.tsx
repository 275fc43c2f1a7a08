import { StyleSheet, View } from 'react-native';
import type { InertProps } from './Inert.types';

export function Inert({ inert, children }: InertProps) {
  return (
    <View
      style={styles.fill}
      // Or the phone would hang all that is inside elsewhere at each change.
      collapsable={false}
      pointerEvents={inert ? 'none' : 'auto'}
      accessibilityElementsHidden={inert}
      importantForAccessibility={inert ? 'no-hide-descendants' : 'auto'}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
