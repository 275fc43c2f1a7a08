/*
 * Draws the box shared by days and times, dark while selected or held down. The caller fills it
 * and is told the same state, so that its text can change colour along with the background.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pressable } from '../../components/Pressable';
import { useTheme } from '../../theme/useTheme';

type Props = {
  label: string;
  selected: boolean;
  onSelect: () => void;
  /** `active` while it is selected or held down. */
  renderChildren: (active: boolean) => ReactNode;
};

/** One of three in a row. */
export function SlotButton({ label, selected, onSelect, renderChildren }: Props) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER, CONTAINER_WIDTH } = LAYOUT;
  const [isDown, setDown] = useState(false);
  const active = selected || isDown;
  // The 5.5 gutters are the grid's side padding, 2 × 1.5, and its two gaps, 2 × 1.25. With a
  // gutter of 16 and a container of 376 that gives (376 - 88) / 3 = 96, and a height of 64. Change
  // the grids in Days and Times along with it.
  const width = (CONTAINER_WIDTH - 5.5 * GUTTER) / 3;
  const look = {
    width,
    height: (2 * width) / 3,
    borderRadius: GUTTER / 2,
    borderColor: active ? CLRS.BLACK : CLRS.GREY_3,
    backgroundColor: active ? CLRS.BLACK : CLRS.WHITE,
  };
  return (
    <Pressable
      label={label}
      aria-selected={selected}
      onPressIn={() => setDown(true)}
      onPressOut={() => setDown(false)}
      onPress={() => !selected && onSelect()}
    >
      <View style={[styles.box, look]}>{renderChildren(active)}</View>
    </Pressable>
  );
}

const styles = StyleSheet.create({ box: { borderWidth: 1, alignItems: 'center', justifyContent: 'center' } });
