import { afterAll, vi } from 'vitest';

// What jsdom lacks and the web builds of the libraries ask for.
if (typeof window !== 'undefined') {
  const { configure } = await import('@testing-library/react');
  // Waits end what hangs, and measure nothing.
  configure({ asyncUtilTimeout: 60_000 });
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
  const names = 'addEventListener destroy setSpeed play pause goToAndPlay goToAndStop resetSegments playSegments';
  const player = Object.fromEntries(names.split(' ').map((name) => [name, () => {}]));
  return { default: { loadAnimation: () => ({ ...player, totalFrames: 1 }) } };
});
