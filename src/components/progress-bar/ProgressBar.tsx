/*
 * Draws a bar whose fill follows a percentage, with an animated gain when there is one.
 * Percentages become points here, so the gain's component works with lengths alone. The fill is
 * drawn after the gain and covers its beginning, which leaves only the added part in sight. From
 * 100 on both are left out, and the track itself takes the completed colour.
 */
import { View } from 'react-native';
import { useOwnStop } from '../../device/PlatformPressable';
import type { ColorName } from '../../theme/clrs';
import { useTheme } from '../../theme/useTheme';
import { AnimateProgressBar } from './delta-bar';

type Props = {
  width: number;
  height: number;
  /** In per cent, like the gain on top of it. */
  progress: number;
  /**
   * Counted on top of `progress`; at 0 or less no gain is drawn.
   */
  deltaProgress?: number;
  backgroundColor?: ColorName;
  progressColor?: ColorName;
  deltaProgressColor?: ColorName;
  completedProgressColor?: ColorName;
  borderRadius?: number;
  /** The fill's width at 0 %. */
  minProgressWidth?: number;
  progressBlastSize?: number;
  deltaAnimationDuration?: number;
};

export function ProgressBar(props: Props) {
  const { CLRS, LAYOUT } = useTheme();
  const isStop = useOwnStop();
  const { GUTTER } = LAYOUT;
  const blast = 4 * GUTTER;
  const { width, height, progress, deltaProgress = 0, minProgressWidth = 0, borderRadius = GUTTER } = props;
  const { backgroundColor = 'REAL_BLACK', progressColor = 'WHITE', deltaProgressColor = 'GREY_3' } = props;
  const { completedProgressColor = 'GREEN_4', progressBlastSize = blast } = props;
  const { deltaAnimationDuration = 1000 } = props;
  // The least width is set aside first and the percentages share the rest: with 200 wide and a
  // least width of 20, one per cent is 1.8 points and 50 % fills 20 + 90 = 110.
  const perCent = (width - minProgressWidth) / 100;
  // Progress below 0 counts as 0. There is no upper limit, because the fill is not drawn from 100
  // on.
  const filled = minProgressWidth + Math.max(progress, 0) * perCent;
  const complete = progress >= 100;
  const track = CLRS[complete ? completedProgressColor : backgroundColor];
  return (
    <View
      accessible={isStop}
      role="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.min(Math.max(progress, 0), 100)}
      style={{ width, height, borderRadius, backgroundColor: track, overflow: 'hidden' }}
    >
      {deltaProgress > 0 && !complete && (
        <AnimateProgressBar
          width={width}
          height={height}
          filled={filled}
          gain={deltaProgress * perCent}
          color={CLRS[deltaProgressColor]}
          completedColor={CLRS[completedProgressColor]}
          borderRadius={borderRadius}
          blastSize={progressBlastSize}
          duration={deltaAnimationDuration}
        />
      )}
      {!complete && <View style={{ width: filled, height, borderRadius, backgroundColor: CLRS[progressColor] }} />}
    </View>
  );
}
