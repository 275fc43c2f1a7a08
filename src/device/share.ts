/*
 * Hands texts and files to react-native-share and drops its results: callers learn only of the end
 * or a failure.
 */
import { Platform } from 'react-native';
import Native, { Social } from 'react-native-share';
import type { Share } from './share.types';

export const share: Share = {
  // `failOnCancel: false` lets a closed sheet resolve instead of reject.
  open: async ({ text, file, type }) =>
    void (await Native.open({ message: text, url: file, type, failOnCancel: false })),
  whatsApp: async (file, type) => void (await Native.shareSingle({ social: Social.Whatsapp, url: file, type })),
  hasWhatsApp: async () => Platform.OS === 'android' && (await Native.isPackageInstalled('com.whatsapp')).isInstalled,
};
