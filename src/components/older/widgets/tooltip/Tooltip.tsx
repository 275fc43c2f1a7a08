/*
 * Shows an anchor that opens a bubble in a modal when it is pressed. The press measures the anchor
 * in the window, and the stored frame is what makes the modal visible; clearing the frame closes
 * it. The bubble is then drawn in two passes: unseen to learn the content's size, then at the
 * place that `placeBubble` derives from the anchor and that size.
 */
import { type ComponentRef, type ReactNode, useRef, useState } from 'react';
import { type Insets, type LayoutChangeEvent, Modal, StyleSheet, View } from 'react-native';
import { LAYOUT } from '../../../../theme/layout';
import { Card } from '../../Card';
import { Touchable } from '../../Touchable';
import { Border } from './Border';
import { type Align, ARROW_HEIGHT, type Frame, placeBubble } from './bubble';

type Props = {
  /**
   * The order counts: the first child stays on the screen, the second is mounted only while the
   * bubble is open.
   */
  children: [anchor: ReactNode, content: ReactNode];
  align?: Align;
  borderRadius?: number;
  hitSlop?: Required<Insets>;
};

/** Something small that explains itself in a bubble when it is pressed. */
export function Tooltip({ children, align = 'center', borderRadius = 12, hitSlop }: Props) {
  const [anchor, content] = children;
  // The view behind this ref has `collapsable={false}`, since Android may otherwise drop a plain
  // wrapper and leave nothing to measure.
  const place = useRef<ComponentRef<typeof View>>(null);
  const [anchorFrame, setAnchorFrame] = useState<Frame>();
  // Measured at each press, because the anchor may have moved since the last one. The answer comes
  // in a callback, and the modal opens only then.
  const open = () => place.current?.measureInWindow((x, y, width, height) => setAnchorFrame({ x, y, width, height }));
  const close = () => setAnchorFrame(undefined);
  return (
    <View ref={place} collapsable={false}>
      <Touchable hitSlop={hitSlop} onPress={open}>
        {anchor}
      </Touchable>
      <Modal transparent visible={!!anchorFrame} onRequestClose={close}>
        <Touchable aria-label="Close" feedback={false} style={StyleSheet.absoluteFill} onPress={close} />
        {anchorFrame && (
          <Bubble anchor={anchorFrame} align={align} borderRadius={borderRadius}>
            {content}
          </Bubble>
        )}
      </Modal>
    </View>
  );
}

type BubbleProps = { anchor: Frame; align: Align; borderRadius: number; children: ReactNode };

/** Laid out unseen first: its place depends on its size. */
function Bubble({ anchor, align, borderRadius, children }: BubbleProps) {
  // Undefined during the unseen pass. The second pass has no `onLayout`, so the place is settled
  // once per opening.
  const [bubble, setBubble] = useState<ReturnType<typeof placeBubble>>();
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setBubble(placeBubble(anchor, layout, { align, windowHeight: LAYOUT.DEVICE_HEIGHT }));
  if (!bubble)
    return (
      <View style={[styles.bubble, styles.unseen]} onLayout={measure}>
        {children}
      </View>
    );
  const { x, y, width, height, pointerPosition } = bubble;
  // Card and content make room for an arrow on top. The border stays at 0, since its canvas
  // already includes the arrow.
  const top = pointerPosition === 'top' ? ARROW_HEIGHT : 0;
  return (
    <View style={[styles.bubble, { transform: [{ translateX: x }, { translateY: y }] }]}>
      <Card width={width} height={height} borderRadius={borderRadius} style={[styles.layer, { top }]} />
      <View style={styles.layer}>
        <Border width={width} height={height} radius={borderRadius} pointerPosition={pointerPosition} align={align} />
      </View>
      <View style={{ width, top }}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  bubble: { position: 'absolute', top: 0, left: 0 },
  unseen: { opacity: 0 },
  layer: { position: 'absolute', top: 0, left: 0 },
});
