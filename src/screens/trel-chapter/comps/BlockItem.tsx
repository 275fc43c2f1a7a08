/*
 * Draws one block of a chapter as a pressable row with icon, name and arrow, and a second line for
 * the status once the block has one beyond ADDED. The statuses arrive already worked out, and a
 * press hands the whole block back through onPress. Paddings, icon and badge are all multiples of
 * the theme's GUTTER, so they scale together.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components/older/Text';
import { Touchable } from '../../../components/older/Touchable';
import { RemoteImage } from '../../../components/RemoteImage';
import { BLOCK_PREREQ_IMG, BLOCK_RECAP_IMG, BLUE_ARROW_IMG, GOAL_IMG, TEST_UNATTEMPTED_IMG } from '../../../img';
import type { PictureRecord } from '../../../img/picture';
import type { ChapterBlock } from '../../../store/resources/trelChapters';
import { useTheme } from '../../../theme/useTheme';
import { BLOCK_STATUS, type BlockStatusText, type OptionalStatus } from '../blockStatus';
import { BlockStatus, Trophy } from './BlockStatus';

/**
 * Goals have no entry here, as they carry a numbered badge instead. Partial makes a lookup
 * possibly undefined, so its result has to be checked.
 */
const ICONS: Partial<Record<string, PictureRecord>> = {
  TESTS: TEST_UNATTEMPTED_IMG,
  PREREQ: BLOCK_PREREQ_IMG,
  DEFAULT: BLOCK_PREREQ_IMG,
  RECAP: BLOCK_RECAP_IMG,
};

type Props = {
  block: ChapterBlock;
  /**
   * Counted from 0, and undefined for a block that is not a goal.
   */
  goalIndex?: number;
  blockStatus: BlockStatusText;
  optionalStatus: OptionalStatus;
  /**
   * Compared by identity in memo: a new function counts as a change and draws the row again.
   */
  onPress: (block: ChapterBlock) => void;
};

/** Drawn again only when its own block or status changes. */
export const BlockItem = memo(function BlockItem(props: Props) {
  const { block, goalIndex, blockStatus, optionalStatus, onPress } = props;
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER } = LAYOUT;
  const icon = ICONS[block.block_type ?? ''];
  // The index is compared with undefined because the first goal has 0, which is falsy; it shows as
  // G1. The trophy sits inside the status line, so it too waits until the block is past ADDED.
  return (
    <Touchable onPress={() => onPress(block)}>
      {goalIndex !== undefined && <GoalBadge index={goalIndex + 1} />}
      <View style={{ paddingVertical: GUTTER, paddingLeft: 2 * GUTTER, paddingRight: GUTTER, gap: GUTTER / 2 }}>
        <View style={[styles.row, { gap: GUTTER / 2 }]}>
          {icon && <RemoteImage {...icon} width={1.5 * GUTTER} height={1.5 * GUTTER} resizeMode="contain" alt="" />}
          <Text size="medium" weight="medium" color={COLORS.SHARK} style={styles.name}>
            {block.name}
          </Text>
          <RemoteImage {...BLUE_ARROW_IMG} alt="" />
        </View>
        {blockStatus !== BLOCK_STATUS.ADDED && (
          <View style={[styles.row, { gap: GUTTER / 2 }]}>
            <BlockStatus blockStatus={blockStatus} />
            <Trophy status={optionalStatus} />
            {blockStatus === BLOCK_STATUS.MASTERED && <RemoteImage {...GOAL_IMG} alt="" />}
          </View>
        )}
      </View>
    </Touchable>
  );
});

/**
 * A quarter disc in the top left corner, as its bottom right radius equals its side. The colour
 * has a layer of its own, so that the opacity does not fade the number. The badge is out of the
 * flow; the row's left padding is as wide as the badge and keeps the name clear of it: with a
 * GUTTER of 16 both are 32.
 */
function GoalBadge({ index }: { index: number }) {
  const { LAYOUT, COLORS } = useTheme();
  const size = 2 * LAYOUT.GUTTER;
  return (
    <View style={[styles.badge, { width: size, height: size, borderBottomRightRadius: size }]}>
      <View
        style={[StyleSheet.absoluteFill, styles.disc, { backgroundColor: COLORS.SKY, borderBottomRightRadius: size }]}
      />
      <Text size="small" weight="bold" color={COLORS.WHITE} style={styles.goal}>{`G${index}`}</Text>
    </View>
  );
}

/**
 * The name takes the room between icon and arrow, and minWidth 0 lets a long one shrink instead of
 * pushing the arrow out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1, minWidth: 0 },
  badge: { position: 'absolute', left: 0, top: 0 },
  disc: { opacity: 0.8 },
  goal: { marginLeft: 6, marginTop: 4 },
});
