/*
 * Builds the app's storage on the browser's `textStore`, under `storage/`.
 */
import { textStore } from './browser/textStore';

export const storage = textStore('storage/');
