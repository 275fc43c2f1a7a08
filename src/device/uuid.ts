const hex = (bytes: Uint8Array) => Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');

const inGroups = (digits: string) => digits.replace(/^(.{8})(.{4})(.{4})(.{4})(.{12})$/, '$1-$2-$3-$4-$5');

function stamp(bytes: Uint8Array, version: number) {
  bytes[6] = ((bytes[6] ?? 0) & 0x0f) | (version << 4);
  bytes[8] = ((bytes[8] ?? 0) & 0x3f) | 0x80;
  return inGroups(hex(bytes));
}

/** Version 4, from 16 random bytes. */
export const randomUuid = (random: Uint8Array) => stamp(random, 4);

const FROM_1582_TO_1970 = 122_192_928_000_000_000n;
let last = 0n;

/** Version 1: the time in steps of 100 ns since 1582, and a random node, as no app may read the phone's address. */
export function timeUuid(milliseconds: number, random: Uint8Array) {
  const time = BigInt(Math.trunc(milliseconds)) * 10_000n + FROM_1582_TO_1970;
  last = time > last ? time : last + 1n;
  const digits = last.toString(16).padStart(16, '0');
  const order = digits.slice(8) + digits.slice(4, 8) + digits.slice(0, 4);
  for (let i = 0; i < 8; i++) random[i] = Number.parseInt(order.slice(i * 2, i * 2 + 2), 16);
  // The mark of a node that is no network card's.
  random[10] = (random[10] ?? 0) | 0x01;
  return stamp(random, 1);
}
