import { Linking } from 'react-native';
import type { Links } from './links.types';

export const links: Links = {
  initial: async () => (await Linking.getInitialURL()) ?? null,
  subscribe(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  open: async (url) => void (await Linking.openURL(url)),
};
