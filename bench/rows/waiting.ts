import type { Row } from '../bench.ts';

/** Promised, and not measurable yet. Whoever builds the screen moves its row to a file of its own. */
export const rows: Row[] = [
  { name: 'Signed in: home complete after the splash, slowed 4 times', aim: 300, unit: 'ms', waitsFor: 'home' },
  { name: 'Touch to the next screen, slowed 4 times, data at hand', aim: 200, unit: 'ms', waitsFor: 'home' },
  { name: 'Drawn again by an action that changes nothing shown', aim: 0, unit: 'drawings', waitsFor: 'home' },
];
