/*
 * Draws a black card with a question and two buttons, and wraps it in the modal frame with a close
 * button. It takes no props and holds no state, and the bare card is exported beside the framed
 * one.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '../../../components/Button';
import { ModalContainer } from '../../../components/modal/ModalContainer';
import { withModal } from '../../../components/modal/withModal';
import { Separator } from '../../../components/Separator';
import { Text } from '../../../components/Text';
import { TextButton } from '../../../components/TextButton';
import { useTheme } from '../../../theme/useTheme';

/** Asks whether a task that was not finished is played again. Its buttons report their click, and no more yet. */
export function InsufficientAttempts() {
  const { GUTTER } = useTheme().LAYOUT;
  return (
    <ModalContainer bgColor="BLACK" gutterX={1.5} gapX={1.5}>
      <Text renderAs="h4" color="WHITE" role="heading">
        Oops! You did not finish.
      </Text>
      <Separator heightX={0.25} />
      <Text renderAs="body1" color="WHITE" opacity={0.7}>
        Would you like to replay & earn more coins?
      </Text>
      <Separator heightX={1.5} />
      <View style={[styles.row, { gap: GUTTER }]}>
        <TextButton label="No, skip" color="WHITE" alignSelf="center" />
        <Button label="Yes, replay" />
      </View>
    </ModalContainer>
  );
}

/**
 * Moves the buttons to the right edge. The row sets no alignItems, so its children stretch to the
 * tallest one by default, which is why the text button centres itself.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'flex-end' } });

export const InsufficientAttemptsModal = withModal(InsufficientAttempts, { closeButton: true });
