/*
 * Asks for confirmation before the demo booking is left. Staying merely closes the modal, while
 * leaving hands closeModal a callback that opens the learn screen, so the navigation is tied to
 * the closing instead of racing it. The choice is reported to no one else: no request is sent and
 * no state is kept here.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '../../components/Button';
import { ModalContainer } from '../../components/modal/ModalContainer';
import type { ModalProps } from '../../components/modal/view';
import { withModal } from '../../components/modal/withModal';
import { Separator } from '../../components/Separator';
import { Text } from '../../components/Text';
import { TextButton } from '../../components/TextButton';
import { useOpenRoute } from '../../hooks/openRoute';
import { LEARN_SCREEN } from '../../routes';
import { useTheme } from '../../theme/useTheme';

function Alert({ closeModal }: ModalProps) {
  const { GUTTER } = useTheme().LAYOUT;
  const open = useOpenRoute();
  return (
    <ModalContainer gutterX={1.5} gapX={1.5}>
      <Text renderAs="h4" role="heading">
        Just one step away from your FREE class!
      </Text>
      <Separator heightX={0.5} />
      <Text renderAs="body1" color="BLACK_75">
        Are you sure you want to exit?
      </Text>
      <Separator heightX={1.5} />
      <View style={[styles.row, { gap: 1.5 * GUTTER }]}>
        <TextButton label="Yes, exit" alignSelf="center" onPress={() => closeModal(() => open(LEARN_SCREEN))} />
        <Button label="Stay back" size="xsmall" onPress={() => closeModal()} />
      </View>
    </ModalContainer>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'flex-end', alignItems: 'center' } });

/**
 * Alert relies on the wrapper for closeModal, so screens are given this wrapped form and not the
 * bare function.
 */
export const DemoAlertModal = withModal(Alert);
