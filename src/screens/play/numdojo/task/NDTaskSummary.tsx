/*
 * Lays a full-screen sheet with one task's title, objectives and coins, and mounts the game on top
 * of it when it is to be played. The hook does the work: it fetches the questions, tells through
 * isPlaying and gameProps when CoronaView may mount, and takes the events that the game sends
 * back. The sheet stays mounted but inert beneath the game, so it is there again once the game is
 * gone.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Button } from '../../../../components/Button';
import { CoronaView } from '../../../../components/game-view/CoronaView';
import { Pressable } from '../../../../components/Pressable';
import { RemoteImage } from '../../../../components/RemoteImage';
import { Text } from '../../../../components/Text';
import { Inert } from '../../../../device/Inert';
import { useInsets } from '../../../../device/insets';
import { SILVER_COIN_IMG, SYSTEM_ICON_CROSS_IMG, SYSTEM_ICON_RIGHT_IMG } from '../../../../img';
import type { PracticeTask } from '../../../../store/resources/records/practice';
import { useTheme } from '../../../../theme/useTheme';
import { titleOf } from '../session/NDTask';
import { type TaskRun, useNumdojoTaskSummaryHook } from './useNumdojoTaskSummaryHook';

/**
 * The id is left out because it is taken from the task itself, so the two cannot disagree. Without
 * maxCoins the footer says nothing of earning, while 0 is shown, as the check is for undefined.
 */
type Props = Omit<TaskRun, 'taskId'> & { task: PracticeTask; maxCoins?: number; onClose: () => void };

/** What the task is about, and the way into its game. */
export function NDTaskSummary({ task, maxCoins, onClose, ...run }: Props) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  const { top, bottom } = useInsets();
  // The ref is kept apart from the hook's other values: CoronaView fills it, and the hook sends
  // its events into the game through it.
  const { coronaViewRef, ...hook } = useNumdojoTaskSummaryHook({ ...run, taskId: task.id });
  // isPlaying is true only when these are set, but its type is a plain boolean, so the JSX tests
  // both before spreading them.
  const { gameProps } = hook;
  const icon = { width: 1.5 * GUTTER, height: 1.5 * GUTTER, tintColor: CLRS.WHITE };
  // The bottom inset is added to the padding: a gutter of 16 and an inset of 34 leave 50 below the
  // button.
  const footer = {
    paddingHorizontal: GUTTER,
    paddingTop: GUTTER,
    paddingBottom: GUTTER + bottom,
    backgroundColor: CLRS.REAL_BLACK_50,
  };
  return (
    <View style={StyleSheet.absoluteFill} aria-modal accessibilityViewIsModal>
      <Inert inert={hook.isPlaying}>
        <Animated.View style={[{ paddingTop: top + GUTTER, paddingHorizontal: GUTTER }, hook.closeIconStyle]}>
          <Pressable
            label="Summary close"
            aria-label="Close"
            feedback
            alignSelf="flex-start"
            hitSlop={GUTTER}
            onPress={onClose}
          >
            <RemoteImage {...SYSTEM_ICON_CROSS_IMG} {...icon} alt="" />
          </Pressable>
        </Animated.View>
        <ScrollView contentContainerStyle={{ padding: GUTTER, gap: 1.5 * GUTTER }}>
          <Animated.View style={hook.nameStyle}>
            <Text renderAs="h3" color="WHITE" role="heading">
              {titleOf(task)}
            </Text>
          </Animated.View>
          <Animated.View style={[{ gap: 0.75 * GUTTER }, hook.objectivesStyle]}>
            {task.learning_objectives?.map((objective) => (
              <View key={objective} style={[styles.row, { gap: GUTTER / 2 }]}>
                <RemoteImage {...SYSTEM_ICON_RIGHT_IMG} {...icon} alt="" />
                <View style={styles.rest}>
                  <Text renderAs="body1" color="WHITE">
                    {objective}
                  </Text>
                </View>
              </View>
            ))}
          </Animated.View>
        </ScrollView>
        <Animated.View style={[styles.row, styles.apart, footer, hook.footerStyle]}>
          <View>
            {maxCoins !== undefined && (
              <>
                <Text renderAs="body3" color="WHITE_70">
                  You’ll earn
                </Text>
                <View style={[styles.row, { gap: GUTTER / 4 }]}>
                  <Text renderAs="h5" color="WHITE">
                    {maxCoins}
                  </Text>
                  <RemoteImage {...SILVER_COIN_IMG} width={GUTTER} height={GUTTER} alt="coins" />
                </View>
              </>
            )}
          </View>
          <Button label="Play now" busy={hook.isBusy} onPress={hook.handlePlayNow} />
        </Animated.View>
      </Inert>
      {hook.isPlaying && gameProps && (
        <CoronaView ref={coronaViewRef} {...gameProps} onReceiveEvent={hook.onCoronaViewReceiveEvent} />
      )}
    </View>
  );
}

/**
 * The rest style takes the width beside the icon, so a long objective wraps within its row. The
 * footer's first View is rendered even without coins, because apart needs two children to keep the
 * button at the far end.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  rest: { flex: 1 },
  apart: { justifyContent: 'space-between' },
});
