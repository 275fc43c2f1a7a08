/*
 * In the browser a text store made with 'keyStore/' stands in for the phone's.
 */
import { textStore } from './browser/textStore';

export const keyStore = textStore('keyStore/');
