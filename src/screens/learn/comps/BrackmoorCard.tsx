/*
 * Draws a card that advertises the students' test results and opens a bottom sheet with a press
 * anywhere on it. A headline stands above a row with the claim and its certificate line on the
 * left and the certifier's logo on the right.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '../../../components/older/Card';
import { Text } from '../../../components/older/Text';
import { Touchable } from '../../../components/older/Touchable';
import { RemoteImage } from '../../../components/RemoteImage';
import { Separator } from '../../../components/Separator';
import { useOpenRoute } from '../../../hooks/openRoute';
import { BRACKMOOR_LOGO_IMG, CERTIFIED_CHECK_IMG } from '../../../img';
import { BRACKMOOR_BOTTOM_SHEET } from '../../../routes';
import { useTheme } from '../../../theme/useTheme';
import { getScaledImageByWidth } from '../../../utils/sizes';

/**
 * Both pictures spread their record first and the scaled size second. The order matters: where
 * both name a property, the later one wins, so the computed size holds. The check mark is scaled
 * to a width of 1 GUTTER and the logo to 4.
 */
export function BrackmoorCard() {
  const { GUTTER } = useTheme().LAYOUT;
  const open = useOpenRoute();
  return (
    <Touchable label="Brackmoor Card" onPress={() => open(BRACKMOOR_BOTTOM_SHEET)}>
      <Card gutter={1.5 * GUTTER} gap={GUTTER} borderRadius={GUTTER}>
        <Text size="medium" weight="bold" lineHeight={1.25 * GUTTER}>
          {'Tovalen students outperform\neven their seniors!'}
        </Text>
        <Separator heightX={0.75} />
        <View style={[styles.row, { gap: GUTTER }]}>
          <View style={styles.rest}>
            <Text renderAs="light" size="small" lineHeight={GUTTER}>
              In standardised tests, our 8th graders did better than other 10th graders.
            </Text>
            <Separator heightX={0.5} />
            <View style={[styles.row, { gap: GUTTER / 2 }]}>
              <RemoteImage {...CERTIFIED_CHECK_IMG} {...getScaledImageByWidth(CERTIFIED_CHECK_IMG, GUTTER)} alt="" />
              <Text size="small" lineHeight={GUTTER}>
                Certified by Brackmoor
              </Text>
            </View>
          </View>
          <RemoteImage {...BRACKMOOR_LOGO_IMG} {...getScaledImageByWidth(BRACKMOOR_LOGO_IMG, 4 * GUTTER)} alt="" />
        </View>
      </Card>
    </Touchable>
  );
}

/**
 * `rest` takes the width that the logo leaves, so the claim wraps beside it instead of pushing it
 * out of the card.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' }, rest: { flex: 1 } });
