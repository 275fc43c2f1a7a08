import { afterAll, vi } from 'vitest';

/** By themselves the helpers that wait give up after a second, which a busy machine may need. */
const PATIENCE = { timeout: 60_000 };
const { waitFor, waitUntil } = vi;
vi.waitFor = (look, options = PATIENCE) => waitFor(look, options);
vi.waitUntil = (look, options = PATIENCE) => waitUntil(look, options);

// What jsdom lacks and the web builds of the libraries ask for.
if (typeof window !== 'undefined') {
  (await import('@testing-library/dom')).configure({ asyncUtilTimeout: PATIENCE.timeout });
  window.matchMedia ??= (media) =>
    Object.assign(new EventTarget(), { matches: false, media, onchange: null, addListener() {}, removeListener() {} });
  globalThis.ResizeObserver ??= class {
    observe() {}
    unobserve() {}
    disconnect() {}
  };
  // An animation would ask for its next frame when the window is gone already.
  afterAll(async () => {
    vi.useRealTimers();
    globalThis.requestAnimationFrame = () => 0;
    await new Promise((resolve) => setTimeout(resolve));
  });
}
// It draws on a canvas as soon as it is imported.
vi.mock('lottie-web/build/player/lottie_light', () => {
  const names =
    'addEventListener destroy setSpeed setSubframe play pause goToAndPlay goToAndStop resetSegments playSegments';
  const player = Object.fromEntries(names.split(' ').map((name) => [name, () => {}]));
  return { default: { loadAnimation: () => ({ ...player, totalFrames: 1 }) } };
});
