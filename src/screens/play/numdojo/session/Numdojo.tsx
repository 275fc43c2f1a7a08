/*
 * Lays out the practice screen: two layers of stars, the planets in an area that is dragged up and
 * down, then the minimap and the app bar. The state lives in useNumdojoHook, and this code draws
 * what the hook returns and hands its callbacks to the children. A viewState of 'SUMMARY' or
 * 'RESULTS' puts the matching sheet over the sky and makes everything beneath it inert. Planets,
 * session end and minimap follow the same shared value, so they move together.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { AppBar } from '../../../../components/AppBar';
import { Pressable } from '../../../../components/Pressable';
import { RemoteImage } from '../../../../components/RemoteImage';
import type { Id } from '../../../../constants/records';
import { Inert } from '../../../../device/Inert';
import { ownLayer } from '../../../../device/ownLayer';
import { useOpenRoute } from '../../../../hooks/openRoute';
import { Seen } from '../../../../hooks/useIsSeen';
import { STARS_1_IMG, STARS_2_IMG, SYSTEM_ICON_INFO_IMG } from '../../../../img';
import { NUM_DOJO_INFO_MODAL } from '../../../../routes';
import type { PracticeSession } from '../../../../store/resources/feeds';
import { useTheme } from '../../../../theme/useTheme';
import { NumdojoMinimap } from '../planets/NumdojoMinimap';
import { NDTaskResults } from '../task/NDTaskResults';
import { NDTaskSummary } from '../task/NDTaskSummary';
import { isDone } from '../tasks';
import { useNumdojoHook } from '../useNumdojoHook';
import { NDSession } from './NDSession';
import { NDTask } from './NDTask';

/** The night sky with today's planets, and whatever lies over it. */
export function Numdojo({ session: given, studentId }: { session: PracticeSession; studentId: Id }) {
  // The star pictures lie in absolute layers without a size of their own, so they are given that
  // of the device.
  const { DEVICE_WIDTH: width, DEVICE_HEIGHT: height } = useTheme().LAYOUT;
  // The session passed in feeds the hook; from here on the one the hook returns is drawn, so
  // nothing below should read the given one.
  const controller = useNumdojoHook({ session: given });
  const { session, initialTaskIndex, currentTaskIndex, viewState, gesturesDisabled } = controller;
  const { translateYSharedValue: sharedValue, indexSharedValue } = controller;
  // The summary's taskIndex is a count of done tasks, not a position: with two of five tasks done
  // it is 2, whichever planet is current.
  const { tasks, max_coins_per_task: maxCoins } = session;
  // Undefined once the index is past the last task, as with an empty list, which is why both
  // sheets check it before they are drawn.
  const current = tasks[currentTaskIndex];
  // One bundle for the planets and NDSession alike. NDSession takes the index tasks.length, the
  // place right after the last planet: with four tasks they have 0 to 3 and it has 4.
  const path = { initialTaskIndex, currentTaskIndex, sharedValue, indexSharedValue };
  return (
    <View style={styles.sky}>
      <Seen value={controller.isSeen}>
        <Inert inert={viewState !== undefined}>
          <Animated.View style={[styles.layer, ownLayer, controller.starsOneStyle]}>
            <RemoteImage {...STARS_1_IMG} width={width} height={height} resizeMode="cover" alt="" />
          </Animated.View>
          <Animated.View style={[styles.layer, ownLayer, controller.starsTwoStyle]}>
            <RemoteImage {...STARS_2_IMG} width={width} height={height} resizeMode="cover" alt="" />
          </Animated.View>
          <PagingArea drag={controller.gestureHandler} enabled={!gesturesDisabled}>
            <View style={styles.sky}>
              {tasks.map((task, index) => (
                <NDTask
                  key={task.id}
                  {...path}
                  index={index}
                  viewState={viewState}
                  task={task}
                  maxCoins={maxCoins}
                  onOpen={controller.handleTaskOpen}
                />
              ))}
              <NDSession {...path} index={tasks.length} session={session} />
            </View>
          </PagingArea>
          <View style={styles.map}>
            <Animated.View style={controller.elementsStyle}>
              <NumdojoMinimap
                currentTaskIndex={currentTaskIndex}
                tasks={tasks}
                onPress={controller.changePlanet}
                sharedValue={sharedValue}
              />
            </Animated.View>
          </View>
          <Animated.View style={[styles.bar, controller.elementsStyle]}>
            <AppBar theme="dark" rightComponent={Info} />
          </Animated.View>
        </Inert>
      </Seen>
      {viewState === 'SUMMARY' && current && (
        <NDTaskSummary
          key={current.id}
          task={current}
          maxCoins={maxCoins}
          studentId={studentId}
          taskIndex={tasks.filter(isDone).length}
          totalTasks={tasks.length}
          onClose={controller.handleTaskClose}
          onSubmit={controller.handleTaskSubmit}
          mayBeDoneElsewhere={controller.mayBeDoneElsewhere}
          pauseBackgroundAudio={controller.pauseBackgroundAudio}
          resumeBackgroundAudio={controller.resumeBackgroundAudio}
        />
      )}
      {viewState === 'RESULTS' && current && (
        <NDTaskResults task={current} studentId={studentId} onContinue={controller.moveToNextTask} />
      )}
    </View>
  );
}

