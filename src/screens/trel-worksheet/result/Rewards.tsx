/*
 * Shows what a sheet has earned: a row of badges, each with its coins. On the attempt that brings
 * the rewards, a scratch card hides the row until it is tapped. On other attempts the row appears
 * at once, in a box that says the rewards were earned already. Without rewards nothing is drawn.
 */
import { Fragment, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components/older/Text';
import { Touchable } from '../../../components/older/Touchable';
import { RemoteImage } from '../../../components/RemoteImage';
import { ELEMENT_TTRO_IMG, PRONTO_IMG, REWARD_SCRATCH_CARD_IMG } from '../../../img';
import type { BadgeReward } from '../../../store/resources/records/worksheet';
import { useTheme } from '../../../theme/useTheme';
import { BADGES } from '../../trel-block/sheet';
import { Coin } from './Coin';

type Props = {
  rewards?: readonly BadgeReward[];
  /** The sheet's first success: the child finds out what it brought. */
  isRewardingAttempt: boolean;
};

export function Rewards({ rewards = [], isRewardingAttempt }: Props) {
  const { COLORS, LAYOUT } = useTheme();
  const { GUTTER } = LAYOUT;
  // Kept only while the component is mounted: when it is mounted anew, the card is covered again.
  const [tapped, setTapped] = useState(false);
  // Stands below the hooks, which have to run in the same order at each render, even when there is
  // nothing to show.
  if (!rewards.length) return null;
  if (isRewardingAttempt && !tapped)
    return (
      <Touchable aria-label="Scratch card" style={styles.card} onPress={() => setTapped(true)}>
        <RemoteImage {...REWARD_SCRATCH_CARD_IMG} alt="" />
      </Touchable>
    );
  // Both outcomes below share this row. The first reward stands plain, the second has the upright
  // rule before it, and from the third on a left margin does the spacing.
  const row = (
    <View style={styles.row}>
      {rewards.map(({ badge, coins }, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a fixed list, where two may be alike
        <Fragment key={place}>
          {place === 1 && (
            <View
              style={[styles.rule, { height: 2 * GUTTER, marginHorizontal: GUTTER, backgroundColor: COLORS.SILVER }]}
            />
          )}
          <View style={place > 1 && { marginLeft: GUTTER }}>
            <Reward rewardType={badge} coins={coins} />
          </View>
        </Fragment>
      ))}
    </View>
  );
  // Just uncovered, the rewards are new, so they go without the heading that calls them already
  // earned.
  if (isRewardingAttempt) return row;
  return (
    <View style={[styles.earned, { backgroundColor: COLORS.SKY_XXLIGHT, borderRadius: GUTTER }]}>
      <Text weight="bold" align="center" style={{ marginTop: GUTTER / 2 }}>
        Rewards already Earned
      </Text>
      {row}
    </View>
  );
}

function Reward({ rewardType = '', coins }: { rewardType?: string; coins?: number }) {
  const { GAP, GUTTER, DEVICE_WIDTH } = useTheme().LAYOUT;
  // Lying on its side, a small phone has little height.
  const side = Math.min(ELEMENT_TTRO_IMG.width, 0.2 * DEVICE_WIDTH);
  const isPin = rewardType === 'PUNCTUALITY_PIN';
  // A type without a picture gives undefined. Its square then stays empty, but the plus and the
  // coins are still shown.
  const picture = isPin ? PRONTO_IMG : BADGES[rewardType];
  // A pin is drawn smaller, but its square stays as large as the others: with a gap of 16 and a
  // side of 64, a picture of 48 is centred in 64. On a very small screen the side is the limit for
  // both.
  const size = isPin ? Math.min(3 * GAP, side) : side;
  return (
    <View style={[styles.row, { gap: GUTTER / 2 }]}>
      <View style={[styles.badge, { width: side, height: side }]}>
        {picture && <RemoteImage {...picture} width={size} height={size} resizeMode="contain" alt={rewardType} />}
      </View>
      <Text weight="bold" aria-hidden>
        +
      </Text>
      <Coin coins={coins} renderAs="large" />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignSelf: 'center' },
  earned: { alignSelf: 'center', paddingHorizontal: 24 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  rule: { width: 1 },
  badge: { alignItems: 'center', justifyContent: 'center' },
});
