import { useEffect, useState } from 'react';
import { uuid1 } from '../device/random';
import type { PipeId } from '../routes/define';
import { useAppDispatch, useAppSelector } from '../store/hooks';
import { deleteData, setData } from '../store/slices/dataPipe';

type Options<Value> = {
  /** Starts the pipe, unless it holds something already. */
  value?: Value;
  uuid?: PipeId<Value>;
  /** Whether the pipe ends with this component. */
  cleanup?: boolean;
};

/** Hands a value between a screen and the sheet it opens: the opener passes `uuid` on, both read and update. */
export function useDataPipe<Value>({ value, uuid, cleanup = false }: Options<Value>) {
  const dispatch = useAppDispatch();
  const [id] = useState<PipeId<Value>>(() => uuid || uuid1());
  const isStarted = useAppSelector(({ dataPipe }) => id in dataPipe);
  const held = useAppSelector(({ dataPipe }) => dataPipe[id]) as Value | undefined;
  const [update] = useState(() => (next: Value) => void dispatch(setData(id, next)));

  useEffect(() => {
    // 0 is a value: the grade of a child in kindergarten.
    if (value !== undefined && value !== null && !isStarted) update(value);
  }, [value, isStarted, update]);
  useEffect(() => {
    if (!cleanup) return;
    return () => void dispatch(deleteData(id));
  }, [cleanup, dispatch, id]);
  return { uuid: id, update, value: isStarted ? held : value };
}
