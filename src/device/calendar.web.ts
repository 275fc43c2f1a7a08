/*
 * Records the event, then leaves the answer to a module loaded on demand.
 */
import { record } from './browser/calls';
import type { Calendar } from './calendar.types';

export const calendar: Calendar = {
  async add(event) {
    record('calendar.add', event);
    return (await import('./browser/confirmEvent')).confirmEvent(event);
  },
};
