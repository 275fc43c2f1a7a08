import { useState } from 'react';
import { shallowEqual } from 'react-redux';
import { useAppDispatch, useAppSelector } from '../store/hooks';
import { type ResourceRecord, store } from '../store/requests';
import type { ListKey, ListOf, ParamsOf } from '../store/requests/resourceTypes';
import { resources } from '../store/resources';
import { type Readers, useResourceList } from './useResource';

/**
 * A list that is read a window at a time, the newest first. `known` is a former newest one, if it is to be shown until the
 * service has answered for today's.
 */
export function useResourcePages<Key extends ListKey, Window extends object>(
  key: Key,
  newest: Window,
  paramsOf: (window: Window) => ParamsOf<Key>,
  known = newest,
) {
  const dispatch = useAppDispatch();
  const [windows, setWindows] = useState([known]);
  const first = useResourceList(key, paramsOf(newest), { reads: 'once' });
  const pages = useAppSelector(
    (state) => windows.map((window) => store.getAll(state[key], paramsOf(window)) as ResourceRecord<ListOf<Key>>),
    shallowEqual,
  );

  const [latest = newest] = windows;
  // Read anew, it is what the older ones follow: those are read again, too, when somebody gets there.
  if (first.isProcessing && windows.length > 1) setWindows([latest]);
  // A phone may wake before its network: what was known stays until there is an answer.
  const { isProcessed, isProcessingFailed, __CODE__: code } = first.resource;
  const isAnswered = isProcessed || (isProcessingFailed && code !== -1);
  if (!shallowEqual(latest, newest) && (isAnswered || !pages[0]?.data)) setWindows([newest]);

  return {
    first,
    windows,
    pages,
    /** Reads this window, which follows the first `kept` ones. */
    read: (window: Window, kept: number) => {
      setWindows([...windows.slice(0, kept), window]);
      dispatch((resources[key] as Readers).getAll(paramsOf(window)));
    },
  };
}
