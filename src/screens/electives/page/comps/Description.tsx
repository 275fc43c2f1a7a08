/*
 * Shows a text cut to three lines with a "more" link, and whole with a "less" link once opened. A
 * cut text can't tell how long it is, so an invisible copy without a limit is laid out behind it
 * and measured; its line count decides whether any link is needed.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../../components/older/Text';
import { Touchable } from '../../../../components/older/Touchable';
import { layoutAnimation } from '../../../../device/layoutAnimation';
import { useLineCount } from '../../../../hooks/useLineCount';
import { useTheme } from '../../../../theme/useTheme';

const SHORT = 3;
const OPENING = { duration: 150, update: { type: 'easeInEaseOut' } } as const;

/** Three lines of a text, and the rest on demand. */
export function Description({ text }: { text: string }) {
  const { COLORS, FONT } = useTheme();
  // Until the copy is measured the count is 0, so the first frame shows no link.
  const { lines = 0, measure } = useLineCount(FONT.LINE_HEIGHTS.medium);
  const [isOpen, setOpen] = useState(false);
  // A text of exactly three lines fits and gets no link; from four on it is cut.
  const isCut = lines > SHORT;
  // The animation is asked for before the state is set, because it applies to the next layout, the
  // one this change brings about.
  const toggle = (open: boolean) => {
    layoutAnimation.next(OPENING);
    setOpen(open);
  };
  const word = { size: 'medium', weight: 'medium', color: COLORS.SKY_DARK } as const;
  return (
    <View>
      <View style={styles.whole} aria-hidden onLayout={measure}>
        <Text size="medium">{text}</Text>
      </View>
      <Text size="medium" numberOfLines={isOpen ? undefined : SHORT}>
        {text}
        {isCut && isOpen && (
          <Text {...word} role="button" onPress={() => toggle(false)}>
            {'  less'}
          </Text>
        )}
      </Text>
      {isCut && !isOpen && (
        <View style={[styles.more, { backgroundColor: COLORS.WHITE }]}>
          <Touchable analyticsLabel="More Desc" onPress={() => toggle(true)}>
            <Text size="medium">
              ...<Text {...word}>more</Text>
            </Text>
          </Touchable>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  whole: { position: 'absolute', left: 0, right: 0, opacity: 0, pointerEvents: 'none' },
  more: { position: 'absolute', right: 0, bottom: 0 },
});
