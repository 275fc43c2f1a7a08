/*
 * Reads or requests the permission through expo-tracking-transparency; `statusOf` puts either
 * answer into the app's own words.
 */
import { getTrackingPermissionsAsync, requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { Platform } from 'react-native';
import type { Tracking, TrackingStatus } from './vendors.types';

type Answer = Awaited<ReturnType<typeof getTrackingPermissionsAsync>>;

function statusOf({ status, canAskAgain }: Answer): TrackingStatus {
  if (Platform.OS !== 'ios' || status === 'granted') return 'authorized';
  if (status === 'undetermined') return 'not-determined';
  // Only a refusal is left here: `canAskAgain` true gives "restricted", false gives "denied".
  return canAskAgain ? 'restricted' : 'denied';
}

export const tracking: Tracking = {
  status: async () => statusOf(await getTrackingPermissionsAsync()),
  ask: async () => statusOf(await requestTrackingPermissionsAsync()),
};
