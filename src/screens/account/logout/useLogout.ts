import { useRequest } from '../../../components/requests/useRequest';
import type { LoginType } from '../../../constants/loginTypes';
import { useEnrolledStudents } from '../../../hooks/useEnrolledStudents';
import { useMessagingClient } from '../../../hooks/useMessagingClient';
import { useAppSelector } from '../../../store/hooks';
import { around } from '../../../store/requests/writes';
import { post } from '../../../store/resources/logout';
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

/** Signs out, and of the kit too, also for somebody who has gone before the answer came. */
const signOutOf = (loginType?: LoginType) =>
  around(post, (request) => async (...store) => {
    const record = await request(...store);
    // No record: the session was refused meanwhile, which signs out as well.
    if (!record || record.isProcessed) leaveKit(loginType);
    return record;
  });

/** Ends the session. Without a network it goes on, and the red strip says why. */
export function useLogout(onDone = () => {}) {
  const auth = useAppSelector((state) => state.auth);
  const enrolled = useEnrolledStudents(auth.students);
  const client = useMessagingClient();
  const { isBusy, send, rocket } = useRequest<typeof post>(() => onDone(), { rocket: { size: 'small' } });

  const logout = () => {
    if (isBusy) return;
    const channels = getChannelList(enrolled);
    if (client && auth.deviceToken && channels.length) removePush(client, channels, auth.deviceToken);
    send({ action: signOutOf(auth.loginType), body: { 'access-token': auth.accessToken } });
  };
  return { logout, rocket };
}
