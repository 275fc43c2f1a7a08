/*
 * Reads the device's details, keeping one object from draw to draw.
 */
import { deviceDetails } from '../device/deviceDetails';

export function useDeviceDetails() {
  'use memo';
  return deviceDetails();
}
