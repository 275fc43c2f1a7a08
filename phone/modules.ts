import { NOON } from '../e2e/served.ts';
import type { Storage } from './host/modules.ts';
import { startPhone } from './phone.ts';

const FIRST = '\n__d(function';
const RAN = 'A module runs';
const TELL = `
__d = ((define) => (run, ...rest) =>
  define(function (...args) {
    nativeLoggingHook('${RAN}', 0);
    return run.apply(this, args);
  }, ...rest))(__d);`;

/** The same scripts, which write a line into the phone's log for each module that runs. */
export const telling = (script: string) => script.replace(FIRST, () => TELL + FIRST);

type Start = {
  /** What runs: see `telling`. */
  script: string;
  text: string;
  storage?: Storage;
  /** Called as soon as the text is drawn, though it may still fade in. */
  seen?: () => void;
};

/** Opens the app on an Android phone, and counts the modules that run until this text is drawn. */
export async function modulesUntil({ script, text, storage, seen }: Start) {
  let modules = 0;
  const phone = startPhone({
    script,
    os: 'android',
    now: NOON,
    storage,
    drawn() {
      if (modules > 0 || phone.find(text).state === 'not there') return;
      seen?.();
      modules = phone.logs.filter((line) => line === RAN).length;
    },
  });
  await phone.see(text);
  phone.stop();
  return modules;
}
