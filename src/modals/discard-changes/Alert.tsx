/*
 * Asks whether a form's unsaved changes may go, and answers through a data pipe named by the uuid
 * in the route params. The form that opened it must listen under the same uuid. This modal
 * discards nothing itself: clearing or leaving is up to the listener.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '../../components/Button';
import { ModalContainer } from '../../components/modal/ModalContainer';
import type { ModalProps } from '../../components/modal/view';
import { withModal } from '../../components/modal/withModal';
import { Separator } from '../../components/Separator';
import { Text } from '../../components/Text';
import { TextButton } from '../../components/TextButton';
import { useDataPipe } from '../../hooks/useDataPipe';
import type { ALERT_MODAL } from '../../routes';
import { useTheme } from '../../theme/useTheme';

/** Whether what was written in a form may be lost; the form hears only of a yes. */
function Discard({ route, closeModal }: ModalProps<typeof ALERT_MODAL>) {
  const { GUTTER } = useTheme().LAYOUT;
  const { update } = useDataPipe({ uuid: route.params.uuid });
  // The answer goes out before closing is asked for, so the form does not depend on the modal's
  // end to learn of it. Cancel skips the update, which means a listener must not wait for a false.
  const discard = () => {
    update(true);
    closeModal();
  };
  return (
    <ModalContainer gutterX={1.5} gapX={1.5}>
      <Text renderAs="h4" role="heading">
        Are you sure you want to discard the changes?
      </Text>
      <Separator heightX={1.5} />
      <View style={[styles.row, { gap: GUTTER }]}>
        <TextButton label="Cancel" alignSelf="center" onPress={() => closeModal()} />
        <Button label="Discard" size="xsmall" onPress={discard} />
      </View>
    </ModalContainer>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
});

export const Alert = withModal(Discard);
