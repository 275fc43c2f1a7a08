/*
 * Draws the rounded heading above a day's messages, with a title worked out from the item's
 * content and the present time.
 */
import { StyleSheet, View } from 'react-native';
import { FlexView } from '../../../components/FlexView';
import { Text } from '../../../components/Text';
import { useNow } from '../../../hooks/useNow';
import { useTheme } from '../../../theme/useTheme';
import type { ChatMessage } from '../../../utils/chat/messages';
import { getSectionTitle } from '../../../utils/chat/rows';

const EVERY_MINUTE = 60_000;

/** The head of a day. */
export function SectionHeader({ item }: { item: ChatMessage }) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  // The title depends on the time as well as on the content, so in a chat that stays open it can
  // only change if this value does.
  const now = useNow(EVERY_MINUTE);
  return (
    <View style={[styles.shade, { borderRadius: GUTTER, backgroundColor: CLRS.REAL_BLACK_30 }]}>
      <FlexView height={1.4 * GUTTER} gutterX={2} borderRadius={GUTTER} background="GREY_2" justifyContent="center">
        <Text renderAs="body3" align="center" role="heading">
          {getSectionTitle(item.message.content ?? '', now)}
        </Text>
      </FlexView>
    </View>
  );
}

/**
 * The one unit of padding lets the dark backing show below the grey pill as a thin edge.
 */
const styles = StyleSheet.create({ shade: { alignSelf: 'center', paddingBottom: 1 } });
