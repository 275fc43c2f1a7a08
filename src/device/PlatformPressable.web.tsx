import { type Insets, Pressable, type PressableProps, StyleSheet, View } from 'react-native';

/** A browser takes a button for one thing, whatever lies in it. */
export const useOwnStop = () => true;

/** A browser knows no `hitSlop`: an empty box inside reaches beyond the edges instead. */
export function PlatformPressable({ hitSlop, children, ...rest }: PressableProps) {
  if (!hitSlop) return <Pressable {...rest}>{children}</Pressable>;
  const area = <View style={[styles.area, beyond(hitSlop)]} />;
  return (
    <Pressable {...rest}>
      {(state) => (
        <>
          {area}
          {typeof children === 'function' ? children(state) : children}
        </>
      )}
    </Pressable>
  );
}

function beyond(slop: Insets | number) {
  const {
    top = 0,
    left = 0,
    right = 0,
    bottom = 0,
  } = typeof slop === 'number' ? { top: slop, left: slop, right: slop, bottom: slop } : slop;
  return { top: -top, left: -left, right: -right, bottom: -bottom };
}

const styles = StyleSheet.create({ area: { position: 'absolute' } });
