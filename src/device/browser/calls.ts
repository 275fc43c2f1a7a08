import { isTrial } from './address';

export type Call = { call: string; args: unknown[] };

const KEPT = 10_000;
const calls: Call[] = [];

/** As the phone would get it: later changes to an object don't rewrite the past. */
function copy(args: unknown[]): unknown[] {
  try {
    return JSON.parse(JSON.stringify(args));
  } catch {
    return args.map(String);
  }
}

/** Notes a call to the phone or to a vendor, for `window.device.calls()`. */
export function record(call: string, ...args: unknown[]) {
  if (!isTrial) return;
  calls.push({ call, args: copy(args) });
  if (calls.length > KEPT) calls.shift();
}

export const recorded = () => [...calls];
