/*
 * Checks when events leave, what stays stored and who is told, by running the engine on a
 * simulated phone under a fake clock. A test tracks events or changes the app state, moves the
 * clock, then looks at the batches the collector got and at the stored queue. Nothing asynchronous
 * finishes until the clock is advanced, even by zero, so most expectations follow such a step. An
 * expectation placed before it looks at the state in between on purpose.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { id, makePhone, names } from './testPhone';
import type { AnalyticsPlugin } from './types';

/**
 * Advancing by zero still fires timers set with delay 0, such as the one of syncSoon, and lets
 * pending promises go on.
 */
const settle = () => vi.advanceTimersByTimeAsync(0);
const later = (seconds: number) => vi.advanceTimersByTimeAsync(seconds * 1000);

beforeEach(() => void vi.useFakeTimers({ now: new Date('2026-12-22T12:00:00Z') }));
afterEach(() => void vi.useRealTimers());

/**
 * Waits until the stored state has been read, so that what a test tracks goes straight into the
 * queue.
 */
async function started(phone = makePhone(), options = {}) {
  const app = phone.run(options);
  await settle();
  const track = (...all: string[]) => {
    for (const name of all) app.engine.trackEvent(name);
  };
  return { phone, ...app, track };
}

test('events leave every 30 seconds, and at once with the eleventh', async () => {
  const { phone, track } = await started();
  track('1', '2');
  await later(29.9);
  expect(phone.batches).toEqual([]);
  await later(0.1);
  expect(names(phone.batches[0]?.events)).toEqual(['1', '2']);
  // Three more intervals pass with an empty queue: the timer goes on, but no empty batch is sent.
  await later(90);
  expect(phone.batches).toHaveLength(1);

  // Ten events only reach maxBucketSize; the eleventh exceeds it, and all eleven fit into one
  // portion.
  track('1', '2', '3', '4', '5', '6', '7', '8', '9', '10');
  await settle();
  expect(phone.batches).toHaveLength(1);
  track('11');
  await settle();
  expect(phone.batches[1]?.events).toHaveLength(11);
  expect(phone.stored().events).toEqual([]);
});

test('the background sends what waits and leaves no timer, the foreground goes on', async () => {
  const { phone, track, become } = await started();
  track('1');
  become('background');
  await settle();
  expect(phone.batches).toHaveLength(1);
  // Counts all fake timers, so one left over from the request's timeout would show here too.
  expect(vi.getTimerCount()).toBe(0);
  track('2');
  become('active');
  await settle();
  expect(names(phone.batches[1]?.events)).toEqual(['2']);
  expect(vi.getTimerCount()).toBe(1);
});

// The second column is what remains when C is tracked during the upload. An empty list stands for
// A and B being taken, which leaves C alone; a refused batch goes back in front of C.
test.each([
  [200, []],
  [299, []],
  [304, ['A', 'B', 'C']],
  [401, ['A', 'B', 'C']],
])('after an answer %i to A and B the queue holds %j', async (status, left) => {
  const { phone, track, become } = await started();
  phone.answer(async () => {
    track('C');
    // A and B are in the upload under way and C is in the queue behind them. The stored state has
    // to hold both parts, or a kill at this moment would lose the batch.
    expect(names(phone.stored().events)).toEqual(['A', 'B', 'C']);
    return new Response(null, { status });
  });
  track('A', 'B');
  await settle();
  become('background');
  await settle();
  expect(names(phone.stored().events)).toEqual(left.length ? left : ['C']);
  phone.answer(() => new Response());
  become('background');
  await settle();
  expect(names(phone.batches[1]?.events)).toEqual(left.length ? left : ['C']);
});

test('an upload without an answer is given up after 25 seconds, and only one runs at a time', async () => {
  const { phone, track, become } = await started(makePhone(), {
    // Settles only through the abort signal. It replaces the phone's own fetch, so it has to push
    // a batch itself for the calls to be counted.
    fetch: (_url: string, { signal }: RequestInit) =>
      new Promise((_, reject) => {
        phone.batches.push({ sent_ts: 0, environment: '', events: [], system_attributes: {} });
        signal?.addEventListener('abort', () => reject(signal.reason));
      }),
  });
  track('1');
  become('active');
  // The second call finds a batch under way and starts no other.
  become('active');
  await later(24.9);
  expect(phone.batches).toHaveLength(1);
  track('2');
  expect(names(phone.stored().events)).toEqual(['1', '2']);
  // Completes the 25,000 ms of fetchTimeout. The batch returns to the front of the queue, and the
  // one timer left is that of the next try.
  await later(0.1);
  expect(names(phone.stored().events)).toEqual(['1', '2']);
  expect(vi.getTimerCount()).toBe(1);
});

