/*
 * Plays the tracking question: `ask` takes over the set answer, and `status` repeats it until the
 * page is loaded anew.
 */
import { answers } from './browser/answers';
import { record } from './browser/calls';
import { platform } from './platform.web';
import type { Tracking, TrackingStatus } from './vendors.types';

let given: TrackingStatus = 'not-determined';
/**
 * Elsewhere than on iOS the kept answer is passed over.
 */
const status = (): TrackingStatus => (platform.os() === 'ios' ? given : 'authorized');

export const tracking: Tracking = {
  status: async () => status(),
  async ask() {
    record('tracking.ask');
    given = answers.tracking as TrackingStatus;
    return status();
  },
};
