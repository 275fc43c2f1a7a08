/*
 * Describes the phone from constants of expo-device, so nothing has to be awaited. A missing text
 * becomes an empty one, and a missing type counts as UNKNOWN, which gives "unknown".
 */
import { brand, DeviceType, deviceType, modelName, osVersion } from 'expo-device';
import type { DeviceDetails } from './deviceDetails.types';

/** The service's own words. */
const KINDS = {
  [DeviceType.UNKNOWN]: 'unknown',
  [DeviceType.PHONE]: 'Handset',
  [DeviceType.TABLET]: 'Tablet',
  [DeviceType.DESKTOP]: 'Desktop',
  [DeviceType.TV]: 'Tv',
};

export const deviceDetails = (): DeviceDetails => ({
  brand: brand ?? '',
  model: modelName ?? '',
  systemVersion: osVersion ?? '',
  deviceType: KINDS[deviceType ?? DeviceType.UNKNOWN],
});