test('while the collector is down presses upload nothing; when it is back every event arrives once', async () => {
  const { phone, track, become } = await started();
  phone.answer(() => new Response(null, { status: 503 }));
  const made: string[] = [];
  // Ten minutes with a press a second.
  for (let second = 0; second < 600; second++) {
    made.push(`press ${second}`);
    track(`press ${second}`);
    await later(1);
  }
  // Pauses double after each failure: uploads fall at about 10, 70, 190 and 430 seconds and the
  // next at 910, so about four fit into the ten minutes. The fourth finds over 400 events and
  // takes 200.
  expect(phone.batches.length).toBeLessThan(8);
  expect(Math.max(...phone.batches.map(({ events }) => events.length))).toBe(200);

  // Emptied in place, because the phone goes on pushing to this same array.
  phone.batches.length = 0;
  phone.answer(() => new Response());
  become('background');
  await settle();
  become('active');
  await settle();
  // The 600 events leave as three portions of 200 in one go. Comparing the plain list, not a set,
  // shows both order and the absence of repeats.
  expect(phone.batches.flatMap(({ events }) => names(events))).toEqual(made);
  // The full blocks of 100 are removed with their events; the main entry alone remains.
  expect(phone.entries()).toHaveLength(1);
});

test('of more than 10,000 events the oldest go', async () => {
  const { phone, engine } = await started();
  phone.answer(() => new Response(null, { status: 503 }));
  engine.trackEvents(Array.from({ length: 10_050 }, (_, n) => ({ eventName: `${n}` })));
  await settle();
  const kept = names(phone.stored().events);
  // The 10,001st event finds 10,000 waiting and pushes out the oldest 100, which makes 9,901; the
  // other 49 bring it to 9,950. The refused upload puts its portion back and changes nothing.
  expect([kept.length, kept[0], kept.at(-1)]).toEqual([9950, '100', '10049']);
});

test('a session ends after more than 30 seconds of silence, also over a restart', async () => {
  // A high bucket size and a huge interval keep uploads out of the way.
  const { phone, engine, track, kill } = await started(makePhone(), { maxBucketSize: 99, syncInterval: 1e9 });
  const first = engine.sessionId;
  // Exactly 30 seconds is not yet too long, and event 1 starts the count anew.
  await later(30);
  track('1');
  expect(engine.sessionId).toBe(first);
  await later(30.001);
  track('2');
  const second = engine.sessionId;
  expect(second).not.toBe(first);
  kill();
  // Less than the limit since event 2, so the new run has to take the session from storage.
  await later(20);
  const { engine: next, track: trackNext } = await started(phone);
  trackNext('3');
  expect([next.sessionId, next.guestId]).toEqual([second, engine.guestId]);
  // Somebody puts the phone's clock back.
  vi.setSystemTime(Date.now() - 3_600_000);
  // The silence now comes out at about minus an hour, which must not pass for a short one.
  trackNext('4');
  expect(next.sessionId).not.toBe(second);
});

test('whoever comes after a logout is another guest of the same session', async () => {
  const { phone, engine, track } = await started();
  engine.login('par-1', 'PARENT');
  track('1');
  engine.logout();
  track('2');
  await settle();
  const [before, after] = phone.stored().events;
  expect([before.user_id, before.user_type]).toEqual(['par-1', 'PARENT']);
  // Logging out clears the user's id and changes the guest, but the user type and the session
  // stay.
  expect([after.user_id, after.user_type, after.session_id]).toEqual([undefined, 'PARENT', before.session_id]);
  expect(after.guest_id).not.toBe(before.guest_id);
});

/**
 * An event needs no more than an event_id to be accepted on reading. The fresh lastEventTime keeps
 * session 's' from having run out.
 */
