/*
 * Shows the green card for practising tables, which opens the practice or, if wanted, the phone
 * verification first. The star and the texts lie inside the button, while the plus is its sibling,
 * placed over it so that it can rise above the button's edge.
 */
import { StyleSheet, View } from 'react-native';
import { RectangleButton } from '../../../../components/press-depth/RectangleButton';
import { RemoteImage } from '../../../../components/RemoteImage';
import { Separator } from '../../../../components/Separator';
import { Text } from '../../../../components/Text';
import { useOpenRoute } from '../../../../hooks/openRoute';
import { OBJECT_ILLUSTRATION_PLUS_GREEN_IMG, STAR_BURST_2_IMG, SYSTEM_ICON_RIGHT_IMG } from '../../../../img';
import { PHONE_VERIFICATION_SCREEN, PRACTICE_TABLES_MODAL } from '../../../../routes';
import type { TableStats } from '../../../../store/resources/records/practice';
import { useTheme } from '../../../../theme/useTheme';
import { getScaledImageByWidth } from '../../../../utils/sizes';

/**
 * `PlayView` asks for the phone only after tables have been played without a verified one, so the
 * first practice is open to everyone.
 */
type Props = { tableStats: TableStats; wantsPhone: boolean };

/** All of it is the button. */
export function TablesCard({ tableStats, wantsPhone }: Props) {
  const { LAYOUT, CLRS } = useTheme();
  // The width is measured in gutters below. With a gutter of 16 the limit is 372: a phone 375 wide
  // gets a plus of 150, one 360 wide gets 112.
  const { GUTTER, DEVICE_WIDTH } = LAYOUT;
  const open = useOpenRoute();
  // `source` tells the verification screen which card it was opened from; the session card sends
  // another value.
  const play = () => {
    if (wantsPhone) open(PHONE_VERIFICATION_SCREEN, { source: 'Tables' });
    else open(PRACTICE_TABLES_MODAL, { tableStats });
  };
  // On narrow phones the plus ends above the longer line.
  const size = (DEVICE_WIDTH < 23.25 * GUTTER ? 7 : 9.375) * GUTTER;
  // The padding at the top is the room for the plus to stick out: with a gutter of 16, its upper
  // 54 stand above the button.
  return (
    <View style={{ paddingTop: 3.375 * GUTTER }}>
      <RectangleButton
        label="PT"
        aria-label="Practice your tables"
        bgColors={[CLRS.GREEN_5, CLRS.GREEN_4]}
        borderRadius={0.875 * GUTTER}
        borderWidth={0}
        depth={GUTTER / 2}
        onPress={play}
      >
        <View style={[styles.over, { top: -7.5 * GUTTER, left: -6.625 * GUTTER }]}>
          <RemoteImage
            {...STAR_BURST_2_IMG}
            {...getScaledImageByWidth(STAR_BURST_2_IMG, 18.75 * GUTTER)}
            tintColor={CLRS.GREEN_3}
            alt=""
          />
        </View>
        <View style={{ padding: 1.5 * GUTTER }}>
          <Text renderAs="h3" color="WHITE">
            {'Practice\nYour Tables'}
          </Text>
          <Separator heightX={1} />
          <View style={[styles.row, { gap: GUTTER / 2 }]}>
            <Text renderAs="body2" color="WHITE">
              {'A table a day, makes your\nMath hurray'}
            </Text>
            <RemoteImage
              {...SYSTEM_ICON_RIGHT_IMG}
              width={1.5 * GUTTER}
              height={1.5 * GUTTER}
              tintColor={CLRS.WHITE}
              alt=""
            />
          </View>
        </View>
      </RectangleButton>
      <View style={[styles.over, { top: 0, right: GUTTER }]}>
        <RemoteImage {...OBJECT_ILLUSTRATION_PLUS_GREEN_IMG} width={size} height={size} resizeMode="contain" alt="" />
      </View>
    </View>
  );
}

/**
 * `over` lets presses through. The plus covers part of the button, which would otherwise not react
 * there.
 */
const styles = StyleSheet.create({
  over: { position: 'absolute', pointerEvents: 'none' },
  row: { flexDirection: 'row', alignItems: 'flex-end' },
});
