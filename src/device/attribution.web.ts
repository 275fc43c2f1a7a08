/*
 * Records the calls and passes on install and open records from the shared hubs.
 */
import { asked } from './browser/address';
import { record } from './browser/calls';
import { events } from './browser/events';
import type { Attribution } from './vendors.types';

const NO_FIRST_LAUNCH = { status: 'success', data: { is_first_launch: false } };
let started = false;

export const attribution: Attribution = {
  async start(options) {
    record('attribution.start', options);
    started = true;
    // Emitted once the running code has finished, so a listener added right after the call to
    // `start` still hears it. The hub keeps nothing for those who come later.
    if (asked('install') !== 'later') queueMicrotask(() => events.installRecord.emit(NO_FIRST_LAUNCH));
  },
  onInstall: events.installRecord.subscribe,
  onOpen: events.openRecord.subscribe,
  event: (name, attributes) => record('attribution.event', name, attributes),
  setUser: (id) => record('attribution.setUser', id),
  id: async () => (started ? 'browser' : null),
};