type AreaProps = {
  /**
   * Taken from the hook's return type, so a change to the handlers there shows up here at compile
   * time.
   */
  drag: ReturnType<typeof useNumdojoHook>['gestureHandler'];
  enabled: boolean;
  /**
   * A single element, because GestureDetector attaches the gesture to one child.
   */
  children: ReactElement;
};

/**
 * Makes the vertical drag out of the hook's three handlers. The minimap and the app bar lie
 * outside this area, so a drag that begins on them doesn't move the planets.
 */
function PagingArea({ drag, enabled, children }: AreaProps) {
  const { onActivate, onUpdate, onDeactivate } = drag;
  // The pan takes over after 10 points up or down. A finger that moves less is still a press,
  // which the planets inside need in order to open.
  const pan = usePanGesture({ onActivate, onUpdate, onDeactivate, enabled, activeOffsetY: [-10, 10] });
  return <GestureDetector gesture={pan}>{children}</GestureDetector>;
}

/**
 * Handed to AppBar as a component, not as an element, so it fetches the theme and the route opener
 * by itself.
 */
function Info() {
  const { LAYOUT, CLRS } = useTheme();
  // The icon is 1.5 GUTTER wide and the hitSlop adds half a GUTTER on each side, which makes a
  // target of 2.5.
  const { GUTTER } = LAYOUT;
  const open = useOpenRoute();
  return (
    <Pressable
      label="Numdojo info button"
      aria-label="About the practice"
      feedback
      hitSlop={GUTTER / 2}
      onPress={() => open(NUM_DOJO_INFO_MODAL)}
    >
      <RemoteImage {...SYSTEM_ICON_INFO_IMG} width={1.5 * GUTTER} height={1.5 * GUTTER} tintColor={CLRS.WHITE} alt="" />
    </Pressable>
  );
}

/**
 * The map's strip runs the full height of the screen; 'box-none' lets touches beside the minimap
 * through to the planets. The star layers take no touches at all. The clipping in sky cuts off
 * whatever moves beyond the edges.
 */
const styles = StyleSheet.create({
  sky: { flex: 1, overflow: 'hidden' },
  layer: { position: 'absolute', top: 0, left: 0, pointerEvents: 'none' },
  map: { position: 'absolute', left: 0, top: 0, bottom: 0, justifyContent: 'center', pointerEvents: 'box-none' },
  bar: { position: 'absolute', top: 0, left: 0, right: 0 },
});
