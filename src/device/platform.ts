import { Platform } from 'react-native';
import type { OS, Platform as Phone } from './platform.types';

export const platform: Phone = {
  os: () => Platform.OS as OS,
  // Android's `Version` is the number of its interface (34), not of its release (14).
  version: () => (Platform.OS === 'android' ? Platform.constants.Release : String(Platform.Version)),
};
