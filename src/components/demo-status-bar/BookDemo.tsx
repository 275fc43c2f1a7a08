/*
 * Draws the bar that invites to a free class and decides where its button leads. A press reads the
 * account from the store: for the US it may first request slots and students, then heads for
 * `ORVA_SCREEN`; elsewhere it heads for `DEMO_FORM_SCREEN`. In a sheet, the navigation is handed
 * over as a callback.
 */
import { StyleSheet, View } from 'react-native';
import { PRODUCT_TYPES } from '../../constants/products';
import type { Id } from '../../constants/records';
import { clock } from '../../device/clock';
import { useOpenRoute } from '../../hooks/openRoute';
import { DEMO_FORM_SCREEN, ORVA_SCREEN } from '../../routes';
import { useAppStore } from '../../store/hooks';
import { getAll as getSlots } from '../../store/resources/slots';
import { getAll as getStudents } from '../../store/resources/students';
import { useTheme } from '../../theme/useTheme';
import { Button } from '../Button';
import { Text } from '../Text';
import { Bar } from './Bar';

type Props = {
  studentId: Id;
  infoText: string;
  homeTabs: boolean;
  closeBottomSheet?: (after: () => void) => void;
};

export function BookDemo({ studentId, infoText, homeTabs, closeBottomSheet }: Props) {
  const { GUTTER, BTN_DEPTH, DEVICE_WIDTH } = useTheme().LAYOUT;
  const { dispatch, getState } = useAppStore();
  const open = useOpenRoute();

  const book = () => {
    // Read at the press and not subscribed to, so the values are current and changes to the
    // account don't redraw the bar.
    const { countryIP, userId, parent } = getState().auth;
    const isInUS = countryIP === 'US';
    // Without a user id the lists are not requested, but the US screen still opens.
    if (isInUS && userId !== undefined) {
      // Their form opens after the assessment, and finds its lists here.
      const product = [PRODUCT_TYPES.MATH, PRODUCT_TYPES.CODING];
      dispatch(getSlots({ userId, studentId, product, timezone: clock.zone() }));
      // An account without a parent id uses its own user id in that place.
      dispatch(getStudents({ parent_id: parent?.id ?? userId, with_products: true }));
    }
    const go = () => open(isInUS ? ORVA_SCREEN : DEMO_FORM_SCREEN, { studentId });
    if (closeBottomSheet) closeBottomSheet(go);
    else go();
  };
  // Beside a wide button the words would need more lines than the bar has.
  const isNarrow = DEVICE_WIDTH < 360;
  // The height has to equal what `DemoStatusBar` reports for this bar, or the screen would reserve
  // the wrong space. A gutter of 16 and a button depth of 4 give 68 in both.
  return (
    <Bar height={4 * GUTTER + BTN_DEPTH} homeTabs={homeTabs}>
      <View style={styles.text}>
        <Text renderAs="cta3">{infoText}</Text>
      </View>
      <Button
        size={isNarrow ? 'xsmall' : 'small'}
        paddingHorizontalOverride={isNarrow ? 0.75 * GUTTER : undefined}
        alignSelf="center"
        label="Book a Free Class"
        onPress={book}
      />
    </Bar>
  );
}

const styles = StyleSheet.create({ text: { flex: 1 } });
