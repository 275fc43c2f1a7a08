/*
 * Draws what a screen or a smaller box shows in place of content that failed to load, with a
 * button to try again. Both forms take the same props and draw the same message; the large one
 * adds a heading and a picture. Neither keeps state: a press goes straight to the caller, who
 * tells through `isLoading` when the retry is under way.
 */
import { StyleSheet, View } from 'react-native';
import { GIVING_UP_EMOJI } from '../img/local';
import { useTheme } from '../theme/useTheme';
import { Button } from './Button';
import { Image } from './Image';
import { GapSeparator, Separator } from './older/Separator';
import { Text } from './older/Text';

export type FailureProps = { onRefresh: () => void; isLoading?: boolean };

/** In place of what could not be loaded. Its caller centres it. */
export function Failure({ onRefresh, isLoading = false }: FailureProps) {
  const { COLORS, LAYOUT } = useTheme();
  // Shared by both texts below. Without `as const` the weight and alignment would widen to plain
  // strings, which a prop that takes only certain words refuses.
  const look = { weight: 'bold', align: 'center', color: COLORS.DODGER_BLUE_XXLIGHT } as const;
  const { source, width, height } = GIVING_UP_EMOJI;
  return (
    <View style={styles.column}>
      <Text {...look} size="xlarge" role="heading">
        Error
      </Text>
      <GapSeparator />
      <Image source={source} width={width} height={height} alt="" />
      <GapSeparator />
      <Text {...look} size="large">
        {'Looks like there’s\n something wrong.'}
      </Text>
      <Separator transparent height={2 * LAYOUT.GAP} />
      <View style={{ paddingHorizontal: LAYOUT.GUTTER }}>
        <Button size="small" width={9 * LAYOUT.GUTTER} label="Retry" onPress={onRefresh} busy={isLoading} />
      </View>
    </View>
  );
}

/** The same where a screen's own would not fit, as in a box within a card. */
export function SmallFailure({ onRefresh, isLoading = false }: FailureProps) {
  const { COLORS, LAYOUT } = useTheme();
  return (
    <View style={[styles.column, { gap: LAYOUT.GUTTER }]}>
      <Text weight="bold" align="center" color={COLORS.DODGER_BLUE_XXLIGHT}>
        {'Looks like there’s\n something wrong.'}
      </Text>
      <Button size="small" label="Retry" onPress={onRefresh} busy={isLoading} />
    </View>
  );
}

const styles = StyleSheet.create({ column: { alignItems: 'center' } });
