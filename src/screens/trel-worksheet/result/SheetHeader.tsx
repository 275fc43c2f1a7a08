/*
 * Draws the band at the top of a worksheet: a gradient with a label, the title and a row of stats,
 * and over it a picture at the left and, on request, a close button. SheetHeader takes the texts
 * and flags from its caller and hands the props it doesn't name on to HeaderStats, which turns
 * them into a question count and a note on timing. Neither part holds state: sizes and colours
 * come from the theme, and closing the route is the one action.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components/older/Text';
import { IconButton } from '../../../components/older/widgets/IconButton';
import { RemoteImage } from '../../../components/RemoteImage';
import { NODE_LABELS } from '../../../constants/curriculum';
import { useCloseRoute } from '../../../hooks/openRoute';
import { WORKSEET_CROSS_IMG, WORKSHEET_END_IMG, WORKSHEET_START_IMG, WORKSHEET_UNTIMED_IMG } from '../../../img';
import { useTheme } from '../../../theme/useTheme';
import { getTimerFromSeconds } from '../../../utils/dates';
import { useSheetInsets } from '../useSheetInsets';

/**
 * Both numbers may be missing, and a dash then stands in their place. sheetTime counts only while
 * isTimed is true.
 */
type Stats = { totalQuestions?: number; isTimed: boolean; sheetTime?: number };
type Props = Stats & { nodeType?: string; title: string; canClose?: boolean; isCompleted?: boolean };

/** Above a sheet's overview and its result. */
export function SheetHeader({ nodeType = '', title, canClose, isCompleted, ...stats }: Props) {
  const { LAYOUT, COLORS } = useTheme();
  const { GAP, GUTTER } = LAYOUT;
  // Only the right inset is needed, since the close button is the one part placed against that
  // edge.
  const { right } = useSheetInsets();
  const close = useCloseRoute();
  // The picture's own width and height also set the title's margins and the picture's offset
  // below, so the layout follows whichever image is chosen.
  const picture = isCompleted ? WORKSHEET_END_IMG : WORKSHEET_START_IMG;
  // A type without an entry in NODE_LABELS gives no label; a spacer one GAP high then takes the
  // tab's place above the title.
  const label = NODE_LABELS[nodeType];
  // The picture comes after the gradient so that it lies on top, and the centred column keeps one
  // picture width free on both sides, so the title stays centred and clear of it. Of a picture 100
  // high and wide, 20 are pushed off the top and 15 off the left. The close button takes the
  // larger of inset and GUTTER: with a GUTTER of 16, an inset of 0 gives 16 and one of 44 gives
  // 44.
  return (
    <View style={styles.header}>
      <LinearGradient colors={[COLORS.BLACK, COLORS.CATALINA_BLUE]} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }}>
        <View style={[styles.centre, { marginHorizontal: picture.width }]}>
          {label ? (
            <View style={[styles.tab, { backgroundColor: COLORS.WHITE, paddingHorizontal: GUTTER }]}>
              <Text size="small" weight="bold">
                {label.toUpperCase()}
              </Text>
            </View>
          ) : (
            <View style={{ height: GAP }} />
          )}
          <Text
            role="heading"
            size="medium"
            weight="bold"
            align="center"
            color={COLORS.WHITE}
            numberOfLines={2}
            style={{ marginVertical: GAP / 4 }}
          >
            {title}
          </Text>
        </View>
        <HeaderStats {...stats} />
      </LinearGradient>
      <View style={[styles.picture, { top: -0.2 * picture.height, left: -0.15 * picture.width }]}>
        <RemoteImage {...picture} alt="" />
      </View>
      {canClose && (
        <View style={[styles.close, { top: GUTTER, right: Math.max(right, GUTTER) }]}>
          <IconButton
            aria-label="Close"
            icon={WORKSEET_CROSS_IMG}
            iconSize={GUTTER}
            tintColor={COLORS.WHITE}
            onPress={close}
          />
        </View>
      )}
    </View>
  );
}

/**
 * A missing count becomes 0, and 0 is shown as a dash. A timed sheet with no time, or a time of 0,
 * gets a dash as well; an untimed one gets a picture instead and its sheetTime is ignored.
 */
function HeaderStats({ totalQuestions = 0, isTimed, sheetTime }: Stats) {
  const { LAYOUT, COLORS } = useTheme();
  const { GAP, GUTTER } = LAYOUT;
  const text = { size: 'small', color: COLORS.NEON_CARROT } as const;
  return (
    <View style={[styles.row, styles.stats, { paddingVertical: GAP / 4 }]}>
      <View style={[styles.row, styles.half, { gap: GUTTER / 2 }]}>
        <Text {...text} weight="bold">
          {totalQuestions > 0 ? totalQuestions : '-'}
        </Text>
        <Text {...text}>total problems</Text>
      </View>
      <View style={{ width: 1, height: 0.7 * GAP, backgroundColor: COLORS.NEON_CARROT }} />
      <View style={[styles.row, styles.half, { gap: GUTTER / 2 }]}>
        {isTimed ? (
          <Text {...text} weight="bold">
            {sheetTime ? getTimerFromSeconds(sheetTime) : '-'}
          </Text>
        ) : (
          <RemoteImage {...WORKSHEET_UNTIMED_IMG} tintColor={COLORS.NEON_CARROT} alt="" />
        )}
        <Text {...text}>{isTimed ? 'this sheet is timed' : 'this sheet is not timed'}</Text>
      </View>
    </View>
  );
}

/**
 * The two halves grow alike, so the thin line between them stays in the middle whatever the length
 * of the texts. The picture takes no touches and lets them through to what lies under it.
 */
const styles = StyleSheet.create({
  // Beside Android's camera its edge isn't the screen's.
  header: { overflow: 'hidden' },
  centre: { alignItems: 'center' },
  tab: { borderBottomLeftRadius: 8, borderBottomRightRadius: 8 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  stats: { backgroundColor: 'rgba(0, 0, 0, 0.35)' },
  half: { flex: 1 },
  picture: { position: 'absolute', pointerEvents: 'none' },
  close: { position: 'absolute' },
});
