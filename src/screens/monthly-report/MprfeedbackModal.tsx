/*
 * Shows a card that takes a star rating for one month's report and, once a star is chosen, a
 * comment to go with it. The rating drives the rest: above zero it makes the card grow, brings in
 * the comment field and enables the submit button. Submitting posts rating and comment through
 * useRequest, which comes back through handleDone or handleFailed, and both close the route. While
 * the request is busy, neither the back key nor Cancel closes the card.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { TextInput } from '../../components/inputs/text-input/TextInput';
import type { ModalProps } from '../../components/modal/view';
import { withModal } from '../../components/modal/withModal';
import { useRequest } from '../../components/requests/useRequest';
import { Separator } from '../../components/Separator';
import { Text } from '../../components/Text';
import { TextButton } from '../../components/TextButton';
import { APP_CODE, APP_VERSION } from '../../constants/config';
import { FEEDBACK_TYPES } from '../../constants/feedback';
import { backKey } from '../../device/backKey';
import { useCloseRoute } from '../../hooks/openRoute';
import { useIsTight } from '../../hooks/useKeyboardHeight';
import type { MPR_FEEDBACK_MODAL } from '../../routes';
import { useAppDispatch } from '../../store/hooks';
import { post } from '../../store/resources/feedbacks';
import { updateMPRFeedbackStatus } from '../../store/slices/appActions';
import { show } from '../../store/slices/snack';
import { useTheme } from '../../theme/useTheme';
import { Rating } from './Rating';

function Feedback({ route, student, closeModal }: ModalProps<typeof MPR_FEEDBACK_MODAL>) {
  const { month, year } = route.params;
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  // In tight space the rated card is 5 gutters lower, the separators are half as high and the
  // comment field gets one line instead of three.
  const isTight = useIsTight(24);
  const dispatch = useAppDispatch();
  const close = useCloseRoute();
  // Zero means not rated yet. The stars hand over 1 to 5, so a rating once given can be changed
  // but not taken back to zero.
  const [rating, setRating] = useState(0);
  const [comment, setComment] = useState('');
  const handleDone = () => {
    close();
    dispatch(show({ type: 'success', message: 'Thanks for the feedback!' }));
    dispatch(updateMPRFeedbackStatus(student.id, month, year));
  };
  // The text is returned for useRequest to report, not dispatched here. Rating and comment live in
  // this component's state alone, so they don't outlast the closed card.
  const handleFailed = () => {
    close();
    return 'Problem saving feedback. Please try again.';
  };
  const { isBusy, send } = useRequest<typeof post>(handleDone, { onFailed: handleFailed });
  const isRated = rating > 0;
  // With a gutter of 16 the card is 200 high before a rating, 352 after it, or 272 when tight.
  const growing = useAnimatedStyle(() => ({
    height: withTiming((isRated ? (isTight ? 17 : 22) : 12.5) * GUTTER, { duration: 200 }),
  }));

  // Asked before the card itself, which would leave while the rating is on its way.
  useEffect(() => (isBusy ? backKey.subscribe(() => true) : undefined), [isBusy]);

  // The button is disabled until a star is chosen, so the rating sent is 1 to 5. The comment may
  // still be an empty string.
  const submit = () => {
    const body = {
      feedback: { rating, feedback: comment, month, year },
      feedback_type: FEEDBACK_TYPES.MPR_FEEDBACK,
      user_id: student.id,
      app_code: APP_CODE,
      app_version: APP_VERSION,
    };
    send({ action: post, body });
  };
  return (
    <Animated.View
      style={[styles.card, { backgroundColor: CLRS.WHITE, padding: 1.5 * GUTTER, borderRadius: GUTTER / 2 }, growing]}
    >
      <Text renderAs="h4" role="heading">
        Was this report helpful?
      </Text>
      <Separator heightX={isTight ? 0.75 : 1.5} />
      <Rating rating={rating} onRate={setRating} />
      {isRated && (
        <>
          <Separator heightX={isTight ? 0.75 : 1.5} />
          <Text renderAs="body2">We'd love to hear more...</Text>
          <TextInput
            aria-label="We'd love to hear more..."
            multiline
            numberOfLines={isTight ? 1 : 3}
            autoFocus
            value={comment}
            onChangeText={setComment}
          />
        </>
      )}
      <View style={[styles.buttons, { gap: 1.5 * GUTTER }]}>
        <TextButton
          label="Cancel"
          analyticsLabel="CloseMPRRating"
          underline={false}
          alignSelf="flex-end"
          onPress={() => isBusy || closeModal()}
        />
        <View style={!isRated && styles.faint}>
          <TextButton
            label="Submit Rating"
            color="BLUE_5"
            underline={false}
            disabled={!isRated}
            // It is faint already.
            feedback={isRated}
            aria-busy={isBusy}
            onPress={submit}
          />
        </View>
      </View>
    </Animated.View>
  );
}

/**
 * The comment field appears at once while the height takes 200 ms to follow, so the card clips
 * what doesn't fit yet. The buttons fill the height that is left and sit at its bottom.
 */
const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  buttons: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end', alignItems: 'flex-end' },
  faint: { opacity: 0.3 },
});

/**
 * The comment field takes the focus as soon as it appears, which brings up the keyboard while the
 * card is open: hence keyboardAware.
 */
export const MprfeedbackModal = withModal(Feedback, { keyboardAware: true });
