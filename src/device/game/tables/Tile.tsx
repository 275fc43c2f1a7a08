/*
 * Draws a pressable tile whose look follows the finger and whose role and state are told to screen
 * readers.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';

type Props = {
  /**
   * Read out in place of the children, so it has to say all that they show.
   */
  label: string;
  color?: string;
  /** For a tile that can be chosen. */
  role?: 'button' | 'radio' | 'checkbox';
  /**
   * Means something for a radio or checkbox; a plain button leaves it out.
   */
  checked?: boolean;
  onPress: () => void;
  children: ReactNode;
};

/** A thick tile that goes down under the finger. */
export const Tile = ({ label, color = '#FFFFFF', role = 'button', checked, onPress, children }: Props) => (
  <Pressable
    role={role}
    aria-label={label}
    aria-checked={checked}
    onPress={onPress}
    style={({ pressed }) => [styles.tile, { backgroundColor: color }, pressed && styles.pressed]}
  >
    {children}
  </Pressable>
);

/**
 * Pressed, the tile moves down by 4 while its shadow shrinks from 5 to 1, so the lower edge stays
 * where it was.
 */
const styles = StyleSheet.create({
  tile: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 8,
    paddingHorizontal: 4,
    borderRadius: 16,
    boxShadow: '0 5px 0 rgba(0, 0, 0, 0.28)',
  },
  pressed: { transform: [{ translateY: 4 }], boxShadow: '0 1px 0 rgba(0, 0, 0, 0.28)' },
});
