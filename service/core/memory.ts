import { chats } from '../families/chats.ts';
import { makeData } from '../families/index.ts';
import { todayAt } from '../families/today.ts';
import type { Played } from '../families/worksheets.ts';
import { Hub } from '../messaging/hub.ts';
import { Clock } from './clock.ts';
import { Log } from './log.ts';
import { HERE } from './origins.ts';
import { Sessions } from './sessions.ts';
import { SetAnswers } from './setAnswers.ts';

/** All that a service holds while it runs. */
export const makeMemory = (start?: string | number | Date) => {
  const clock = new Clock(start);
  const hub = new Hub(clock);
  chats(todayAt(clock.now()), hub);
  return {
    clock,
    data: makeData(clock.now()),
    sessions: new Sessions(),
    answers: new SetAnswers(),
    log: new Log(),
    hub,
    /** Pictures that were sent to the service, by their path. */
    uploads: new Map<string, File>(),
    /** What the worksheet page keeps, by session. */
    played: new Map<string, Played>(),
    /** Counts what the service itself makes, for new ids. */
    made: 0,
  };
};
export type Memory = ReturnType<typeof makeMemory>;

/** Keeps what was sent, and tells the address that it has from now on. */
export const keepUpload = (memory: Memory, file: File) => {
  const path = `/media/uploads/${newId(memory, 'pic')}`;
  memory.uploads.set(path, file);
  return HERE + path;
};

export const newId = (memory: Memory, kind: string) => {
  memory.made += 1;
  return `${kind}-${900 + memory.made}`;
};
