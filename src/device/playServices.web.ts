/*
 * Answers true while the browser plays Android, false for iOS.
 */
import { platform } from './platform.web';
import type { PlayServices } from './signIn.types';

export const playServices: PlayServices = { available: async () => platform.os() === 'android' };
