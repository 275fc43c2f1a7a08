import { Refusal } from './answers.ts';

/** Starts at the given moment, or now, and runs on. */
export class Clock {
  #ahead = 0;
  constructor(start?: string | number | Date) {
    if (start !== undefined) this.set(start);
  }
  set(moment: string | number | Date) {
    this.#ahead = new Date(moment).getTime() - Date.now();
  }
  now() {
    return Date.now() + this.#ahead;
  }
}

/** Nothing is booked, moved or begun in the past. */
export function refusePast({ now }: { now: number }, unixSeconds: number) {
  if (unixSeconds * 1000 < now) throw new Refusal(400, 'This time has passed');
}
