/*
 * Checks that crash reporting starts late and still loses nothing. Each test opens a fresh copy of
 * the module on a pretended phone, with fake timers, stubbed globals and a mocked vendor. Whatever
 * reaches the mocks or the last error handler lands in one shared list, so order is compared as
 * well as content. That list is emptied by open(), which therefore comes first in a test.
 */
import { expect, test, vi } from 'vitest';

const told: unknown[][] = [];
const tell =
  (call: string) =>
  (...args: unknown[]) =>
    void told.push([call, ...args]);

type Note = { data: { url: string } };
/**
 * Hands notes back unchanged until init replaces it with the filter it was given.
 */
let asReported = (note: Note) => note;

vi.mock('@sentry/react-native', () => ({
  init({ beforeBreadcrumb }: { beforeBreadcrumb: typeof asReported }) {
    asReported = beforeBreadcrumb;
    tell('init')();
    // As the vendor's does: it tells, and hands on to who was there before.
    const before = ErrorUtils.getGlobalHandler();
    ErrorUtils.setGlobalHandler((error, isFatal) => {
      tell('heard')(error, isFatal);
      before(error, isFatal);
    });
  },
  setUser: tell('setUser'),
  addBreadcrumb: ({ message }: { message: string }) => tell('note')(message),
  captureException: tell('error'),
}));

type Handler = ReturnType<typeof ErrorUtils.getGlobalHandler>;
type Rejections = { onUnhandled(id: number, error: unknown): void };

/** A phone on which the app has just begun. */
async function open() {
  told.length = 0;
  // Stands for the handler that was there before start. It is the end of the chain, so its entry
  // has to come after the vendor's.
  let handler: Handler = tell('the app ends');
  let rejections: Rejections | undefined;
  const enablePromiseRejectionTracker = (to: Rejections) => {
    rejections = to;
  };
  vi.useFakeTimers();
  vi.stubGlobal('ErrorUtils', {
    getGlobalHandler: () => handler,
    setGlobalHandler(next: Handler) {
      handler = next;
    },
  });
  vi.stubGlobal('HermesInternal', { enablePromiseRejectionTracker });
  // The module keeps its queue and its pending start in module variables. Only a new import begins
  // with both empty.
  vi.resetModules();
  const { crashReports } = await import('./crashReports.ts');
  crashReports.start({ dsn: '', release: '', dist: '' });
  crashReports.setUser({ id: 1 });
  crashReports.note('tap', 'Play');
  return {
    crashReports,
    // Looks the handler up at the time of the call, so the error goes to whichever was set last.
    breaks: (error: string) => handler(error, true),
    rejects: (error: string) => rejections?.onUnhandled(1, error),
    rests: () => vi.runAllTimersAsync(),
  };
}

/**
 * The queue is played after init and in its own order, so these three come before anything else.
 */
const BEGUN = [['init'], ['setUser', { id: 1 }], ['note', 'Play']];

test('crash reports begin when the start is over, with all that was noted before', async () => {
  const { crashReports, rests } = await open();
  expect(told).toEqual([]);
  await rests();
  crashReports.note('tap', 'Learn');
  expect(told).toEqual([...BEGUN, ['note', 'Learn']]);
});

// An error starts the vendor's code at once, and only then travels on through the handler that
// init has put in place.
test.each([
  [
    'an error that ends the app',
    'breaks',
    [
      ['heard', 'Oh', true],
      ['the app ends', 'Oh', true],
    ],
  ],
  ['a promise that nobody looks after', 'rejects', [['error', 'Oh']]],
] as const)('%s is reported in the first moment, too, and only once', async (_, how, reported) => {
  const phone = await open();
  phone[how]('Oh');
  expect(told).toEqual([...BEGUN, ...reported]);
  await phone.rests();
  // The timer still fires but finds the start already done. The counts stay at 3 + 2 for the error
  // and 3 + 1 for the promise.
  expect(told).toHaveLength(BEGUN.length + reported.length);
});

const KEYS = 'pub-c-1/sub-c-1';

// For the first four paths all that follows the fixed words is cut, as it holds keys, channels,
// tokens or messages. The last path loses only its query.
test.each([
  [
    `/v1/files/publish-file/${KEYS}/0/t-7_par-1/0/%7B%22name%22%3A%22Maya.jpg%22%7D?store=1`,
    '/v1/files/publish-file/…',
  ],
  [`/publish/${KEYS}/0/t-7_par-1/0/%22Maya%20is%20ill%22`, '/publish/…'],
  ['/v2/subscribe/sub-c-1/t-7_par-1,t-9_par-1/0?tt=1', '/v2/subscribe/…'],
  ['/v2/push/sub-key/sub-c-1/devices-apns2/token/remove?type=apns2', '/v2/push/sub-key/…'],
  ['/v1.3/students/st-101/feed/?q=Maya', '/v1.3/students/st-101/feed/'],
])('of a request to %s a report tells %s', async (path, told) => {
  const { rests } = await open();
  // Without this init would not have run, and the address would come back uncut.
  await rests();
  expect(asReported({ data: { url: `https://a.example${path}` } }).data.url).toBe(`https://a.example${told}`);
});
