/**
 * Makes the sounds of the daily practice: a calm loop for the night sky, a tap on a planet, and for the results numbers
 * that run up and a star that pops. ffmpeg packs them.
 */
import { spawn } from 'node:child_process';

const RATE = 22_050;
const FOLDER = new URL('../src/sounds/', import.meta.url).pathname;
const tone = (step: number) => 220 * 2 ** (step / 12);

type Note = { at: number; lasts: number; pitch: number; volume: number };

/** Soft bells: a sine with a little of its octave, which fades away. */
function samples(seconds: number, notes: Note[]) {
  const data = Buffer.alloc(2 * RATE * seconds);
  for (let i = 0; i < RATE * seconds; i++) {
    const now = i / RATE;
    let sum = 0;
    for (const { at, lasts, pitch, volume } of notes) {
      const passed = now - at;
      if (passed < 0 || passed > lasts) continue;
      const swell = Math.min(1, passed / 0.03) * (1 - passed / lasts) ** 2;
      sum += volume * swell * (Math.sin(2 * Math.PI * pitch * passed) + 0.3 * Math.sin(4 * Math.PI * pitch * passed));
    }
    data.writeInt16LE(Math.round(32_000 * Math.max(-1, Math.min(1, sum))), 2 * i);
  }
  return data;
}

const CHORDS = [
  [0, 7, 16],
  [-3, 9, 12],
  [-7, 5, 12],
  [-5, 7, 14],
];
const sky: Note[] = CHORDS.flatMap((chord, bar) => [
  ...chord.map((step) => ({ at: 4 * bar, lasts: 4, pitch: tone(step - 12), volume: 0.16 })),
  ...[0, 1, 2, 1, 2, 1].map((note, i) => ({
    at: 4 * bar + 0.6 * i,
    lasts: 1.6,
    pitch: tone((chord[note] ?? 0) + 12),
    volume: 0.09,
  })),
]);
const tap: Note[] = [
  { at: 0, lasts: 0.25, pitch: tone(19), volume: 0.4 },
  { at: 0.06, lasts: 0.3, pitch: tone(24), volume: 0.4 },
];
/** As long as the numbers run, two octaves up, and a chord where they stop. */
const RUN = 1.2;
const countdown: Note[] = [
  ...Array.from({ length: 12 }, (_, i) => ({
    at: (i * RUN) / 12,
    lasts: 0.16,
    pitch: tone(12 + 12 * Math.floor(i / 5) + ([0, 2, 4, 7, 9][i % 5] ?? 0)),
    volume: 0.35,
  })),
  ...[36, 40, 43].map((step) => ({ at: RUN, lasts: 0.7, pitch: tone(step), volume: 0.2 })),
];
const popup: Note[] = [
  { at: 0, lasts: 0.07, pitch: tone(12), volume: 0.5 },
  { at: 0.04, lasts: 0.2, pitch: tone(31), volume: 0.4 },
  { at: 0.07, lasts: 0.17, pitch: tone(36), volume: 0.25 },
];

for (const [name, seconds, notes] of [
  ['numdojo_background', 16, sky],
  ['numdojo_planet_tap', 0.4, tap],
  ['numdojo_number_countdown', 2, countdown],
  ['numdojo_popup_sound', 0.24, popup],
] as const) {
  const input = `-y -loglevel error -f s16le -ar ${RATE} -ac 1 -i -`.split(' ');
  const made = spawn('ffmpeg', [...input, '-b:a', '48k', `${FOLDER}${name}.mp3`], {
    stdio: ['pipe', 'inherit', 'inherit'],
  });
  made.stdin.end(samples(seconds, notes));
  await new Promise((done) => made.on('close', done));
}
