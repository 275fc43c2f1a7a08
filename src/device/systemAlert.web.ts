/*
 * Uses the browser's own alert, which holds up the page's scripts until closed.
 */
import type { SystemAlert } from './systemAlert.types';

export const systemAlert: SystemAlert = (title) => globalThis.alert(title);
