import { Platform } from 'react-native';
import WebEngage from 'react-native-webengage';
import type { Engagement } from './vendors.types';

let client: WebEngage | undefined;

/** The native side has started the service with the licence that the build gave it; without one nothing is sent. */
export const engagement: Engagement = {
  start({ license }) {
    if (!license || client) return;
    client = new WebEngage();
    // An iPhone's native side has nothing of that name: it began with the app.
    if (Platform.OS === 'android') client.init(true);
  },
  event: (name, attributes) => client?.track(name, attributes),
  login: (id) => client?.user.login(id),
  logout: () => client?.user.logout(),
  setUser({ email, phone, firstName, lastName }) {
    if (email !== undefined) client?.user.setEmail(email);
    if (phone !== undefined) client?.user.setPhone(phone);
    if (firstName !== undefined) client?.user.setFirstName(firstName);
    if (lastName !== undefined) client?.user.setLastName(lastName);
  },
  setUserAttribute: (name, value) => client?.user.setAttribute(name, value),
};
