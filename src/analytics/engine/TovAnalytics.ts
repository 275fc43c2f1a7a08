/*
 * Takes events from the app, stamps them with session, guest and user, and puts them in a queue
 * that uploads them in batches. The stored state is read in the background after construction, and
 * events may come before it is there: they are recorded with provisional ids, and neither saved
 * nor sent. Once the state is read, they are joined to the stored events and get the right ids.
 * From then on each change is saved, and uploads start by timer, by a full queue, on request or
 * when the app changes between foreground and background.
 */
import type { Id } from '../../constants/records';
import { writeLatest } from '../../utils/writeLatest';
import { quietly } from '../quietly';
import { eventsText } from './eventText';
import { Logger } from './Logger';
import { type AnalyticsOptions, DEFAULTS } from './options';
import { type AnalyticsState, makeStateStore } from './storage';
import {
  type AnalyticsEvent,
  type AnalyticsOverrides,
  type AnalyticsPlugin,
  type Attributes,
  CLICK,
  CTA,
  SCREEN_NAME,
  SCREEN_VIEW,
} from './types';
import { UploadQueue } from './UploadQueue';
import { fetchCall, getBaseURL } from './upload';

/** The guest of events that come before the stored state is read. */
const NOBODY_YET = 'DEFAULT';

type NamedEvent = { eventName: string; attributes?: Attributes };

/** Records what happens in the app, keeps it over restarts until the collector has it, and tells the plugins. */
export class TovAnalytics {
  sessionId = NOBODY_YET;
  guestId = NOBODY_YET;
  /**
   * Zero makes the first event look like one after a very long silence, so it gets a session id of
   * its own even before the stored state is read.
   */
  lastEventTime = 0;
  userId?: Id;
  userType: string | undefined;
  private isRestored = false;
  private isUnsaved = false;
  private readonly options: AnalyticsOptions & typeof DEFAULTS;
  private readonly logger: Logger;
  private readonly queue: UploadQueue;
  private readonly store: ReturnType<typeof makeStateStore>;
  private readonly saveToStorage: () => void;

  constructor(given: AnalyticsOptions) {
    const options = { ...DEFAULTS, ...given };
    this.options = options;
    this.userType = options.userType;
    this.logger = new Logger(options.logEnabled);
    this.store = makeStateStore(options.storage, this.logger);
    this.saveToStorage = writeLatest(() => this.store.saveToStorage(this.state()));
    this.queue = new UploadQueue({
      send: (events) => this.upload(events),
      save: () => this.save(),
      syncInterval: options.syncInterval,
      logger: this.logger,
    });
    this.logger.log('Initialized with options', options);
    this.logger.log('User Id:', this.userId);
    this.logger.log('User Type:', this.userType);
    this.logger.log('Session Timeout:', options.sessionTimeout);
    this.logger.log('Syncing interval:', options.syncInterval);
    this.tell(options.plugins, (plugin) => {
      this.logger.log(`Initializing plugin: ${plugin.name}`);
      plugin.initialize(this.logger);
    });
    // Not awaited: the constructor returns at once, and isRestored tells the other methods whether
    // the stored state is in.
    this.restore();
  }

  trackEvent(eventName: string, attributes?: Attributes, overrides: AnalyticsOverrides = {}) {
    // Has to come before record, which sets lastEventTime and would hide the silence.
    this.renewSession();
    this.record({ eventName, attributes }, overrides);
    this.save();
    this.tell(this.listeners(overrides), (plugin) => plugin.trackEvent(eventName, attributes));
    if (overrides.immediate || this.isFull()) this.syncSoon();
  }

  trackScreen(screenName: string | undefined, attributes?: Attributes, overrides: AnalyticsOverrides = {}) {
    const recorded = { ...attributes, [SCREEN_NAME]: screenName };
    // Plugins are switched off for this inner call only, or they would hear of the screen twice:
    // once as an event and once as a screen. The line below asks with the caller's own overrides.
    this.trackEvent(SCREEN_VIEW, recorded, { ...overrides, plugginsDisabled: true });
    this.tell(this.listeners(overrides), (plugin) => plugin.trackScreen(screenName, attributes));
  }

