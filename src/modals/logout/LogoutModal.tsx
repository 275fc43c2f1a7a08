/*
 * Asks for confirmation and signs the user out. OK first starts the removal of chat push
 * notifications, then sets a request in state, which mounts the processor that posts the logout.
 * Its completion either shows the error and leaves the card open, or signs out of the social kit
 * and closes.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FlatButton } from '../../components/FlatButton';
import { ModalContainer } from '../../components/modal/ModalContainer';
import type { ModalProps } from '../../components/modal/view';
import * as Older from '../../components/older';
import type { PostPayload } from '../../components/requests/payload';
import { RequestProcessorPost } from '../../components/requests/RequestProcessorPost';
import { Separator } from '../../components/Separator';
import type { LoginType } from '../../constants/loginTypes';
import { useEnrolledStudents } from '../../hooks/useEnrolledStudents';
import { useMessagingClient } from '../../hooks/useMessagingClient';
import { SOCIAL } from '../../screens/login/social';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { post } from '../../store/resources/logout';
import { show } from '../../store/slices/snack';
import { useTheme } from '../../theme/useTheme';
import { getChannelList } from '../../utils/chatChannels';
import { removePush } from './removePush';

/** Else the next sign-in would take the same account without asking. */
const leaveKit = (loginType?: LoginType) =>
  Object.values(SOCIAL)
    .find((social) => social.loginType === loginType)
    ?.kit()
    .signOut()
    .catch(() => {});

export function LogoutModal({ closeModal }: ModalProps) {
  const auth = useAppSelector((state) => state.auth);
  const enrolled = useEnrolledStudents(auth.students);
  const client = useMessagingClient();
  const dispatch = useAppDispatch();
  const [request, setRequest] = useState<{ payload: PostPayload<typeof post>; loginType?: LoginType }>();

  const logout = () => {
    // A request in state means a logout is under way, so a second tap on OK does nothing.
    if (request) return;
    const channels = getChannelList(enrolled);
    // Without a client, a device token or at least one channel there is nothing to remove. The
    // call is not awaited, so the logout goes on beside it.
    if (client && auth.deviceToken && channels.length) removePush(client, channels, auth.deviceToken);
    const payload = { key: 'logout' as const, action: post, body: { 'access-token': auth.accessToken } };
    // The login type is kept with the request, so that the completion does not depend on what auth
    // still holds after the logout.
    setRequest({ payload, loginType: auth.loginType });
  };
  const handleComplete = (message: string | null) => {
    // Clearing the request unmounts the processor and, after an error, lets OK start a new
    // attempt.
    setRequest(undefined);
    if (message) dispatch(show({ type: 'error', message }));
    else {
      // This reads the request of the render that made the handler, so the clearing above does not
      // empty it. The sign-out is not waited for, its failure is swallowed, and a login type
      // without a matching kit is passed over.
      leaveKit(request?.loginType);
      closeModal();
    }
  };
  return (
    <ModalContainer gutterX={1.5} gapX={1.5}>
      <Older.Text size="medium">Are you sure you want to logout?</Older.Text>
      <Separator heightX={1.5} />
      <View style={[styles.buttons, { gap: 1.5 * useTheme().LAYOUT.GUTTER }]}>
        <FlatButton label="Cancel" onPress={() => closeModal()} />
        <FlatButton label="OK" onPress={logout} />
      </View>
      {request && <RequestProcessorPost payload={request.payload} size="small" onComplete={handleComplete} />}
    </ModalContainer>
  );
}

const styles = StyleSheet.create({ buttons: { flexDirection: 'row', justifyContent: 'flex-end' } });
