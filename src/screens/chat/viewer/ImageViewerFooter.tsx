/*
 * Shows the text over the bottom of the pictures, cut to a few lines at first and whole after a
 * press. Nothing folds it again while it stays mounted.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { Pressable } from '../../../components/Pressable';
import { Text } from '../../../components/Text';
import { useInsets } from '../../../device/insets';
import { useTheme } from '../../../theme/useTheme';

const LINES = 4;

/** What was written with the pictures. A press unfolds it. */
export function ImageViewerFooter({ content }: { content: string }) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  const { bottom } = useInsets();
  const [isWhole, setWhole] = useState(false);
  // Whole, it grows with its text up to the maxHeight below and scrolls beyond that. With a gutter
  // of 16 and an inset of 34, it is 162 high when folded and at most 354 when whole.
  const height = isWhole ? undefined : 8 * GUTTER + bottom;
  return (
    <ScrollView
      style={{ flexGrow: 0, height, maxHeight: 20 * GUTTER + bottom, backgroundColor: CLRS.BLACK_75 }}
      contentContainerStyle={{ padding: GUTTER, paddingBottom: GUTTER + bottom }}
    >
      <Pressable label="Image Description" aria-expanded={isWhole} onPress={() => setWhole(true)}>
        <Text
          renderAs="body1"
          color="WHITE"
          numberOfLines={isWhole ? undefined : LINES}
          style={isWhole && { marginBottom: 2 * GUTTER }}
        >
          {content}
        </Text>
      </Pressable>
    </ScrollView>
  );
}
