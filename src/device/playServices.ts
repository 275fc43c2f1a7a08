/*
 * Asks the native module about Google Play services on Android; elsewhere the answer is false.
 */
import { Platform } from 'react-native';
import { android } from '../../modules/tovalen';
import type { PlayServices } from './signIn.types';

export const playServices: PlayServices = {
  available: async () => Platform.OS === 'android' && android.utils().isGooglePlayServicesAvailable(),
};
