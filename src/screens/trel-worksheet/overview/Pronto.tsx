/*
 * Draws one dashed row with a coin and a line about the due date, and fades it when the date had
 * already passed as the row was mounted. Wording and open state both come from getProntoText, so
 * the text and the fading can't disagree.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components/older/Text';
import { RemoteImage } from '../../../components/RemoteImage';
import { clock } from '../../../device/clock';
import { PRONTO_IMG } from '../../../img';
import { useTheme } from '../../../theme/useTheme';
import { Coin } from '../result/Coin';
import { getProntoText } from './prontoText';

/** What a child wins who is on time. */
export function Pronto({ coins, dueDate }: { coins?: number; dueDate?: number }) {
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER } = LAYOUT;
  // The clock is read at mount and that moment is kept over later renders. With the same dueDate,
  // a row that began open stays open, even if the time runs out while it is in sight.
  const [now] = useState(clock.now);
  const { isOpen, text, date } = getProntoText(dueDate, now);
  const look = { height: 1.75 * GUTTER, paddingHorizontal: GUTTER, gap: GUTTER / 4, borderColor: COLORS.DUSTY_BLUE };
  return (
    <View style={[styles.row, look, !isOpen && styles.missed]}>
      <RemoteImage {...PRONTO_IMG} width={1.5 * GUTTER} height={1.5 * GUTTER} alt="" />
      <Text weight="bold" aria-hidden>
        +
      </Text>
      <Coin coins={coins} renderAs="small" />
      <Text size="small">
        {`    ${text}`}
        {date && <Text size="small" weight="bold">{` ${date}`}</Text>}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', borderWidth: 1, borderStyle: 'dashed', borderRadius: 4 },
  missed: { opacity: 0.4 },
});
