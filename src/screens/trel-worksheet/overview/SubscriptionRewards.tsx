/*
 * Chooses between four outcomes: badges already won, nothing, a plain invitation to begin, or the
 * offers of the sheet. Offers become a fan of cards, placed by the helpers in fan, with one Pronto
 * row beneath for each punctuality entry. The cards and the helpers share WIDTH, so the shifts
 * stay in proportion to the card.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components/older/Text';
import { RemoteImage } from '../../../components/RemoteImage';
import { ELEMENT_TTRO_IMG, WORKSHEET_NO_REWARD_IMG } from '../../../img';
import type { BadgeReward, SheetSubscriptions } from '../../../store/resources/records/worksheet';
import { useTheme } from '../../../theme/useTheme';
import { getScaledImageByWidth } from '../../../utils/sizes';
import { BADGES } from '../../trel-block/sheet';
import { Coin } from '../result/Coin';
import { Rewards } from '../result/Rewards';
import { getCardPlace, getContainerOffset } from './fan';
import { Pronto } from './Pronto';

type Props = {
  canShow: boolean;
  subscriptions?: SheetSubscriptions;
  rewards?: readonly BadgeReward[];
  dueDate?: number;
  buttonLabel: string;
};

/** What can be won, or what has been won already. */
export function SubscriptionRewards({ canShow, subscriptions, rewards, dueDate, buttonLabel }: Props) {
  const { GAP } = useTheme().LAYOUT;
  // This comes before the check of canShow, so badges that were won are shown even while the sheet
  // may not be opened. An empty list falls through to the offers.
  if (rewards?.length) return <Rewards rewards={rewards} isRewardingAttempt={false} />;
  if (!canShow) return null;
  // Absent subscriptions bring the invitation. An object with neither list in it passes on and
  // leaves the view below empty.
  if (!subscriptions)
    return (
      <View style={[styles.centre, { gap: GAP / 2 }]}>
        <Text weight="bold">{`Please click ${buttonLabel} to begin the sheet.`}</Text>
        <RemoteImage {...WORKSHEET_NO_REWARD_IMG} alt="" />
      </View>
    );
  const { coins_badges: offers = [], punctuality = [] } = subscriptions;
  return (
    <View style={[styles.centre, { gap: GAP / 2 }]}>
      {offers.length > 0 && <Offers offers={offers} />}
      {punctuality.map(({ reward }, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a fixed list, where two may be alike
        <Pronto key={place} coins={reward.coins} dueDate={dueDate} />
      ))}
    </View>
  );
}

type Offer = NonNullable<SheetSubscriptions['coins_badges']>[number];

const WIDTH = 1.25 * ELEMENT_TTRO_IMG.width;

/** A fanned hand, the first card in front. */
function Offers({ offers }: { offers: readonly Offer[] }) {
  const { GUTTER } = useTheme().LAYOUT;
  // The margin makes room for the coin, which sticks out of the card by the same 0.9 GUTTER. The
  // offset evens out the fan: with two cards the second reaches from -1.25 to -0.37 widths and the
  // first from -0.5 to 0.5, so the middle lies near -0.375 and a shift of 0.38 widths brings it
  // back.
  return (
    <View style={{ marginTop: 0.9 * GUTTER, transform: [{ translateX: getContainerOffset(offers.length, WIDTH) }] }}>
      {offers.map((offer, place) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a fixed list, where two may be alike
          key={place}
          style={[place > 0 && styles.behind, { zIndex: -place, transform: getCardPlace(place, WIDTH) }]}
        >
          <Reward {...offer} />
        </View>
      ))}
    </View>
  );
}

function Reward({ reward, condition }: Offer) {
  const { LAYOUT, COLORS } = useTheme();
  const { GUTTER } = LAYOUT;
  // A badge without a picture in BADGES leaves its box empty, but the box keeps its height of 3
  // GUTTER, so the texts of all cards start at the same level.
  const picture = BADGES[reward.badge ?? ''];
  return (
    <View style={[styles.card, styles.centre, { width: WIDTH, paddingTop: GUTTER, paddingBottom: GUTTER / 2 }]}>
      <View style={[styles.coin, { top: -0.9 * GUTTER }]}>
        <Coin coins={reward.coins} renderAs="large" />
      </View>
      <View style={{ height: 3 * GUTTER }}>
        {picture && <RemoteImage {...picture} {...getScaledImageByWidth(picture, 3 * GUTTER)} alt={reward.badge} />}
      </View>
      <Text weight="bold" color={COLORS.BLACK}>
        {condition?.value}
      </Text>
      <Text size="small" align="center">
        {condition?.label}
      </Text>
    </View>
  );
}

/**
 * The first card stays in the flow and gives the hand its size; those with behind are taken out of
 * it and laid on the same corner before their transform moves them.
 */
const styles = StyleSheet.create({
  centre: { alignItems: 'center' },
  behind: { position: 'absolute', top: 0, left: 0 },
  card: { borderWidth: 1, borderColor: 'rgba(27, 61, 183, 0.2)', borderRadius: 8, backgroundColor: '#FFFFFF' },
  coin: { position: 'absolute', left: 0, right: 0, alignItems: 'center' },
});
