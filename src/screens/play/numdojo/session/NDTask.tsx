/*
 * Draws one planet of a session with its title, and below the title either the rewards of a done
 * task or the coins it can earn. The task's index, compared with currentTaskIndex, decides whether
 * the planet is locked, grey or open to a press. The viewState shared by the whole screen drives a
 * value of the planet's own between 0 and 1, which goes to NDPlanet together with the path values.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Easing, type SharedValue, useSharedValue, withTiming } from 'react-native-reanimated';
import { RemoteImage } from '../../../../components/RemoteImage';
import { Separator } from '../../../../components/Separator';
import { Stars } from '../../../../components/stars/Stars';
import { Text } from '../../../../components/Text';
import { SILVER_COIN_IMG } from '../../../../img';
import type { PracticeTask, TaskRewards } from '../../../../store/resources/records/practice';
import { useTheme } from '../../../../theme/useTheme';
import { NDPlanet } from '../planets/NDPlanet';
import { isDone } from '../tasks';

export type PathProps = {
  index: number;
  initialTaskIndex: number;
  currentTaskIndex: number;
  sharedValue: SharedValue<number>;
  indexSharedValue: SharedValue<number>;
};

type Props = PathProps & {
  /**
   * Undefined while neither sheet is shown.
   */
  viewState?: 'SUMMARY' | 'RESULTS';
  task: PracticeTask;
  /**
   * When undefined, the line with the coins is left out; 0 would still be shown.
   */
  maxCoins?: number;
  onOpen: () => void;
};

/**
 * Coming closer starts fast and settles slowly; going back takes half the time and gathers speed.
 */
const CLOSER = { duration: 1200, easing: Easing.bezier(0.35, 0.9, 0.3, 1) };
const BACK = { duration: 600, easing: Easing.in(Easing.sin) };

/**
 * Missing or empty parts are dropped before joining, so no stray colon is left: a pack "Algebra"
 * and a topic "Lines" give "Algebra: Lines", a topic alone gives "Lines".
 */
export const titleOf = ({ pack_name, topic_name }: Pick<PracticeTask, 'pack_name' | 'topic_name'>) =>
  [pack_name, topic_name].filter(Boolean).join(': ') || 'Workout';

/** A task's planet. Only that of the current one opens; it comes closer while its sheet is shown. */
export function NDTask({ viewState, task, maxCoins, onOpen, ...path }: Props) {
  const { index, currentTaskIndex } = path;
  const taskSharedValue = useSharedValue(0);
  const isCurrent = index === currentTaskIndex;
  // The screen gives the same viewState to each planet, so without the check of the index they
  // would all come closer at once.
  const isOpen = isCurrent && viewState === 'SUMMARY';
  // Not the opposite of isOpen: during 'RESULTS' both are false, the effect starts nothing, and
  // the planet stays as close as the summary left it.
  const isAway = viewState === undefined;
  useEffect(() => {
    if (isOpen) taskSharedValue.set(withTiming(1, CLOSER));
    else if (isAway) taskSharedValue.set(withTiming(0, BACK));
  }, [isOpen, isAway, taskSharedValue]);

  // With currentTaskIndex 2, planets 0 and 1 are in colour but can't be pressed, 2 can be opened,
  // and those from 3 on are locked and grey.
  const isLocked = index > currentTaskIndex;
  return (
    <NDPlanet
      {...path}
      haloUrl={task.planet_urls?.halo}
      lottieUrl={task.planet_urls?.animation}
      locked={isLocked}
      greyscale={isLocked}
      disabled={!isCurrent}
      taskSharedValue={taskSharedValue}
      name={titleOf(task)}
      onPress={onOpen}
    >
      <View style={styles.untouched}>
        <Text renderAs="body2" color="WHITE" aria-hidden>
          {titleOf(task)}
        </Text>
        {isDone(task) && task.rewards ? (
          <>
            <Separator heightX={0.875} />
            <NDTaskRewards starRating={task.star_rating ?? 0} rewards={task.rewards} />
          </>
        ) : (
          maxCoins !== undefined && <Earn coins={maxCoins} />
        )}
      </View>
    </NDPlanet>
  );
}

function Earn({ coins }: { coins: number }) {
  const { GUTTER } = useTheme().LAYOUT;
  return (
    <View style={[styles.row, { gap: GUTTER / 4, marginTop: GUTTER / 4 }]}>
      <Text renderAs="body3" color="WHITE">{`Earn ${coins}`}</Text>
      <RemoteImage {...SILVER_COIN_IMG} width={GUTTER} height={GUTTER} alt="coins" />
    </View>
  );
}

function NDTaskRewards({ starRating, rewards }: { starRating: number; rewards: TaskRewards }) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  // Without a stone the divider and the picture are left out and the coins move to the middle.
  const stone = rewards.badge_meta?.badge_image_url;
  // The stars are up to 1.125 GUTTER high and start 0.5625 above the box, so they straddle its
  // upper edge; the larger top padding keeps the coins clear of their lower half.
  const box = {
    width: 5 * GUTTER,
    borderRadius: GUTTER / 2,
    borderWidth: GUTTER / 16,
    borderColor: CLRS.GREY_4,
    backgroundColor: CLRS.REAL_BLACK_50,
    padding: GUTTER / 4,
    paddingTop: 0.75 * GUTTER,
  };
  return (
    <View style={box}>
      <View style={[styles.stars, { top: -0.5625 * GUTTER }]}>
        <Stars completed={starRating} maxHeight={1.125 * GUTTER} separatorX={0.0625} />
      </View>
      <View style={[styles.row, !stone && styles.centred, { gap: GUTTER / 4 }]}>
        <RemoteImage {...SILVER_COIN_IMG} width={GUTTER} height={GUTTER} alt="coins" />
        <Text renderAs="eyebrow2" color="WHITE">
          {rewards.coins ?? 0}
        </Text>
        {stone && (
          <>
            <View style={{ width: GUTTER / 16, height: GUTTER / 2, backgroundColor: CLRS.GREY_4 }} />
            <RemoteImage url={stone} width={GUTTER} height={GUTTER} alt="a stone" />
          </>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  /** It reaches over the planet, which the touch is for. */
  untouched: { pointerEvents: 'none' },
  row: { flexDirection: 'row', alignItems: 'center' },
  centred: { justifyContent: 'center' },
  stars: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
});
