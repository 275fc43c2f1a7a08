/*
 * Passes the active student to the analytics and the signed-in account to the crash reports,
 * drawing nothing itself. Each part has an effect of its own, so a change of student leaves the
 * crash reports' user alone.
 */
import { useEffect } from 'react';
import { setCurrentAttributes } from '../analytics';
import { quietly } from '../analytics/quietly';
import { WEBENGAGE_DASHBOARD_URL } from '../constants/config';
import { crashReports } from '../device/crashReports';
import { useGetActiveStudent } from '../hooks/useGetActiveStudent';
import { useAppSelector } from '../store/hooks';

const ENGAGEMENT_ACCOUNT = '~e02c93d1';

/** Tells analytics and crash reports who uses the app. */
export function AccountListener() {
  const student = useGetActiveStudent();
  useEffect(() => setCurrentAttributes(student ?? undefined), [student]);

  const loggedIn = useAppSelector(({ auth }) => auth.loggedIn);
  const id = useAppSelector(({ auth }) => auth.userId);
  const email = useAppSelector(({ auth }) => auth.email);
  // Returns a text, which compares by value, so the listener redraws just when the text itself
  // differs. Missing parts become empty: the first name Ana alone gives "Ana  [+ ]".
  const username = useAppSelector(
    ({ auth: { firstName = '', lastName = '', countryCode = '', phone = '' } }) =>
      `${firstName} ${lastName} [+${countryCode} ${phone}]`,
  );
  useEffect(() => {
    // Without this a crash after a logout would still carry the last account.
    if (!loggedIn) return quietly(() => crashReports.setUser(null));
    const query = `userId=${encodeURIComponent(String(id))}&userStatus=known`;
    const page = `${WEBENGAGE_DASHBOARD_URL}/accounts/${ENGAGEMENT_ACCOUNT}/users/engagement?${query}`;
    quietly(() => crashReports.setUser({ id, username, email, Webengage: page }));
  }, [loggedIn, id, email, username]);
  return null;
}
