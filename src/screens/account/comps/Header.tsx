/*
 * Draws the top row of the account page, the title on the left and the logo's moon on the right,
 * at the height that the theme sets for the home tabs' headers.
 */
import { StyleSheet, View } from 'react-native';
import { SVGImage } from '../../../components/SVGImage';
import { svgPicture } from '../../../components/svgPicture';
import { Text } from '../../../components/Text';
import { useInsets } from '../../../device/insets';
import { useTheme } from '../../../theme/useTheme';

/** The small moon of the logo. */
const Mark = svgPicture(24, 24, [{ d: 'M12 2a10 10 0 1 0 10 10A8 8 0 0 1 12 2Z' }]);

export function Header() {
  const { LAYOUT, CLRS } = useTheme();
  // The inset is a margin and so lies outside the fixed height: an inset of 47 moves the row down
  // by 47 and leaves its height alone.
  const { top } = useInsets();
  return (
    <View style={[styles.row, { marginTop: top, height: LAYOUT.HOME_TABS_HEADER_HEIGHT }]}>
      <Text renderAs="h4" role="heading">
        Account
      </Text>
      <SVGImage SVGComponent={Mark} height={1.5 * LAYOUT.GUTTER} fill={CLRS.BLACK} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
