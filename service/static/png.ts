/*
 * Writes a PNG by hand, chunk after chunk, with one byte for each pixel.
 */
import { crc32, deflateSync } from 'node:zlib';

const chunk = (name: string, data: Uint8Array) => {
  // The checksum covers the name and the data, but not the length in front of them.
  const body = Buffer.concat([Buffer.from(name), data]);
  const out = Buffer.alloc(body.length + 8);
  out.writeUInt32BE(data.length, 0);
  body.copy(out, 4);
  out.writeUInt32BE(crc32(body), body.length + 4);
  return out;
};

const SIGNATURE = Buffer.from([0x89, 0x50, 0x4e, 0x47, 0x0d, 0x0a, 0x1a, 0x0a]);

/** A picture of few colours: `colourAt` names the palette's entry of each pixel, of which the first is clear. */
export function png(
  width: number,
  height: number,
  palette: [number, number, number][],
  colourAt: (x: number, y: number) => number,
) {
  const head = Buffer.alloc(13);
  head.writeUInt32BE(width, 0);
  head.writeUInt32BE(height, 4);
  // Eight bits a pixel, colours from a palette, not interlaced.
  head.set([8, 3, 0, 0, 0], 8);
  // Each row has one byte more in front, which stays 0: no filter. So pixel x sits at 1 + x.
  const rows = Buffer.alloc((width + 1) * height);
  for (let y = 0; y < height; y += 1) for (let x = 0; x < width; x += 1) rows[y * (width + 1) + 1 + x] = colourAt(x, y);
  return Buffer.concat([
    SIGNATURE,
    chunk('IHDR', head),
    chunk('PLTE', Buffer.from(palette.flat())),
    chunk('tRNS', Buffer.of(0)),
    chunk('IDAT', deflateSync(rows)),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}
