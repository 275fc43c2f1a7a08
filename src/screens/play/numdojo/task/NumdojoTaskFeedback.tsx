/*
 * Asks whether the game was liked and posts the answer as feedback. A tap goes through
 * submitFeedback, which sets the rating, starts the fade and dispatches the post without looking
 * at its outcome. The rating then drives the card: it hides the question, takes it from screen
 * readers, and mounts the thanks on top.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Button } from '../../../../components/Button';
import { RemoteImage } from '../../../../components/RemoteImage';
import { Text } from '../../../../components/Text';
import { APP_CODE, APP_VERSION } from '../../../../constants/config';
import { FEEDBACK_TYPES } from '../../../../constants/feedback';
import type { Id } from '../../../../constants/records';
import { uuid1 } from '../../../../device/random';
import { Spoken } from '../../../../device/Spoken';
import { RAISED_HANDS_IMG, THUMBS_UP_IMG } from '../../../../img';
import { LOVE_STAR_LOTTIE, SAD_STAR_LOTTIE } from '../../../../lottie';
import { useAppDispatch } from '../../../../store/hooks';
import { post } from '../../../../store/resources/feedbacks';
import { useTheme } from '../../../../theme/useTheme';
import { getScaledImageByWidth } from '../../../../utils/sizes';
import { TaskResultsCard } from './TaskResultsCard';

type Rating = 'good' | 'bad';

const THANKS = 'Thanks for your feedback!';

/** Whether the game was liked. The thanks don't wait for the service. */
export function NumdojoTaskFeedback({ studentId, stepId }: { studentId: Id; stepId?: Id }) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  const dispatch = useAppDispatch();
  // Undefined until a button is tapped and not reset afterwards, so it tells both whether the game
  // was rated and how.
  const [rating, setRating] = useState<Rating>();
  // The opacity of the thanks, from 0 to 1. As a shared value it can fade without a render for
  // each frame.
  const overlay = useSharedValue(0);

  const submitFeedback = (rated: Rating) => {
    // Once a rating is set, further taps do nothing: "good" after "bad" neither changes the thanks
    // nor posts again.
    if (rating) return;
    setRating(rated);
    overlay.set(withTiming(1, { duration: 500 }));
    // The promise is not awaited, so a failing post leaves the thanks as they are. Without a
    // stepId, target_id is undefined.
    dispatch(
      post(uuid1(), {
        feedback: { rated },
        feedback_type: FEEDBACK_TYPES.PTS_STEP_RATING,
        user_id: studentId,
        target_id: stepId,
        app_code: APP_CODE,
        app_version: APP_VERSION,
      }),
    );
  };

  const overlayStyle = useAnimatedStyle(() => ({ opacity: overlay.get() }));
  // With "as const" the values keep their literal types; as plain strings they would be too wide
  // for a prop that takes a fixed set.
  const button = { size: 'small', renderAs: 'secondary-inverted', paddingHorizontalOverride: GUTTER / 2 } as const;
  // Before a rating this is the thumbs-up, but the picture is rendered only once there is one.
  const thanks = rating === 'good' ? RAISED_HANDS_IMG : THUMBS_UP_IMG;
  // The black layer of thanks fills the card to its square corners, so it has to be clipped to the
  // rounded frame.
  return (
    <TaskResultsCard overflow="hidden">
      {/* It keeps its place, so that the card keeps its size. */}
      <View
        style={[{ padding: GUTTER, gap: GUTTER }, rating && styles.gone]}
        aria-hidden={!!rating}
        importantForAccessibility={rating ? 'no-hide-descendants' : 'auto'}
      >
        <Text renderAs="body1Medium" color="WHITE" align="center">
          Liked the game?
        </Text>
        <View style={[styles.row, { gap: GUTTER / 2 }]}>
          <View style={styles.half}>
            <Button
              {...button}
              label="Not really!"
              lottieIcon={SAD_STAR_LOTTIE}
              onPress={() => submitFeedback('bad')}
            />
          </View>
          <View style={styles.half}>
            <Button
              {...button}
              label="Loved it!"
              lottieIcon={LOVE_STAR_LOTTIE}
              onPress={() => submitFeedback('good')}
            />
          </View>
        </View>
      </View>
      <Spoken says={rating && THANKS} style={[StyleSheet.absoluteFill, styles.untouched]}>
        {rating && (
          <Animated.View
            style={[
              StyleSheet.absoluteFill,
              styles.middle,
              { gap: GUTTER / 2, backgroundColor: CLRS.BLACK },
              overlayStyle,
            ]}
          >
            <RemoteImage {...thanks} {...getScaledImageByWidth(thanks, 3 * GUTTER)} alt="" />
            <Text renderAs="body1Medium" color="WHITE">
              {THANKS}
            </Text>
          </Animated.View>
        )}
      </Spoken>
    </TaskResultsCard>
  );
}

/**
 * The layer for the thanks lies over the buttons from the start, so it must let touches through.
 * The question needs both settings of gone: opacity alone would leave its invisible buttons open
 * to taps.
 */
const styles = StyleSheet.create({
  untouched: { pointerEvents: 'none' },
  gone: { opacity: 0, pointerEvents: 'none' },
  row: { flexDirection: 'row' },
  half: { flex: 1 },
  middle: { alignItems: 'center', justifyContent: 'center' },
});
