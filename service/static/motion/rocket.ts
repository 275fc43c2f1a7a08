import { put } from '../art/kit.ts';
import { rocket, rocketFlame } from '../art/shapes.ts';
import type { Key, Layer } from './film.ts';

/** A rocket that flies as its rig does, with a flickering flame; `fire` says from which frame on it burns. */
export function flyingRocket(size: number, rig: Layer, frames: number, fire = 0): Layer[] {
  const nozzle: [number, number] = [0, size * 0.34];
  const flicker = Array.from(
    { length: Math.floor((frames - fire) / 4) + 1 },
    (_, i): Key => [fire + i * 4, i % 2 ? [0.9, 1.3] : [1.05, 0.9], 'even'],
  );
  // The last flame is the first one again, so that a loop has no seam.
  flicker.push([frames, [1.05, 0.9]]);
  const keys = flicker.filter(([frame], i, all) => i === 0 || frame > (all[i - 1]?.[0] ?? -1));
  const base: Layer = { name: 'rig', ...rig };
  return [
    base,
    {
      name: 'flame',
      on: base,
      art: put(rocketFlame(), 0, 0, size),
      pin: nozzle,
      at: nozzle,
      size: fire ? [[0, 0, 'jump'], ...keys] : keys,
    },
    { name: 'rocket', on: base, art: put(rocket(), 0, 0, size) },
  ];
}
