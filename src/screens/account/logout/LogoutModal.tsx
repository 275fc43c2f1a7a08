/*
 * Asks whether to log out and starts it on OK. Cancel closes the modal at once; OK leaves it open
 * while the request runs, and useLogout closes it through the callback it was given.
 */
import { StyleSheet, View } from 'react-native';
import { FlatButton } from '../../../components/FlatButton';
import { ModalContainer } from '../../../components/modal/ModalContainer';
import type { ModalProps } from '../../../components/modal/view';
import { withModal } from '../../../components/modal/withModal';
import * as Older from '../../../components/older';
import { Separator } from '../../../components/Separator';
import { useTheme } from '../../../theme/useTheme';
import { useLogout } from './useLogout';

function Logout({ closeModal }: ModalProps) {
  // The rocket has to be rendered inside the modal, as it is the request's own element. OK needs
  // no disabling: logout returns early while a request is busy, so a second tap sends nothing.
  const { logout, rocket } = useLogout(closeModal);
  return (
    <ModalContainer gutterX={1.5} gapX={1.5}>
      <Older.Text size="medium" role="heading">
        Are you sure you want to logout?
      </Older.Text>
      <Separator heightX={1.5} />
      <View style={[styles.buttons, { gap: 1.5 * useTheme().LAYOUT.GUTTER }]}>
        <FlatButton label="Cancel" onPress={closeModal} />
        <FlatButton label="OK" onPress={logout} />
      </View>
      {rocket}
    </ModalContainer>
  );
}

const styles = StyleSheet.create({ buttons: { flexDirection: 'row', justifyContent: 'flex-end' } });

export const LogoutModal = withModal(Logout);
