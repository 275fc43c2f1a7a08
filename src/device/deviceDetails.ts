import { brand, DeviceType, deviceType, modelName, osVersion } from 'expo-device';
import type { DeviceDetails } from './deviceDetails.types';

export const deviceDetails = (): DeviceDetails => ({
  brand: brand ?? '',
  model: modelName ?? '',
  systemVersion: osVersion ?? '',
  deviceType: DeviceType[deviceType ?? DeviceType.UNKNOWN],
});
