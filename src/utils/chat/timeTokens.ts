import { clock } from '../../device/clock';

/** A moment as the messaging service counts it: in steps of 100 ns. It has more digits than a number holds exactly. */
export type TimeToken = string | number;

/** Stands for "nothing seen yet": 5 March 2019, before the first chat. */
export const INIT_TT = 15518041524300252;

const STEPS_PER_SECOND = 10_000_000;

/** A moment of the phone's own clock, in whole seconds. */
export const tokenAt = (date: Date) => Math.floor(date.getTime() / 1000) * STEPS_PER_SECOND;
export const tokenNow = () => tokenAt(clock.now());

export const dateOf = (token: TimeToken) => new Date(Math.round(Number(token) / STEPS_PER_SECOND) * 1000);
const twoDigits = (value: number) => String(value).padStart(2, '0');

/** "05-03-2019", in the phone's zone. Written by hand: it is asked for every message of a long chat. */
export function getDateFromTimeToken(token: TimeToken) {
  const date = dateOf(token);
  return `${twoDigits(date.getDate())}-${twoDigits(date.getMonth() + 1)}-${date.getFullYear()}`;
}

/** One that was kept as a number has lost its last digit. */
export const isSameToken = (one: TimeToken, other: TimeToken) =>
  typeof one === typeof other ? one === other : Number(one) === Number(other);

/** To the last digit: below 0 when the first is the older one. */
export function compareTokens(one: TimeToken, other: TimeToken) {
  const a = String(one);
  const b = String(other);
  if (a.length !== b.length) return a.length - b.length;
  return a < b ? -1 : Number(a > b);
}

export const tokenAfter = (token: TimeToken) => String(BigInt(token) + 1n);
