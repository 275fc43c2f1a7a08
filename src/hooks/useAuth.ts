import { USER_TYPE } from '../constants/userTypes';
import { useAppSelector } from '../store/hooks';
import { useGetActiveStudent } from './useGetActiveStudent';

/** Who is signed in. It changes with every detail of the account: a reader of one field selects that field. */
export function useAuth() {
  const auth = useAppSelector((state) => state.auth);
  const user = useGetActiveStudent();
  const { loggedIn, userId, phone, email, countryCode, parent, firstName, lastName, students, loginType } = auth;
  return {
    loggedIn,
    userId,
    phone,
    email,
    countryCode,
    parent,
    firstName,
    lastName,
    students,
    loginType,
    countryIP: auth.countryIP,
    deviceToken: auth.deviceToken,
    activeUser: user && { userType: USER_TYPE.STUDENT, user },
  };
}
