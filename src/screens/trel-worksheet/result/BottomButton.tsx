/*
 * Draws a separator, a button and a spacer that keeps the button clear of the screen's lower edge.
 * While `busy` is set the button can't be pressed.
 */
import { View } from 'react-native';
import { Button } from '../../../components/Button';
import { Separator } from '../../../components/Separator';
import { useTheme } from '../../../theme/useTheme';
import { useSheetInsets } from '../useSheetInsets';

type Props = { label: string; busy?: boolean; onPress: () => void };

/** Below a rule, at the lower edge of a sheet's overview and of its result. */
export function BottomButton({ label, busy, onPress }: Props) {
  const { GUTTER, CONTAINER_WIDTH } = useTheme().LAYOUT;
  // The spacer takes the larger of the inset and half a gutter: with a gutter of 20, an inset of
  // 34 gives 34, and none gives 10.
  const { bottom } = useSheetInsets();
  return (
    <View>
      <Separator color="GREY_2" style={{ marginBottom: GUTTER / 2 }} />
      <Button
        label={label}
        renderAs="secondary"
        size="xsmall"
        width={0.75 * CONTAINER_WIDTH}
        disabled={busy}
        busy={busy}
        onPress={onPress}
      />
      <View style={{ height: Math.max(bottom, GUTTER / 2) }} />
    </View>
  );
}