const kept = (event: object) =>
  JSON.stringify({ sessionId: 's', guestId: 'g', events: [{ event_id: id(), ...event }], lastEventTime: Date.now() });

test('what happens before the stored state is read comes after it and belongs to its guest and session', async () => {
  const phone = makePhone(kept({ event_name: 'old' }));
  const { engine } = phone.run();
  engine.trackEvent('early');
  // No settling before this: the read is still pending, and the early event must not overwrite the
  // old queue.
  expect(names(phone.stored().events)).toEqual(['old']);
  await settle();
  expect(names(phone.stored().events)).toEqual(['old', 'early']);
  expect(phone.stored().events[1]).toMatchObject({ guest_id: 'g', session_id: 's' });
});

// Broken JSON is read as null, and values without the needed fields are rejected. The last text
// has all fields, but its null event has no event_id, which rejects the whole state.
test.each([
  '',
  '{"sessionId":',
  'null',
  '[]',
  '{}',
  '{"sessionId":"s","guestId":"g","events":[null],"lastEventTime":1}',
])('the stored text %j counts as none, and the app reports as ever', async (text) => {
  const { phone, engine, track } = await started(makePhone(text));
  track('1');
  await later(30);
  expect(names(phone.batches[0]?.events)).toEqual(['1']);
  expect(phone.batches[0]?.events[0]?.guest_id).toBe(engine.guestId);
  expect(engine.guestId).toMatch(/^0000/);
});

test('a store that fails costs nothing while the app runs', async () => {
  const fail = async () => Promise.reject(new Error('full'));
  const { phone, track } = await started(makePhone(), { storage: { get: fail, set: fail, remove: fail } });
  track('1', '2');
  await later(30);
  expect(names(phone.batches[0]?.events)).toEqual(['1', '2']);
});

test('an attribute that JSON cannot hold costs itself', async () => {
  const { phone, engine } = await started();
  const circle: Record<string, unknown> = {};
  circle.self = circle;
  // JSON.stringify throws on a circle and on a BigInt, so both are left out one by one while score
  // stays.
  engine.trackEvent('1', { circle, big: 1n, score: 5 });
  expect(phone.stored().events[0]).toMatchObject({ event_name: '1', attributes: { score: 5 } });
});

test('plugins hear what they track and what names them; a broken one harms nobody', async () => {
  const heard: string[] = [];
  const plugin = (name: string, all: boolean): AnalyticsPlugin => ({
    name,
    initialize: () => {},
    trackEvent: (event) => void heard.push(`${name} ${event}`),
    trackScreen: (screen, attributes) => void heard.push(`${name} screen ${screen} ${JSON.stringify(attributes)}`),
    trackClick: (cta, screen) => void heard.push(`${name} click ${cta} ${screen}`),
    login: () => {},
    logout: () => {},
    canTrackAllEvents: () => all,
  });
  const fail = () => {
    throw new Error('vendor');
  };
  // Stands first in the list, so its errors would keep the other two from hearing if they weren't
  // caught.
  const broken = { ...plugin('broken', true), initialize: fail, trackEvent: fail, trackScreen: fail, trackClick: fail };
  const { phone, engine } = await started(makePhone(), {
    plugins: [broken, plugin('all', true), plugin('some', false)],
  });
  engine.trackEvent('1', {}, { some: 'yes' });
  engine.trackEvent('2', {}, { some: true });
  engine.trackEvent('3', {}, { plugginsDisabled: true, some: true });
  engine.trackScreen('Learn', { a: 1 }, { some: false });
  engine.trackClick('Go', 'Learn', {}, { some: true });
  // 'some' hears only where its override is exactly true: 'yes' isn't enough for event 1, and
  // false keeps it out of the screen view. For event 3 plugginsDisabled outweighs its true and
  // silences 'all' as well.
  expect(heard).toEqual([
    'all 1',
    'all 2',
    'some 2',
    'all screen Learn {"a":1}',
    'all click Go Learn',
    'some click Go Learn',
  ]);
  await settle();
  // Recording doesn't depend on plugins: event 3, which none of them heard, is stored too.
  expect(names(phone.stored().events)).toEqual(['1', '2', '3', 'Screen View', 'Click']);
  expect(phone.stored().events[3].attributes).toEqual({ a: 1, 'Screen Name': 'Learn' });
});
