/** The animation's last frame, as the pages count. */
const END = 205;

/** Each page plays its own part of one animation, and then rests on its last frame. */
export const PAGES = [
  {
    first: 0,
    last: 24,
    rate: 30,
    title: 'Learn as you play!',
    text: '500,000+ kids across the world have improved their problem solving skills with Tovalen.',
  },
  {
    first: 77,
    last: 120,
    rate: 60,
    title: 'Train your Brain!',
    text: '50+ Math & Brain games, which adapts by tracking your progress to maximize learning.',
  },
  {
    first: 156,
    last: 205,
    rate: 60,
    title: 'Book a free online class!',
    text: 'Learn Math, as logic and not as rules, from our expert teachers.',
  },
] as const;

/** A stretch of the animation: from and to as progress, the time in milliseconds. */
export type Run = { from: number; to: number; duration: number };

const run = (first: number, last: number, rate: number): Run => ({
  from: first / END,
  to: last / END,
  duration: (1000 / rate) * Math.abs(last - first),
});

export function pageRun(page: number): Run {
  const { first, last, rate } = PAGES[page] ?? PAGES[0];
  return run(first, last, rate);
}

/** What is played between two neighbouring pages: backwards on the way back. */
export function passage(from: number, to: number): Run {
  const [old, next] = [PAGES[from] ?? PAGES[0], PAGES[to] ?? PAGES[0]];
  return to > from ? run(old.last, next.first, 60) : run(old.first, next.last, 60);
}

/** In points a second; a slow drag turns no page. */
const FLING = 500;

export function pageAfter(page: number, velocity: number) {
  if (Math.abs(velocity) <= FLING) return page;
  return Math.min(PAGES.length - 1, Math.max(0, page + (velocity < 0 ? 1 : -1)));
}