  trackClick(cta: string, screenName?: string, attributes?: Attributes, overrides: AnalyticsOverrides = {}) {
    const recorded = { ...attributes, [CTA]: cta, [SCREEN_NAME]: screenName };
    this.trackEvent(CLICK, recorded, { ...overrides, plugginsDisabled: true });
    this.tell(this.listeners(overrides), (plugin) => plugin.trackClick(cta, screenName, attributes));
  }

  /** Records only: no plugin hears of these, and they wait for the next upload. */
  trackEvents(events: NamedEvent | NamedEvent[], overrides: AnalyticsOverrides = {}) {
    this.renewSession();
    // Takes one event or a list. The session is renewed once before the loop, so a batch stays in
    // one session.
    for (const event of [events].flat()) this.record(event, overrides);
    this.save();
    if (overrides.immediate) this.syncSoon();
  }

  trackPerformanceEvents(eventName: string, attributesList: Attributes[]) {
    const events = attributesList.map((attributes) => ({ eventName, attributes }));
    this.trackEvents(events, { category: 'PERFORMANCE' });
  }

  login(userId: Id, userType?: string) {
    this.userId = userId;
    // Replaces the type even when none is given, and events then carry UNKNOWN; logout keeps the
    // former type instead.
    this.userType = userType;
    this.logger.log('Setting Login user', userId, userType);
    this.tell(this.options.plugins, (plugin) => plugin.login(userId, userType));
  }

  /** Whoever comes next is another guest. */
  logout(userType?: string) {
    this.userId = undefined;
    this.userType = userType || this.userType;
    this.guestId = this.options.uuid();
    this.logger.log('Logging out', this.guestId, this.userId, this.userType);
    this.save();
    this.tell(this.options.plugins, (plugin) => plugin.logout());
  }

  isReady() {
    // True once an event was recorded or the stored state was taken over.
    return this.lastEventTime !== 0;
  }

  enableLogs() {
    this.logger.enableLogs();
  }

  disableLogs() {
    this.logger.disableLogs();
  }

  /** Until the stored events are here nothing is sent, as nothing is written. */
  async syncEvents(rearm = true) {
    if (this.isRestored) await this.queue.sync(rearm);
  }

  /** Right after the press that asks for it: starting an upload takes longer than the press should. */
  private syncSoon() {
    if (this.isRestored) this.queue.syncSoon();
  }

  private isFull() {
    // More than the limit, not equal to it: with a limit of 10 the eleventh event starts an
    // upload.
    return this.queue.events.length > this.options.maxBucketSize;
  }

  /** Nobody knows how long it was if the clock was put back meanwhile. */
  private isSilence(from: number, to: number) {
    // With a timeout of 1000 and a last event at 5000, an event at 6000 still belongs to the
    // session; one at 6001 or at 4999 does not.
    return to < from || to - from > this.options.sessionTimeout;
  }

  private renewSession() {
    if (!this.isSilence(this.lastEventTime, this.options.now())) return;
    this.sessionId = this.options.uuid();
    this.logger.log('Session expired, creating new session id:', this.sessionId);
  }

  private record({ eventName, attributes }: NamedEvent, overrides: AnalyticsOverrides) {
    const { appId, appVersion, now, uuid } = this.options;
    this.lastEventTime = now();
    this.queue.add({
      category: overrides.category === 'PERFORMANCE' ? 'PERFORMANCE' : 'PRODUCT',
      app_id: appId,
      app_version: appVersion,
      session_id: this.sessionId,
      event_id: uuid(),
      event_name: eventName,
      event_ts: this.lastEventTime,
      guest_id: this.guestId,
      user_id: overrides.userId || this.userId || undefined,
      user_type: overrides.userType || this.userType || 'UNKNOWN',
      attributes,
    });
    this.logger.log(`Event Received: ${eventName}`, attributes);
  }

