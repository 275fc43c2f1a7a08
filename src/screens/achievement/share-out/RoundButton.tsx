/*
 * Draws two discs of equal size in a pressable, a gray one behind a white one that holds the
 * children. At rest the gray one sits lower and shows as a rim; while pressed it lies flush and
 * vanishes.
 */
import type { ReactNode } from 'react';
import { type PressableProps, View } from 'react-native';
import { PlatformPressable } from '../../../device/PlatformPressable';
import { COLORS } from '../../../theme/colors';
import { useTheme } from '../../../theme/useTheme';

type Props = Omit<PressableProps, 'children'> & { children: ReactNode /** The diameter. */; size?: number };

/**
 * Moves the absolutely placed gray disc alone, so the button takes the same room pressed or not.
 */
const LIP = 4;

/** A disc that loses its lip under the finger. Its presses go unguarded and uncounted. */
export function RoundButton({ children, size, ...touch }: Props) {
  const { GUTTER } = useTheme().LAYOUT;
  // A gutter of 16 and no `size` give 48, and the radius of 24 turns that square into a circle.
  const side = size ?? 3 * GUTTER;
  const disc = { width: side, height: side, borderRadius: side / 2 };
  return (
    <PlatformPressable role="button" {...touch}>
      {({ pressed }) => (
        <>
          <View
            style={[disc, { position: 'absolute', bottom: pressed ? 0 : -LIP, backgroundColor: COLORS.GRAY_XXLIGHT }]}
          />
          <View style={[disc, { alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.WHITE }]}>
            {children}
          </View>
        </>
      )}
    </PlatformPressable>
  );
}
