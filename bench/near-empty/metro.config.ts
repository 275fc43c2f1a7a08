/*
 * Gives Metro Expo's default settings, with the project's root two folders up.
 */
import { resolve } from 'node:path';
import { getDefaultConfig } from 'expo/metro-config';

export default getDefaultConfig(resolve(import.meta.dirname, '../..'));
