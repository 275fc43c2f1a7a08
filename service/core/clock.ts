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
