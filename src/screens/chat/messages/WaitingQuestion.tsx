/*
 * Draws a waiting homework question as its first photo, with an icon in the corner and the text
 * below. The row only supplies the hwId; the rest comes from the chat's homework list in the
 * store. Neither callback sends anything: they change that list, and the homework sender of the
 * outbox goes by it.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components/Text';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { homeworkArrived, homeworkWaits } from '../../../store/slices/chat/actions';
import { useTheme } from '../../../theme/useTheme';
import { HomeworkIcon } from '../comps/HomeworkIcon';
import { heardAs } from './Bubble';
import { PICTURE } from './ImageUrlMessage';
import type { MessageProps } from './Message';
import { WaitingPhoto } from './WaitingPhoto';

/** A question about homework on its way to the teacher. */
export function WaitingQuestion({ item, channelId }: MessageProps) {
  const { GUTTER } = useTheme().LAYOUT;
  const dispatch = useAppDispatch();
  const { hwId } = item.message;
  const question = useAppSelector(({ chats }) => chats[channelId]?.homework?.find((one) => one.hwId === hwId));
  // The row may outlast its entry in the list, and then draws nothing.
  if (!question) return null;
  const text = question.content.trim();
  // Clearing isRefused is what makes the question due again for the sender, which passes over one
  // that it has marked as refused. Removal dispatches the same action as an arrival.
  return (
    <WaitingPhoto
      uri={question.photos?.[0]?.uri}
      isRefused={Boolean(question.isRefused)}
      sendAgain={() => dispatch(homeworkWaits(channelId, { ...question, isRefused: false }))}
      remove={() => dispatch(homeworkArrived(channelId, question.hwId))}
    >
      <View
        accessible
        role="img"
        aria-label="Homework"
        style={[styles.corner, { top: 0.5 * GUTTER, right: 0.5 * GUTTER }]}
      >
        <HomeworkIcon isImg />
      </View>
      {text !== '' && (
        <View style={{ width: PICTURE, padding: 0.5 * GUTTER }}>
          <Text renderAs="body1" aria-label={heardAs(true, text)}>
            {text}
          </Text>
        </View>
      )}
    </WaitingPhoto>
  );
}

/**
 * The icon lies over the photo, so it must let presses through to what is beneath.
 */
const styles = StyleSheet.create({ corner: { position: 'absolute', pointerEvents: 'none' } });
