import type { AnalyticsEvent, Log } from './types';

type Options = {
  /** Tells whether the collector took the events. */
  send: (events: AnalyticsEvent[]) => Promise<boolean>;
  save: () => void;
  syncInterval: number;
  logger: Log;
};

/** In one upload. A multiple of what one stored entry holds: what has left frees whole entries. */
const PORTION = 200;
/** Of more than these the oldest go. */
const MOST = 10_000;
const AT_ONCE = 100;
/** The longest pause after failures, in intervals. */
const LONGEST_PAUSE = 20;

/** The events that the collector doesn't have yet, oldest first. They leave in portions, one upload at a time. */
export class UploadQueue {
  events: AnalyticsEvent[] = [];
  /** In the upload under way. */
  private batchedEvents: AnalyticsEvent[] = [];
  private failures = 0;
  private timer?: ReturnType<typeof setTimeout>;
  private readonly options: Options;

  constructor(options: Options) {
    this.options = options;
  }

  /** What has to outlive the app's end: a batch belongs to it until the collector has taken it. */
  get unsent(): AnalyticsEvent[] {
    return this.batchedEvents.length ? [...this.batchedEvents, ...this.events] : this.events;
  }

  add(event: AnalyticsEvent) {
    if (this.events.length >= MOST) this.events = this.events.slice(AT_ONCE);
    this.events.push(event);
  }

  /** `rearm` sets the timer of the next upload when this one has ended. */
  async sync(rearm = true) {
    const { logger } = this.options;
    logger.log('Sync Events Called');
    if (!this.events.length) logger.log('No events in the queue to sync');
    else if (this.batchedEvents.length) logger.log('Previous fetch request is still in progress');
    else await this.upload();
    if (rearm) this.setTimer();
  }

  /** In place of the upload that the timer would start. */
  syncNow(rearm = true) {
    clearTimeout(this.timer);
    return this.sync(rearm);
  }

  /** Right after the press that asks for it. While the collector refuses, only the timer tries again. */
  syncSoon() {
    if (this.failures === 0) this.setTimer(0);
  }

  setTimer(delay = this.options.syncInterval * Math.min(2 ** this.failures, LONGEST_PAUSE)) {
    clearTimeout(this.timer);
    this.timer = setTimeout(() => this.sync(), delay);
    this.options.logger.log('SyncEvents timer set');
  }

  private async upload() {
    do {
      const batch = this.events.slice(0, PORTION);
      this.batchedEvents = batch;
      this.events = this.events.slice(PORTION);
      const isTaken = await this.options.send(batch);
      this.failures = isTaken ? 0 : this.failures + 1;
      if (!isTaken) this.events = [...batch, ...this.events];
      this.batchedEvents = [];
      this.options.save();
      this.options.logger.log('Batch events Reset');
      // What came meanwhile waits for its own time: only a queue that didn't fit goes on at once.
    } while (this.failures === 0 && this.events.length >= PORTION);
  }
}
