import type { PracticeTask } from '../../../store/resources/records/practice';

export const isDone = ({ submitted_on_ts: time }: Pick<PracticeTask, 'submitted_on_ts'>) =>
  time !== undefined && time !== null;

/** The number of tasks, where the fuel station is, when all are done. */
export function getFirstIncompletedTaskIndex(tasks: readonly PracticeTask[]): number {
  const open = tasks.findIndex((task) => !isDone(task));
  return open < 0 ? tasks.length : open;
}
