/*
 * Shows the two statuses of a block as small marks: an outlined pill for the block itself and a
 * star for its optional sheets. Both keep no state and draw from their props and the theme.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components/older/Text';
import { RemoteImage } from '../../../components/RemoteImage';
import { TROPHY_STAR_IMG } from '../../../img';
import { useTheme } from '../../../theme/useTheme';
import { BLOCK_STATUS, type BlockStatusText, type OptionalStatus } from '../blockStatus';

/**
 * The status is printed as it is, so the strings in BLOCK_STATUS are also the words on the screen.
 */
export function BlockStatus({ blockStatus }: { blockStatus: BlockStatusText }) {
  const { LAYOUT, COLORS } = useTheme();
  const isCompleted = blockStatus === BLOCK_STATUS.COMPLETED;
  // Holds an entry for each status; under strict type checks a new status without a colour fails
  // to compile here.
  const color = {
    [BLOCK_STATUS.ADDED]: COLORS.VIVID_BLUE,
    [BLOCK_STATUS.IN_PROGRESS]: COLORS.VIVID_BLUE,
    [BLOCK_STATUS.MASTERED]: COLORS.BRIGHT_ORANGE,
    [BLOCK_STATUS.COMPLETED]: COLORS.STRONG_YELLOW_GREEN,
  }[blockStatus];
  // COMPLETED alone is filled and gets white text. The others use their colour for border and
  // text.
  const look = { borderColor: color, backgroundColor: isCompleted ? color : undefined };
  return (
    <View style={[styles.pill, { paddingHorizontal: LAYOUT.GUTTER / 2 }, look]}>
      <Text size="small" weight="medium" color={isCompleted ? COLORS.WHITE : color}>
        {blockStatus}
      </Text>
    </View>
  );
}

/** What optional sheets are worth, faint until all are done. */
export const Trophy = ({ status }: { status: OptionalStatus }) =>
  status ? (
    <RemoteImage
      {...TROPHY_STAR_IMG}
      opacity={status === 'COMPLETED' ? 1 : 0.4}
      alt={status === 'COMPLETED' ? 'All optional sheets done' : 'Optional sheets left'}
    />
  ) : null;

const styles = StyleSheet.create({ pill: { borderWidth: 1, borderRadius: 20 } });
