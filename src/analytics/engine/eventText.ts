import type { AnalyticsEvent, Attributes } from './types';

// A record never changes, and a long queue is written at every press.
const texts = new WeakMap<AnalyticsEvent, string>();

function canWrite(value: unknown) {
  try {
    JSON.stringify(value);
    return true;
  } catch {
    return false;
  }
}

const writable = (attributes: Attributes = {}): Attributes =>
  Object.fromEntries(Object.entries(attributes).filter(([, value]) => canWrite(value)));

function write(event: AnalyticsEvent): string {
  try {
    return JSON.stringify(event);
  } catch {
    return JSON.stringify({ ...event, attributes: writable(event.attributes) });
  }
}

/** The record as JSON, made once. An attribute that JSON can't hold costs itself, not the event. */
function eventText(event: AnalyticsEvent): string {
  const text = texts.get(event) ?? write(event);
  texts.set(event, text);
  return text;
}

export const eventsText = (events: readonly AnalyticsEvent[]): string => `[${events.map(eventText).join()}]`;
