import { StyleSheet, View } from 'react-native';
import { FlatButton } from '../../../components/FlatButton';
import { ModalContainer } from '../../../components/modal/ModalContainer';
import type { ModalProps } from '../../../components/modal/view';
import { withModal } from '../../../components/modal/withModal';
import * as Older from '../../../components/older';
import { useRequest } from '../../../components/requests/useRequest';
import { Separator } from '../../../components/Separator';
import type { LoginType } from '../../../constants/loginTypes';
import { useEnrolledStudents } from '../../../hooks/useEnrolledStudents';
import { useMessagingClient } from '../../../hooks/useMessagingClient';
import { useAppSelector } from '../../../store/hooks';
import { around } from '../../../store/requests/writes';
import { post } from '../../../store/resources/logout';
import { useTheme } from '../../../theme/useTheme';
import { getChannelList } from '../../../utils/chat/channels';
import { SOCIAL } from '../../login/social';
import { removePush } from './removePush';

/** Else the next sign-in would take the same account without asking. */
const leaveKit = (loginType?: LoginType) =>
  Object.values(SOCIAL)
    .find((social) => social.loginType === loginType)
    ?.kit()
    .signOut()
    .catch(() => {});

/** Signs out, and of the kit too, also for somebody who has closed the card before the answer came. */
const signOutOf = (loginType?: LoginType) =>
  around(post, (request) => async (...store) => {
    const record = await request(...store);
    // No record: the session was refused meanwhile, which signs out as well.
    if (!record || record.isProcessed) leaveKit(loginType);
    return record;
  });

function Logout({ closeModal }: ModalProps) {
  const auth = useAppSelector((state) => state.auth);
  const enrolled = useEnrolledStudents(auth.students);
  const client = useMessagingClient();
  const { isBusy, send, rocket } = useRequest<typeof post>(() => closeModal(), { rocket: { size: 'small' } });

  const logout = () => {
    if (isBusy) return;
    const channels = getChannelList(enrolled);
    if (client && auth.deviceToken && channels.length) removePush(client, channels, auth.deviceToken);
    send({ action: signOutOf(auth.loginType), body: { 'access-token': auth.accessToken } });
  };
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
