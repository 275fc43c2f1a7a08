/*
 * Draws a row over the bottom of its parent, with a dashed-underlined link on the left and the
 * share buttons on the right. The link opens `url` as it is given; StagedPage tests the address
 * before it chooses this row. `pointer` is only passed on to the buttons.
 */
import { StyleSheet, View } from 'react-native';
import { DashedLine } from '../../../components/lists/DashedLine';
import { Text } from '../../../components/older/Text';
import { Touchable } from '../../../components/older/Touchable';
import { useInsets } from '../../../device/insets';
import { COLORS } from '../../../theme/colors';
import { useTheme } from '../../../theme/useTheme';
import { openURL } from '../../../utils/urls';
import type { CaptureTarget } from './onShare';
import { ShareButtons } from './ShareButtons';

/** The child's own program, to start, and the share buttons beside it. */
export function LaunchCode({ url, pointer }: { url: string; pointer: CaptureTarget }) {
  // Leaves one gutter free at each side: a container of 360 and a gutter of 16 give a row of 328.
  const { CONTAINER_WIDTH, GUTTER } = useTheme().LAYOUT;
  const { bottom } = useInsets();
  return (
    <View style={[styles.row, { bottom: bottom + GUTTER, width: CONTAINER_WIDTH - 2 * GUTTER }]}>
      <Touchable role="link" onPress={() => openURL(url)}>
        <Text size="medium" color={COLORS.GRAY_LIGHT}>
          Launch the code
        </Text>
        <DashedLine horizontal color="GREY_4" />
      </Touchable>
      <ShareButtons pointer={pointer} pos="relative" />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
});
