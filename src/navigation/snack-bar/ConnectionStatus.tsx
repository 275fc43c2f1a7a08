/*
 * Keeps watchConnection subscribed to the store while mounted, and draws nothing itself.
 */
import { useEffect } from 'react';
import { useAppStore } from '../../store/hooks';
import { watchConnection } from './watchConnection';

export function ConnectionStatus() {
  const store = useAppStore();
  useEffect(() => watchConnection(store), [store]);
  return null;
}
