import type { CrashReports } from '../../device/vendors.types';
import { type AnalyticsPlugin, type Attributes, CLICK, SCREEN_VIEW } from '../engine/types';

type Options = { client: Pick<CrashReports, 'note'>; trackAllEvents?: boolean };

/** Who somebody is; ids tell enough. Other records have a `name` of their own, so the people's go as a whole. */
const PERSON =
  /^(student|(current|updated)Values)$|^school|e-?mail|phone|mobile|birth|dob|(first|last|student|parent|child)_?name/i;

const withoutPeople = (attributes?: Attributes): Attributes =>
  JSON.parse(JSON.stringify(attributes ?? {}, (key, value) => (PERSON.test(key) ? undefined : value)));

/** A crash report tells what was done before the crash, but not whose child it is. */
export function sentryPlugin({ client, trackAllEvents = false }: Options): AnalyticsPlugin {
  return {
    name: 'sentry',
    initialize() {},
    trackEvent: (eventName, attributes) => client.note('event', eventName, withoutPeople(attributes)),
    trackScreen: (screenName, attributes) => client.note(SCREEN_VIEW, screenName ?? '', withoutPeople(attributes)),
    trackClick: (cta, screenName, attributes) => client.note(CLICK, cta, withoutPeople({ ...attributes, screenName })),
    login: () => client.note('login', 'signed in'),
    logout: () => client.note('login', 'signed out'),
    canTrackAllEvents: () => trackAllEvents,
  };
}
