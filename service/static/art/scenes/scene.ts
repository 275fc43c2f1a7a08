import { art, disc, glyph, put } from '../kit.ts';

/** The inside of a picture of that width and height. */
export type Scene = (width: number, height: number) => string;

export const sign =
  (name: string, color: string, share = 1): Scene =>
  (w, h) =>
    glyph(name, w / 2, h / 2, Math.min(w, h) * share, color);

export const object =
  (name: string, share = 1): Scene =>
  (w, h) =>
    art(name, w / 2, h / 2, Math.min(w, h) * share);

/** An own drawing, made on a square of 100 points. */
export const own =
  (body: () => string, share = 1): Scene =>
  (w, h) =>
    put(body(), w / 2, h / 2, Math.min(w, h) * share);

/** A sign on a round ground. */
export const badge =
  (name: string, ground: string, color = '#FFFFFF', share = 0.62): Scene =>
  (w, h) =>
    disc(w / 2, h / 2, Math.min(w, h) / 2, ground) + glyph(name, w / 2, h / 2, Math.min(w, h) * share, color);
