/**
 * Each lock answers with a promise, so callers can await it.
 */
export type Orientation = { lockPortrait(): Promise<void>; lockLandscape(): Promise<void> };
