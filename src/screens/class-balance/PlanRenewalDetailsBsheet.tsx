/*
 * Shows one payment in a bottom sheet: a yellow band with the heading, then the classes bought,
 * the amount, the transaction id and the day of payment. Everything comes from the `eventData` in
 * the route's params, so the sheet asks for nothing and keeps no state. Where the number of
 * classes is missing, a general wording takes its place; a missing amount, id or day leaves out
 * its own element.
 */
import { StyleSheet, View } from 'react-native';
import type { BottomSheetProps } from '../../components/bottom-sheet/BottomSheet';
import { withBottomSheet } from '../../components/bottom-sheet/withBottomSheet';
import { RemoteImage } from '../../components/RemoteImage';
import { Separator } from '../../components/Separator';
import { Text } from '../../components/Text';
import { VALUE_PROP_ICON_PRICING_LIGHT_YELLOW_IMG } from '../../img';
import type { PLAN_RENEWAL_DETAILS_BSHEET } from '../../routes';
import { useTheme } from '../../theme/useTheme';
import { getScaledImageByWidth } from '../../utils/sizes';
import { getDay } from './months';

const PICTURE = VALUE_PROP_ICON_PRICING_LIGHT_YELLOW_IMG;

function Details({ route }: BottomSheetProps<typeof PLAN_RENEWAL_DETAILS_BSHEET>) {
  // Without the default, an amount of 480 with no currency would read "undefined480".
  const { paid_on, amount, currency_symbol = '', no_of_classes, id } = route.params.eventData;
  const { LAYOUT, CLRS } = useTheme();
  const { GUTTER, BOTTOM_SHEET_BORDER_RADIUS: radius } = LAYOUT;
  const band = {
    backgroundColor: CLRS.YELLOW_4,
    borderTopLeftRadius: radius,
    borderTopRightRadius: radius,
    padding: GUTTER,
    paddingTop: 1.5 * GUTTER,
    gap: 0.75 * GUTTER,
  };
  const chip = { backgroundColor: CLRS.GREY_1, borderRadius: GUTTER / 4, paddingHorizontal: GUTTER / 2 };
  // The fields are compared with `undefined`, as 0 is a value too: it gives "£0" or "0 classes
  // purchased" instead of vanishing.
  return (
    <View>
      <View style={[styles.row, band]}>
        <RemoteImage {...PICTURE} {...getScaledImageByWidth(PICTURE, 2.5 * GUTTER)} alt="" />
        <Text renderAs="h6" role="heading">
          Payment details
        </Text>
      </View>
      <View style={{ padding: GUTTER, gap: GUTTER / 2 }}>
        <View style={[styles.row, styles.apart, { gap: GUTTER }]}>
          <Text renderAs="h6">
            {no_of_classes === undefined ? 'Classes purchased' : `${no_of_classes} classes purchased`}
          </Text>
          {amount !== undefined && <Text renderAs="h6">{`${currency_symbol}${amount}`}</Text>}
        </View>
        {id !== undefined && <Text renderAs="body3" color="GREY_4" selectable>{`TxnID: ${id}`}</Text>}
        {paid_on !== undefined && (
          <View style={[styles.chip, chip]}>
            <Text renderAs="body3" color="BLACK_75">
              {getDay(paid_on)}
            </Text>
          </View>
        )}
      </View>
      <Separator heightX={2} />
    </View>
  );
}

/**
 * `chip` has to align itself: a column stretches its children, and the grey behind the day would
 * run across the sheet.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  apart: { justifyContent: 'space-between' },
  chip: { alignSelf: 'flex-start' },
});

export const PlanRenewalDetailsBsheet = withBottomSheet(Details);
