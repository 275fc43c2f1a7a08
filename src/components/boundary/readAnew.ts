import { createContext } from 'react';

/** Loads what the screen around shows; its template says how. */
export const ReadAnew = createContext(() => {});
