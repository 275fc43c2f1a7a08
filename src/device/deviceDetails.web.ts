/*
 * Describes the browser by its user agent and its window's present size.
 */
import type { DeviceDetails } from './deviceDetails.types';
import { platform } from './platform.web';

/**
 * The shorter side decides, so turning the device changes nothing: 1024 by 500 is a handset.
 */
const isWide = () => Math.min(window.innerWidth, window.innerHeight) >= 600;

export const deviceDetails = (): DeviceDetails => ({
  brand: 'Browser',
  model: /(Firefox|Edg|Chrome|Safari)\/[\d.]+/.exec(navigator.userAgent)?.[0] ?? '',
  systemVersion: platform.version(),
  deviceType: isWide() ? 'Tablet' : 'Handset',
});
