/*
 * Covers the screen with what a finished task has brought: stars, score, earnings, a form for
 * feedback and a button to go on. TIMES sets the pace: the stars wait for STARS, both counters run
 * for COUNTED, and the bonus tag and the falling coins wait just as long, so they come when the
 * counting ends. The hook supplies the animated styles of the feedback and the button and decides
 * whether rating is offered.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Button } from '../../../../components/Button';
import { Container } from '../../../../components/Container';
import { DelayedRenderer } from '../../../../components/DelayedRenderer';
import { NumberCounter } from '../../../../components/number-counter/NumberCounter';
import { RemoteImage } from '../../../../components/RemoteImage';
import { RemoteLottie } from '../../../../components/RemoteLottie';
import { Separator } from '../../../../components/Separator';
import { ShimmerTag } from '../../../../components/ShimmerTag';
import { Stars } from '../../../../components/stars/Stars';
import { Text } from '../../../../components/Text';
import type { Id } from '../../../../constants/records';
import { useInsets } from '../../../../device/insets';
import { SILVER_COIN_IMG } from '../../../../img';
import { NUMDOJO_COINS_FALL_LOTTIE } from '../../../../lottie';
import type { PracticeTask, TaskRewards } from '../../../../store/resources/records/practice';
import { useTheme } from '../../../../theme/useTheme';
import { titleOf } from '../session/NDTask';
import { NumdojoTaskFeedback } from './NumdojoTaskFeedback';
import { TaskResultsCard } from './TaskResultsCard';
import { TIMES, useNumdojoTaskResultsHook } from './useNumdojoTaskResultsHook';

/**
 * The task should already carry its results, because nothing is fetched for it here.
 */
type Props = { task: PracticeTask; studentId: Id; onContinue: () => void };

/** What the task has brought, one thing after the other. */
export function NDTaskResults({ task, studentId, onContinue }: Props) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  // The top inset pads the scrolled content, the bottom one the button, which stands below the
  // ScrollView and so stays in place however long the content is.
  const { top, bottom } = useInsets();
  // Missing stars and a missing score count as 0, so the card can still be drawn. Missing rewards
  // leave out the Earnings column and its divider, and Score takes the full width.
  const { star_rating: starRating = 0, score_human: score = 0, primary_step_id: stepId, rewards } = task;
  // The stone is handed to the hook and isn't drawn on this screen.
  const hook = useNumdojoTaskResultsHook({ starRating, badge: rewards?.badge_meta });
  // The stars are up to 4.5 GUTTER high and begin 2.5 above the card, so 2 GUTTER hang into it;
  // the row's top padding of 2.75 keeps the numbers clear of them. A score such as 86.6 is rounded
  // before it is counted, so the counter ends on 87.
  return (
    <View style={[StyleSheet.absoluteFill, { backgroundColor: CLRS.BLACK_75 }]} aria-modal accessibilityViewIsModal>
      <ScrollView style={styles.rest} contentContainerStyle={{ paddingTop: top + 1.5 * GUTTER, paddingBottom: GUTTER }}>
        <Container gutterX={1}>
          <Text renderAs="h4" color="WHITE" align="center" role="heading">
            {titleOf(task)}
          </Text>
          <Separator heightX={4} />
          <TaskResultsCard>
            <View style={[styles.stars, { top: -2.5 * GUTTER }]}>
              <Stars completed={starRating} maxHeight={4.5 * GUTTER} animate animationDelay={TIMES.STARS} />
            </View>
            <View style={[styles.row, { paddingTop: 2.75 * GUTTER, paddingBottom: 1.5 * GUTTER }]}>
              <Column name="Score">
                <NumberCounter renderAs="h3" color="WHITE" finalValue={Math.round(score)} duration={TIMES.COUNTED} />
              </Column>
              {rewards && (
                <>
                  <Separator width={1} heightX={3} color="GREY_4" />
                  <Earnings rewards={rewards} />
                </>
              )}
            </View>
          </TaskResultsCard>
          <Separator heightX={1} />
          <Animated.View style={hook.feedbackStyle}>
            {hook.canRate && <NumdojoTaskFeedback studentId={studentId} stepId={stepId} />}
          </Animated.View>
        </Container>
      </ScrollView>
      <Animated.View style={[styles.cta, { paddingTop: GUTTER / 2, paddingBottom: bottom + GUTTER }, hook.ctaStyle]}>
        <Button label="Continue" width={12.5 * GUTTER} onPress={onContinue} />
      </Animated.View>
    </View>
  );
}

/** Green as soon as there is more than the coins for completing. */
function Earnings({ rewards: { coins = 0, coins_meta } }: { rewards: TaskRewards }) {
  const { GUTTER } = useTheme().LAYOUT;
  // Without coins_meta all the coins count as those for completing, and there is no bonus. With 12
  // coins, 10 of them for completing, the colour domain is 0, 10, 12: the number stays white up to
  // 10 and turns green on the way to 12.
  const { task_completion_coins: completion = coins, task_completion_bonus_coins: bonus = 0 } = coins_meta ?? {};
  // Twice the width of the coin. Shifted left by 0.75 GUTTER, which is half of the 1.5 it is
  // wider, the animation is centred on the coin.
  const fall = 3 * GUTTER;
  return (
    <Column
      name="Earnings"
      tag={
        bonus > 0 && (
          <ShimmerTag
            text={`Bonus +${bonus}`}
            renderAs="body3"
            background="YELLOW_4"
            tagBorderRadius={1.5 * GUTTER}
            delay={TIMES.COUNTED}
          />
        )
      }
    >
      <View style={[styles.row, { gap: GUTTER / 2 }]}>
        <NumberCounter
          renderAs="h3"
          color="WHITE"
          finalValue={coins}
          duration={TIMES.COUNTED}
          colorInterpolation={{ domain: [0, completion, coins], range: ['WHITE', 'WHITE', 'GREEN_4'] }}
        />
        <View>
          <RemoteImage {...SILVER_COIN_IMG} width={1.5 * GUTTER} height={1.5 * GUTTER} alt="coins" />
          {bonus > 0 && (
            <DelayedRenderer delay={TIMES.COUNTED}>
              <View style={[styles.fall, { left: -0.75 * GUTTER, bottom: -0.5 * GUTTER }]}>
                <RemoteLottie {...NUMDOJO_COINS_FALL_LOTTIE} width={fall} autoPlay loop={false} />
              </View>
            </DelayedRenderer>
          )}
        </View>
      </View>
    </Column>
  );
}

/**
 * The tag is optional, and a false one, as when the bonus is 0, draws nothing.
 */
type ColumnProps = { name: string; tag?: ReactNode; children: ReactNode };

/**
 * The place for the tag keeps its height of 1.5 GUTTER even when empty, so the score stands level
 * with the earnings beside it.
 */
function Column({ name, tag, children }: ColumnProps) {
  const { GUTTER } = useTheme().LAYOUT;
  return (
    <View style={styles.column}>
      <View style={{ height: 1.5 * GUTTER }}>{tag}</View>
      {children}
      <Text renderAs="body2" color="WHITE_70">
        {name}
      </Text>
    </View>
  );
}

/**
 * The falling coins are out of the flow, so their late arrival doesn't push the coin or the number
 * aside, and they take no touches.
 */
const styles = StyleSheet.create({
  rest: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center' },
  column: { flex: 1, alignItems: 'center' },
  stars: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
  fall: { position: 'absolute', pointerEvents: 'none' },
  cta: { alignItems: 'center' },
});
