/*
 * Draws a folding section as a face lying on a plate, and reports its presses to analytics.
 * `useSection` supplies the measured heights and the guarded press, from which the face's height
 * and the position of `Body` are worked out.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { onTouchableClick } from '../../analytics';
import { COLORS } from '../../theme/colors';
import { useTheme } from '../../theme/useTheme';
import { Pressable } from '../Pressable';
import { Separator } from '../Separator';
import { Body } from './Body';
import { useSection } from './useSection';

type Props = {
  /**
   * Exactly two children, header first; the order decides which one is pressable and which one
   * folds.
   */
  children: [header: ReactNode, body: ReactNode];
  open?: boolean;
  onPress: () => void;
  /** Without face, edge and space below. */
  frameless?: boolean;
  /** The click's name in analytics. */
  label?: string;
  analyticsParams?: object;
};

/** A section in a raised frame; whoever draws it keeps whether it is open. */
export function Dropdown({ children, open = false, onPress, frameless = false, label, analyticsParams }: Props) {
  const { GUTTER } = useTheme().LAYOUT;
  const [header, body] = children;
  // Both calls sit behind the guard of `useSection`, so a press that is dropped neither toggles
  // nor gets reported. `label` is the one from before the toggle, even if `onPress` makes the
  // owner change it.
  const { headerHeight, bodyHeight, press, measureHeader, measureBody } = useSection(() => {
    onPress();
    onTouchableClick({ label, params: analyticsParams });
  });
  const depth = GUTTER / 4;
  const closed = headerHeight + depth;
  // The body starts a gutter above the closed height, so the open height takes that gutter off
  // again. With a gutter of 16, a header of 48 and a body of 100, closed is 52, the body starts at
  // 36 and open is 144.
  const height = open ? closed + bodyHeight + 2 * depth - GUTTER : closed;
  const corners = { borderRadius: GUTTER };
  // The plate has the face's size and is moved down by `depth`, so its lower edge shows. A
  // transform takes no room in the layout, which is why the separator adds that much below.
  return (
    <>
      <View>
        {!frameless && <View style={[styles.plate, corners, { transform: [{ translateY: depth }] }]} />}
        <View style={[!frameless && styles.face, corners, headerHeight > 0 && { height }]}>
          <Pressable aria-expanded={open} onPress={press}>
            <View onLayout={measureHeader}>{header}</View>
          </Pressable>
          <Body open={open} top={closed - GUTTER} onLayout={measureBody}>
            {body}
          </Body>
        </View>
      </View>
      {!frameless && <Separator height={depth} />}
    </>
  );
}

const styles = StyleSheet.create({
  plate: { ...StyleSheet.absoluteFill, backgroundColor: COLORS.BG_GHOST },
  face: { backgroundColor: COLORS.BG_CLOUD, borderWidth: 2, borderColor: COLORS.BG_GHOST },
});
