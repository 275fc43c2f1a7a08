/*
 * Joins the system's links with those of tapped pushes on Android into one subscription, whose end
 * stops both, and opens addresses through the system.
 */
import { Linking, Platform } from 'react-native';
import type { Links } from './links.types';
import { onTappedLink } from './pushes';

export const links: Links = {
  initial: async () => (await Linking.getInitialURL()) ?? null,
  subscribe(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    const stop = Platform.OS === 'android' ? onTappedLink(listener) : undefined;
    return () => {
      subscription.remove();
      stop?.();
    };
  },
  open: async (url) => void (await Linking.openURL(url)),
};
