/*
 * Draws a button as wide as its container and leaves to the caller when it may be pressed;
 * `RescheduleClass` disables it while nothing is chosen.
 */
import { Button } from '../../../components/Button';
import { Container } from '../../../components/Container';
import { useTheme } from '../../../theme/useTheme';

/** Stays at the bottom while the rest scrolls. */
export function Footer({ disabled, onPress }: { disabled: boolean; onPress: () => void }) {
  const { GUTTER } = useTheme().LAYOUT;
  return (
    <Container inherit={false} gutterX={1} style={{ paddingVertical: GUTTER }}>
      <Button label="Reschedule" size="medium" width="100%" disabled={disabled} onPress={onPress} />
    </Container>
  );
}
