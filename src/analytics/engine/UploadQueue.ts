import type { AnalyticsEvent, Log } from './types';

type Options = {
  /** Tells whether the collector took the events. */
  send: (events: AnalyticsEvent[]) => Promise<boolean>;
  save: () => void;
  syncInterval: number;
  logger: Log;
};

/** The events that the collector doesn't have yet. They leave all at once, one upload at a time. */
export class UploadQueue {
  events: AnalyticsEvent[] = [];
  /** In the upload under way. */
  private batchedEvents: AnalyticsEvent[] = [];
  private timer?: ReturnType<typeof setTimeout>;
  private readonly options: Options;

  constructor(options: Options) {
    this.options = options;
  }

  /** What has to outlive the app's end: a batch belongs to it until the collector has taken it. */
  get unsent(): AnalyticsEvent[] {
    return [...this.batchedEvents, ...this.events];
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

  setTimer(delay = this.options.syncInterval) {
    clearTimeout(this.timer);
    this.timer = setTimeout(() => this.sync(), delay);
    this.options.logger.log('SyncEvents timer set');
  }

  private async upload() {
    const batch = this.events;
    this.batchedEvents = batch;
    this.events = [];
    const isTaken = await this.options.send(batch);
    if (!isTaken) this.events = [...this.events, ...batch];
    this.batchedEvents = [];
    this.options.save();
    this.options.logger.log('Batch events Reset');
  }
}
