import type { Unsubscribe } from './events.types';

export type Links = {
  /** The address that opened the closed app. */
  initial(): Promise<string | null>;
  subscribe(listener: (url: string) => void): Unsubscribe;
  /** Hands the address to the system. What may be opened is the caller's to check. */
  open(url: string): Promise<void>;
};
