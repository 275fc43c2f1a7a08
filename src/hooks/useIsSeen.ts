import { createContext, useContext } from 'react';

/** Whether the screen around is the one in sight; each screen's frame says so. */
export const Seen = createContext(true);

/** For what moves without end: it rests while its screen is covered. Works outside of screens too. */
export const useIsSeen = () => useContext(Seen);
