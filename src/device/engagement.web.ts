/*
 * Turns each call into an entry of the shared record, named after its method. Unlike on a phone,
 * calls count even before start or without a licence.
 */
import { record } from './browser/calls';
import type { Engagement } from './vendors.types';

export const engagement: Engagement = {
  start: (options) => record('engagement.start', options),
  event: (name, attributes) => record('engagement.event', name, attributes),
  login: (id) => record('engagement.login', id),
  logout: () => record('engagement.logout'),
  setUser: (user) => record('engagement.setUser', user),
  setUserAttribute: (name, value) => record('engagement.setUserAttribute', name, value),
};
