/*
 * Draws a column of thumbnails joined by a dashed line, with the flag on top and the first task at
 * the bottom. Taps report an index to the owner, which also supplies the path's position; an
 * animated style turns that position into the ripple's place, so scrolling needs no render here.
 * The ripple's own pulse runs on a separate progress value shared by its two discs.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { DashedLine } from '../../../../components/lists/DashedLine';
import { Pressable } from '../../../../components/Pressable';
import { RemoteImage } from '../../../../components/RemoteImage';
import { useIsSeen } from '../../../../hooks/useIsSeen';
import { useRounds } from '../../../../hooks/useRounds';
import { NUMDOJO_FLAG_IMG, SYSTEM_ICON_CHECK_IMG } from '../../../../img';
import type { PracticeTask } from '../../../../store/resources/records/practice';
import { useTheme } from '../../../../theme/useTheme';
import { isDone } from '../tasks';

type Props = {
  /**
   * Thumbnails after this index are drawn grey; those up to and including it keep their colour.
   */
  currentTaskIndex: number;
  tasks: readonly PracticeTask[];
  /**
   * Gets the task's index, or tasks.length for the flag, which counts as one more stop behind the
   * last task. With five tasks the flag reports 5.
   */
  onPress: (index: number) => void;
  /** Where the path is. */
  sharedValue: SharedValue<number>;
};

/** All planets at a glance, the last one on top below the flag. A ripple follows the path. */
export function NumdojoMinimap({ currentTaskIndex, tasks, onPress, sharedValue }: Props) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER, DEVICE_HEIGHT } = LAYOUT;
  // With a GUTTER of 16 these are 56, 24 and 12, so that neighbouring cells lie 68 apart.
  const [square, size, gap] = [3.5 * GUTTER, 1.5 * GUTTER, 0.75 * GUTTER];
  const pitch = square + gap;
  // One page of the path, half a screen height, equals one pitch here. At a height of 800 and a
  // sharedValue of 800, the ripple stands 2 × 68 = 136 above the bottom cell, on the third task.
  // The minus is needed because the column counts upwards.
  const following = useAnimatedStyle(() => ({
    transform: [{ translateY: (-pitch * sharedValue.get()) / (DEVICE_HEIGHT / 2) }],
  }));
  const cell = [styles.cell, { width: square, height: square }];
  const check = { width: gap, height: gap, borderRadius: gap / 2, top: GUTTER / 4, backgroundColor: CLRS.GREEN_4 };
  // The line and the ripple come first so that the cells are drawn over them. Both are absolute
  // and so take no part in the gaps. The line runs from the flag's centre to the first task's,
  // which is one pitch per task. The tasks are mapped before they are reversed, so each keeps its
  // own index, and only the new array is turned round.
  return (
    <View style={{ gap }}>
      <View style={[styles.line, { top: square / 2, left: square / 2 }]}>
        <DashedLine length={pitch * tasks.length} color="GREY_4" dashLength={0.3125 * GUTTER} />
      </View>
      <Animated.View style={[styles.ripple, following]}>
        <Rippple height={square} background="REAL_BLACK_30" />
      </Animated.View>
      <Pressable label="Planet Flag" aria-label="Fuel station" onPress={() => onPress(tasks.length)}>
        <View style={cell}>
          <RemoteImage
            {...NUMDOJO_FLAG_IMG}
            width={size}
            height={size}
            greyscale={!tasks.every(isDone)}
            resizeMode="contain"
            alt=""
          />
        </View>
      </Pressable>
      {tasks
        .map((task, index) => (
          <Pressable
            key={task.id}
            label="Planet thumbnail"
            aria-label={`Planet ${index + 1}${isDone(task) ? ', done' : ''}`}
            onPress={() => onPress(index)}
          >
            <View style={cell}>
              <View style={{ width: size, height: size }}>
                {task.planet_urls?.thumbnail && (
                  <RemoteImage
                    url={task.planet_urls.thumbnail}
                    width={size}
                    height={size}
                    opacity={isDone(task) ? 0.5 : 1}
                    greyscale={index > currentTaskIndex}
                    alt=""
                  />
                )}
                {isDone(task) && (
                  <View style={[styles.check, check]}>
                    <RemoteImage {...SYSTEM_ICON_CHECK_IMG} width={gap} height={gap} alt="" />
                  </View>
                )}
              </View>
            </View>
          </Pressable>
        ))
        .reverse()}
    </View>
  );
}

type RipppleProps = { height: number; background: 'REAL_BLACK_30' };

/** Two discs that grow and fade, half a round apart. */
function Rippple({ height, background }: RipppleProps) {
  // Both discs read this one value, so their distance of half a round can't drift.
  const progress = useRounds(3000, useIsSeen());
  return (
    <>
      <Disc progress={progress} ahead={0} size={height} background={background} />
      <Disc progress={progress} ahead={0.5} size={height} background={background} />
    </>
  );
}

type DiscProps = { progress: SharedValue<number>; ahead: number; size: number; background: 'REAL_BLACK_30' };

function Disc({ progress, ahead, size, background }: DiscProps) {
  const { CLRS } = useTheme();
  const style = useAnimatedStyle(() => {
    // Wraps round at 1: with progress at 0.7, the disc that is 0.5 ahead stands at 0.2.
    const at = (progress.get() + ahead) % 1;
    // Full until halfway, then fading to 0 at the end, so the jump back to the small size isn't
    // seen. At 0.75 the disc has an opacity of 0.5 and a scale of 0.85.
    return { opacity: interpolate(at, [0, 0.5, 1], [1, 1, 0]), transform: [{ scale: 0.4 + 0.6 * at }] };
  });
  const disc = { width: size, height: size, borderRadius: size / 2, backgroundColor: CLRS[background] };
  return <Animated.View style={[styles.disc, disc, style]} />;
}

const styles = StyleSheet.create({
  cell: { alignItems: 'center', justifyContent: 'center' },
  line: { position: 'absolute' },
  ripple: { position: 'absolute', left: 0, bottom: 0 },
  disc: { position: 'absolute', left: 0, bottom: 0 },
  check: { position: 'absolute', right: 0 },
});
