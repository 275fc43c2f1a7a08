/*
 * Lays out the wording of an achievement, centred. One part joins ready-split pieces into a single
 * flowing text, nesting the names as bold text inside it; the other stacks a title, a line and a
 * chapter.
 */
import { View } from 'react-native';
import { Text } from '../../../components/older/Text';
import { COLORS } from '../../../theme/colors';
import { useTheme } from '../../../theme/useTheme';
import type { Piece } from '../texts';

/** The names in it are bold. */
export const Description = ({ pieces, color = COLORS.GRAY }: { pieces: Piece[]; color?: string }) => (
  <Text align="center" color={color}>
    {pieces.map(({ text, isName }, place) =>
      isName ? (
        // biome-ignore lint/suspicious/noArrayIndexKey: a piece is nothing but its place.
        <Text key={place} weight="bold" color={color}>
          {text}
        </Text>
      ) : (
        text
      ),
    )}
  </Text>
);

/**
 * `color` tints the chapter alone, as title and line stay light gray. Without a `chapter` its text
 * element is still drawn, only with nothing in it.
 */
type Props = { title: string; line: string; chapter?: string; color: string };

/** What was reached, and where. */
export function Headline({ title, line, chapter, color }: Props) {
  const { GAP } = useTheme().LAYOUT;
  return (
    <View>
      <Text role="heading" size="medium" weight="bold" align="center" color={COLORS.GRAY_LIGHT}>
        {title}
      </Text>
      <Text align="center" color={COLORS.GRAY_LIGHT} style={{ marginBottom: GAP }}>
        {line}
      </Text>
      <Text size="large" weight="bold" align="center" color={color}>
        {chapter}
      </Text>
    </View>
  );
}
