/*
 * Draws one row of stone categories, each as a pressable card with its name below. The row takes
 * its height from the list item and hands its data to TileRow, which calls back for the content of
 * each tile. Whether a category has a last achieved stone decides the look of its card: coloured,
 * with that stone's picture and pressable, or outlined, with the placeholder and disabled. A press
 * opens the stone detail modal with the whole category as its parameter.
 */
import { PixelRatio, StyleSheet, View } from 'react-native';
import { Pressable } from '../../../components/Pressable';
import { RemoteImage } from '../../../components/RemoteImage';
import { Text } from '../../../components/Text';
import { useOpenRoute } from '../../../hooks/openRoute';
import { useItemDimension } from '../../../hooks/useItemDimension';
import { STONE_DETAIL_MODAL } from '../../../routes';
import type { StoneCategory } from '../../../store/resources/records/rewards';
import { useTheme } from '../../../theme/useTheme';
import { TileRow } from './TileRow';

export function Stones({ data, heightX }: { data: StoneCategory[]; heightX: number }) {
  const { LAYOUT, CLRS } = useTheme();
  // heightX counts gutters, and the product is snapped to a whole device pixel: 8.3 gutters of 16
  // make 132.8, which becomes 132.67 on a 3x screen.
  const height = PixelRatio.roundToNearestPixel(heightX * LAYOUT.GUTTER);
  return (
    <View style={{ height, backgroundColor: CLRS.BLACK }}>
      <TileRow data={data} renderTile={(stone) => <StonesView stone={stone} />} />
    </View>
  );
}

/** A kind of stones, with the one won last. */
function StonesView({ stone }: { stone: StoneCategory }) {
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER } = LAYOUT;
  const { BTN_WIDTH } = useItemDimension();
  const open = useOpenRoute();
  const { last_achieved: last, meta } = stone;
  const height = 6 * GUTTER;
  const card = { width: BTN_WIDTH, height, borderRadius: GUTTER / 2 };
  // The hex value is stored without its leading #. A won stone that has none gets a grey card.
  const look = last
    ? { backgroundColor: last.hex ? `#${last.hex}` : CLRS.GREY_4 }
    : { backgroundColor: CLRS.BLACK, borderWidth: GUTTER / 16, borderColor: CLRS.GREY_4 };
  // The placeholder stands only for a category with nothing won; a won stone shows its own picture
  // or none.
  const picture = last ? last.reward_url : meta.place_holder_url;
  return (
    <View>
      <Pressable
        label="Stone Click"
        aria-label={meta.display_name}
        disabled={!last}
        onPress={() => open(STONE_DETAIL_MODAL, { stoneCategory: stone })}
      >
        <View style={[styles.card, card, look]}>
          {last && <View style={[styles.panel, { borderRadius: GUTTER / 2, backgroundColor: CLRS.BLACK_75 }]} />}
          {picture && (
            <RemoteImage
              url={picture}
              width={last ? 0.58 * BTN_WIDTH : BTN_WIDTH}
              height={height}
              resizeMode="contain"
              alt=""
            />
          )}
        </View>
      </Pressable>
      <View style={{ height: GUTTER / 2 }} />
      <View style={{ marginHorizontal: -GUTTER / 2 }}>
        <Text renderAs="cta2" align="center" color={last ? 'WHITE' : 'WHITE_70'} numberOfLines={1} aria-hidden>
          {meta.display_name}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  // A rim of the stone's colour stays round it.
  panel: { position: 'absolute', top: 1, right: 1, bottom: 1, left: 1 },
});
