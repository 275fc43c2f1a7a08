import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FlatButton } from '../../../components/FlatButton';
import { ModalContainer } from '../../../components/modal/ModalContainer';
import type { ModalProps } from '../../../components/modal/view';
import { withModal } from '../../../components/modal/withModal';
import * as Older from '../../../components/older';
import type { RequestPayload } from '../../../components/requests/payload';
import { RequestProcessorPost } from '../../../components/requests/RequestProcessorPost';
import { Separator } from '../../../components/Separator';
import type { LoginType } from '../../../constants/loginTypes';
import { useEnrolledStudents } from '../../../hooks/useEnrolledStudents';
import { useMessagingClient } from '../../../hooks/useMessagingClient';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { post } from '../../../store/resources/logout';
import { show } from '../../../store/slices/snack';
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
const signOutOf =
  (loginType?: LoginType): typeof post =>
  (...request) =>
  async (dispatch, getState, context) => {
    const record = await post(...request)(dispatch, getState, context);
    // No record: the session was refused meanwhile, which signs out as well.
    if (!record || record.isProcessed) leaveKit(loginType);
    return record;
  };

function Logout({ closeModal }: ModalProps) {
  const auth = useAppSelector((state) => state.auth);
  const enrolled = useEnrolledStudents(auth.students);
  const client = useMessagingClient();
  const dispatch = useAppDispatch();
  const [request, setRequest] = useState<RequestPayload<typeof post>>();

  const logout = () => {
    if (request) return;
    const channels = getChannelList(enrolled);
    if (client && auth.deviceToken && channels.length) removePush(client, channels, auth.deviceToken);
    setRequest({ key: 'logout', action: signOutOf(auth.loginType), body: { 'access-token': auth.accessToken } });
  };
  const handleComplete = (message: string | null) => {
    setRequest(undefined);
    if (message) dispatch(show({ type: 'error', message }));
    else closeModal();
  };
  return (
    <ModalContainer gutterX={1.5} gapX={1.5}>
      <Older.Text size="medium">Are you sure you want to logout?</Older.Text>
      <Separator heightX={1.5} />
      <View style={[styles.buttons, { gap: 1.5 * useTheme().LAYOUT.GUTTER }]}>
        <FlatButton label="Cancel" onPress={closeModal} />
        <FlatButton label="OK" onPress={logout} />
      </View>
      {request && <RequestProcessorPost payload={request} size="small" onComplete={handleComplete} />}
    </ModalContainer>
  );
}

const styles = StyleSheet.create({ buttons: { flexDirection: 'row', justifyContent: 'flex-end' } });

export const LogoutModal = withModal(Logout);
