/*
 * Shows the way to the teacher's chat as a row with the unread count at its end. The count stops
 * at 99, and pressing the row does what the round button does.
 */
import { StyleSheet, View } from 'react-native';
import { VALUE_PROP_ICON_TEXT_US_IMG } from '../../img';
import type { ChatTeacher } from '../../utils/chat/teachers';
import { EntryRow } from '../EntryRow';
import { UnreadPill } from './UnreadPill';
import { useOpenChat } from './useOpenChat';

type Props = { teachers: ChatTeacher[]; unreadMsgsCount: number };

/** The account tab's row. */
export const ChatCTAAccount = ({ teachers, unreadMsgsCount }: Props) => (
  <EntryRow text="Chat with teacher" picture={VALUE_PROP_ICON_TEXT_US_IMG} onPress={useOpenChat(teachers)}>
    <View style={styles.end}>
      <UnreadPill count={Math.min(unreadMsgsCount, 99)} />
    </View>
  </EntryRow>
);

/**
 * Takes the free width, so that the pill stands at the far end.
 */
const styles = StyleSheet.create({ end: { flexGrow: 1, alignItems: 'flex-end' } });
