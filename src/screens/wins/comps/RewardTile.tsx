/*
 * Shows rows of rewards, elements or chips, as round tiles with a name and a count. Elements and
 * Chips each give a TileRow their own kind of tile; ElementView and ChipView differ in their label
 * and in the modal they open. Both end in RewardTile, which draws the picture and decides from the
 * count alone whether it can be pressed.
 */
import { StyleSheet, View } from 'react-native';
import { Pressable } from '../../../components/Pressable';
import { RemoteImage } from '../../../components/RemoteImage';
import { Text } from '../../../components/Text';
import { useOpenRoute } from '../../../hooks/openRoute';
import { CHIP_DETAIL_MODAL, ELEMENT_DETAIL_MODAL } from '../../../routes';
import type { ElementReward } from '../../../store/resources/records/rewards';
import { useTheme } from '../../../theme/useTheme';
import { TileRow } from './TileRow';

type Row = { data: ElementReward[] };

/**
 * Each tile is rendered as a component and not called as a function, because ElementView uses a
 * hook and needs a place of its own for it.
 */
export function Elements({ data }: Row) {
  const { WHITE } = useTheme().CLRS;
  return (
    <View style={{ backgroundColor: WHITE }}>
      <TileRow data={data} renderTile={(element) => <ElementView {...element} />} />
    </View>
  );
}

export function Chips({ data }: Row) {
  const { WHITE } = useTheme().CLRS;
  return (
    <View style={{ backgroundColor: WHITE }}>
      <TileRow data={data} renderTile={(chip) => <ChipView {...chip} />} />
    </View>
  );
}

/**
 * A missing count becomes 0 here, so the tile and the modal work with the same number.
 */
function ElementView({ meta, count = 0 }: ElementReward) {
  const open = useOpenRoute();
  const press = () => open(ELEMENT_DETAIL_MODAL, { metaInfo: meta, count });
  return <RewardTile label="Element Click" meta={meta} count={count} onPress={press} />;
}

function ChipView({ meta, count = 0 }: ElementReward) {
  const open = useOpenRoute();
  const press = () => open(CHIP_DETAIL_MODAL, { metaInfo: meta, count });
  return <RewardTile label="Chip" meta={meta} count={count} onPress={press} />;
}

type Props = { label: string; meta: ElementReward['meta']; count: number; onPress: () => void };

/** Grey and dead until it is earned. */
function RewardTile({ label, meta, count, onPress }: Props) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  // One flag drives the press, the picture's opacity and greyscale and the name's opacity, so they
  // can't disagree.
  const isEarned = count > 0;
  const [size, badge] = [5 * GUTTER, 1.5 * GUTTER];
  // The spoken label joins name and count, as in "Name, 3", and leaves out a missing name; the
  // visible name is hidden from screen readers so that it isn't read twice. Without a picture
  // address a plain disc of the same size keeps the row even. The badge appears from 2 upwards, as
  // a single reward needs no number.
  return (
    <View style={styles.column}>
      <Pressable
        label={label}
        aria-label={[meta.display_name, count].filter((word) => word !== undefined).join(', ')}
        disabled={!isEarned}
        onPress={onPress}
      >
        {meta.reward_url ? (
          <RemoteImage
            url={meta.reward_url}
            width={size}
            height={size}
            opacity={isEarned ? 1 : 0.2}
            greyscale={!isEarned}
            alt=""
          />
        ) : (
          <View style={{ width: size, height: size, borderRadius: size / 2, backgroundColor: CLRS.GREY_1 }} />
        )}
        {count > 1 && (
          <View
            style={[
              styles.badge,
              { minWidth: badge, height: badge, borderRadius: badge / 2, paddingHorizontal: GUTTER / 4 },
              { borderColor: meta.theme.hex ?? CLRS.GREY_2, backgroundColor: CLRS.WHITE },
            ]}
          >
            <Text renderAs="cta3">{count}</Text>
          </View>
        )}
      </Pressable>
      <Text renderAs="body3" align="center" opacity={isEarned ? 1 : 0.5} aria-hidden>
        {meta.display_name}
      </Text>
    </View>
  );
}

/**
 * The badge hangs on the lower right corner of the Pressable. Its width is only a minimum, so one
 * digit sits in a circle and a longer number stretches it.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  badge: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
