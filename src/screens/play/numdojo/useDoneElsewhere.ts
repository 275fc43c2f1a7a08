import { useEffect, useEffectEvent, useRef } from 'react';
import { appState } from '../../../device/appState';
import { useCancellablePromise } from '../../../hooks/useCancellablePromise';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import type { PracticeTask } from '../../../store/resources/records/practice';
import { get } from '../../../store/resources/tasks';
import { isDone } from './tasks';

/** What has become of the tasks, by their places. */
export type Answers = readonly (Partial<PracticeTask> | undefined)[];

/**
 * While this phone is out of sight, another one may play on: whoever played the same again would be paid twice. Gives what
 * tells whether that may have happened since the tasks were last looked at.
 */
export function useDoneElsewhere(
  tasks: readonly PracticeTask[],
  isInGame: boolean,
  onFound: (answers: Answers) => void,
) {
  const dispatch = useAppDispatch();
  const isConnected = useAppSelector(({ connection }) => connection.connected);
  const { cancellablePromise } = useCancellablePromise();
  const isDue = useRef(false);
  const isUnsure = useRef(false);
  const tell = useEffectEvent((found: Answers) => {
    // A game that has begun meanwhile is not taken away.
    if (isInGame) isDue.current = true;
    else if (found.some(Boolean)) onFound(found);
    isUnsure.current = isDue.current;
  });
  const look = useEffectEvent(() => {
    if (!isDue.current || isInGame) return;
    isDue.current = false;
    const answers = tasks.map(async (task) => {
      if (isDone(task)) return undefined;
      const record = await dispatch(get(task.id));
      // Phones wake before their network.
      if (!record?.isProcessed) isDue.current = true;
      return record?.data && isDone(record.data) ? record.data : undefined;
    });
    cancellablePromise(Promise.all(answers)).then(
      (found) => tell(found),
      () => {},
    );
  });
  useEffect(
    () =>
      appState.subscribe((state) => {
        isDue.current = true;
        isUnsure.current = true;
        if (state === 'active') look();
      }),
    [],
  );
  useEffect(() => {
    if (isConnected && !isInGame) look();
  }, [isConnected, isInGame]);
  return () => isUnsure.current;
}
