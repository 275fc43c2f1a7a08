import { appState } from '../device/appState';
import { clock } from '../device/clock';
import { idle } from '../device/idle';
import type { AppStore } from './createStore';
import { lookAtFamily } from './keepingFamily';
import { outdate } from './requests/outdate';
import type { ResourceKey } from './requests/resourceTypes';
import { resources } from './resources';

const MINUTE = 60_000;
const LONG = 10 * MINUTE;

/** What a puzzle or a review under way is made of: nobody gets other questions in the middle. */
const KEPT: readonly string[] = ['learnosityWidgets', 'questionSignedKey', 'questions', 'sessionReviews'];
const ALL = Object.keys(resources).filter((key) => !KEPT.includes(key)) as ResourceKey[];

// The zone first: only after it was asked for does a phone know the day there.
const dateOf = () => `${clock.zone()} ${clock.now().toDateString()}`;

/**
 * Who comes back after a long time, on another day or in another time zone finds nothing old: all records are out of date.
 * Who is here at midnight has a new day, too.
 */
export function watchAbsence({ dispatch }: AppStore) {
  let date = dateOf();
  let left = clock.now().getTime();

  // Some screens ask by themselves when the app comes back: what is on its way by then is not asked for twice.
  const look = (wasLong = false) =>
    queueMicrotask(() => {
      const isOld = wasLong || dateOf() !== date;
      date = dateOf();
      if (!isOld) return;
      dispatch(outdate('absence', ALL));
      idle().then(() => dispatch(lookAtFamily()));
    });
  appState.subscribe((state) => {
    const now = clock.now().getTime();
    if (state === 'active') look(now - left > LONG);
    left = now;
  });
  setInterval(look, MINUTE);
}
