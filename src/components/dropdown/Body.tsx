import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Inert } from '../../device/Inert';

type Props = { open: boolean; top: number; onLayout: ComponentProps<typeof View>['onLayout']; children: ReactNode };

/** Always there, so that the first opening knows how far to go. */
export const Body = ({ open, top, onLayout, children }: Props) => (
  <View style={[styles.body, { top }, !open && styles.closed]} pointerEvents={open ? 'auto' : 'none'}>
    <Inert inert={!open}>
      <View onLayout={onLayout}>{children}</View>
    </Inert>
  </View>
);

const styles = StyleSheet.create({
  body: { position: 'absolute', left: 0, right: 0 },
  // Without any height: a browser would let people scroll to where it ends, below the last section.
  closed: { opacity: 0, height: 0, overflow: 'hidden' },
});
