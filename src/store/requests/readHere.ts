import { createContext } from 'react';
import type { Entry } from './reducer';
import type { ResourceKey } from './resourceTypes';

type Read = { readonly key: ResourceKey; readonly entry: Entry };

/** Takes the record out of the store. Whoever keeps it fresh asks for it again. */
export const FORGET = 'FORGET_RECORD';
export const forget = (read: Read) => ({ type: FORGET, payload: read });

/** What is read within a boundary: when that breaks, one of these records may be the reason. */
export const ReadHere = createContext<Map<string, Read> | null>(null);