  private listeners(overrides: AnalyticsOverrides) {
    if (overrides.plugginsDisabled === true) return [];
    // A plugin that tracks all events hears of this one even if its name is set to false in the
    // overrides; only plugginsDisabled keeps it out.
    return this.options.plugins.filter((plugin) => overrides[plugin.name] === true || plugin.canTrackAllEvents());
  }

  private tell(plugins: AnalyticsPlugin[], call: (plugin: AnalyticsPlugin) => void) {
    for (const plugin of plugins) quietly(() => call(plugin));
  }

  private upload(events: AnalyticsEvent[]) {
    const { baseURL, environment, fetch, fetchTimeout, now, systemAttributes } = this.options;
    // The body is put together as text, because eventsText already gives the events as JSON. The
    // time in sent_ts is that of the upload, not of any event. A given baseURL goes before the one
    // of the environment.
    return fetchCall({
      url: `${baseURL ?? getBaseURL(environment)}/tovanalytics/v1/events`,
      body: `{"sent_ts":${now()},"environment":${JSON.stringify(environment)},"events":${eventsText(events)},"system_attributes":${JSON.stringify(systemAttributes)}}`,
      timeout: fetchTimeout,
      logger: this.logger,
      fetch,
    });
  }

  private state(): AnalyticsState {
    const { sessionId, guestId, lastEventTime, queue } = this;
    // User id and type are not part of what is stored, so after a restart login has to be called
    // again.
    return { sessionId, guestId, events: queue.unsent, lastEventTime };
  }

  private save() {
    // A write before the stored state is read would replace the events of the last run, so it is
    // only noted and made up for in restore.
    if (this.isRestored) this.saveToStorage();
    else this.isUnsaved = true;
  }

  private async restore() {
    const { appState, now, uuid } = this.options;
    const stored = await this.store.readFromStorage();
    // On a first run lastEventTime is taken after the read, so an event recorded a moment earlier
    // lies before it, counts as silence and keeps its own session id.
    this.setFromStorage(stored ?? { sessionId: uuid(), guestId: uuid(), events: [], lastEventTime: now() });
    // Has to be set before the save below, which would otherwise only make a note again.
    this.isRestored = true;
    if (this.isUnsaved) this.save();
    appState.subscribe((state) => {
      const isActive = state === 'active';
      this.logger.log(`Window/App is in ${isActive ? 'foreground' : 'background'}`);
      this.queue.syncNow(isActive);
    });
    // Early events could not start an upload, so a queue that filled up meanwhile is sent now.
    if (this.isUnsaved && this.isFull()) this.queue.syncNow();
    else this.queue.setTimer();
  }

  /** Goes on where the last run ended. What was recorded since the start joins in as if it had come later. */
  private setFromStorage(state: AnalyticsState) {
    const early = this.queue.events;
    const firstSession = early[0]?.session_id ?? NOBODY_YET;
    // Measured from the last stored event to the first early one. If the pause was short, the
    // early events take the stored session id; otherwise they keep theirs.
    const isSameSession = !early[0] || !this.isSilence(state.lastEventTime, early[0].event_ts);
    // Only the first early session is replaced. A later one, begun after a silence before the
    // state was read, stays as it is.
    const sessionOf = (id: string) => (isSameSession && id === firstSession ? state.sessionId : id);
    // A logout before the state was read has already given a new guest id, and that one is kept.
    const guestOf = (id: string) => (id === NOBODY_YET ? state.guestId : id);

    const joined = early.map((event) => ({
      ...event,
      session_id: sessionOf(event.session_id),
      guest_id: guestOf(event.guest_id),
    }));
    // Stored events go first, so the queue stays in the order of recording.
    this.queue.events = [...state.events, ...joined];
    this.sessionId = sessionOf(this.sessionId);
    this.guestId = guestOf(this.guestId);
    this.lastEventTime = early.at(-1)?.event_ts ?? state.lastEventTime;
    this.logger.log('Session Id:', this.sessionId);
    this.logger.log('Guest Id:', this.guestId);
    this.logger.log('Stored Events:', this.queue.events);
    this.logger.log('Last Event time:', this.lastEventTime);
  }
}
