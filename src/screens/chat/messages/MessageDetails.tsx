/*
 * Lays the time and, on own messages, a tick over the bottom of a bubble. The tick comes from
 * comparing the message's token with the channel's tokens in the store. The row takes no room in
 * the layout, so the text has to leave some, as `BubbleText` does with its blanks.
 */
import { StyleSheet, View } from 'react-native';
import { RemoteImage } from '../../../components/RemoteImage';
import { Text } from '../../../components/Text';
import { READ_IMG, RECEIVED_IMG, SENT_IMG } from '../../../img';
import { useAppSelector } from '../../../store/hooks';
import type { ChatTokens } from '../../../store/slices/chat/chatTokens';
import { useTheme } from '../../../theme/useTheme';
import { getTimeFromTimeToken } from '../../../utils/chat/rows';
import { endsOnLeft } from '../../../utils/words';

const TICKS = { read: READ_IMG, received: RECEIVED_IMG, sent: SENT_IMG };

/** How far an own message has come. */
export function tickOf(token: number, { lastMsgReadTT = 0, lastMsgDelTT = 0 }: Partial<ChatTokens> = {}) {
  // Read is asked first, as it outranks received. For token 1802, with 1801 read and 1803
  // delivered, the answer is "received"; with no tokens for the channel it is "sent".
  if (lastMsgReadTT && lastMsgReadTT >= token) return 'read';
  return lastMsgDelTT && lastMsgDelTT >= token ? 'received' : 'sent';
}

type Props = {
  /** The message's time token. */
  currentMsgTT: number;
  sentBySelf: boolean;
  /** Lies over a picture. */
  isImg?: boolean;
  channelId: string;
  /** What it stands below, or behind. */
  text?: string;
};

/** The time and, on own messages, the tick. */
export function MessageDetails({ currentMsgTT, sentBySelf, isImg = false, channelId, text = '' }: Props) {
  const { GUTTER } = useTheme().LAYOUT;
  // The selector gives a plain word or false, so a moving token draws the row again only if this
  // message's tick changes.
  const tick = useAppSelector(({ chatTokens }) => sentBySelf && tickOf(currentMsgTT, chatTokens[channelId]));
  const end = endsOnLeft(text) ? 'left' : 'right';
  // Over a picture the place is fixed; otherwise the time goes to the side that `endsOnLeft` leads
  // to, and with no text that check gets an empty string.
  const place = isImg ? { right: 1.25 * GUTTER, bottom: 0.5 * GUTTER } : { [end]: GUTTER, bottom: 0.25 * GUTTER };
  return (
    <View style={[styles.row, place, { gap: 0.25 * GUTTER }, isImg && styles.overPicture]}>
      <Text renderAs="body3" color={isImg ? 'WHITE' : 'GREY_3'} style={isImg && styles.shadow}>
        {getTimeFromTimeToken(currentMsgTT)}
      </Text>
      {tick && <RemoteImage {...TICKS[tick]} width={GUTTER} height={GUTTER} resizeMode="contain" alt={tick} />}
    </View>
  );
}

/**
 * Touches pass through the row, so the time doesn't block a press on the picture beneath it.
 */
const styles = StyleSheet.create({
  row: { position: 'absolute', flexDirection: 'row', alignItems: 'center', pointerEvents: 'none' },
  // The shadow leaves its middle out.
  overPicture: { backgroundColor: 'rgba(0, 0, 0, 0.5)', boxShadow: '0px 0px 8px black', borderRadius: 4 },
  shadow: { textShadowColor: 'rgba(0, 0, 0, 0.9)', textShadowRadius: 5, textShadowOffset: { width: 0, height: 0 } },
});
