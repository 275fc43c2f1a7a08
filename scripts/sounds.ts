/** Makes the sounds of the daily practice: a calm loop for the night sky, and a tap on a planet. ffmpeg packs them. */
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

for (const [name, seconds, notes] of [
  ['numdojo_background', 16, sky],
  ['numdojo_planet_tap', 0.4, tap],
] as const) {
  const input = `-y -loglevel error -f s16le -ar ${RATE} -ac 1 -i -`.split(' ');
  const made = spawn('ffmpeg', [...input, '-b:a', '48k', `${FOLDER}${name}.mp3`], {
    stdio: ['pipe', 'inherit', 'inherit'],
  });
  made.stdin.end(samples(seconds, notes));
  await new Promise((done) => made.on('close', done));
}
