import { asked } from './browser/address';
import { record } from './browser/calls';
import { events } from './browser/events';
import type { Links } from './links.types';

export const links: Links = {
  initial: async () => asked('link'),
  subscribe: events.link.subscribe,
  // Recorded only: other apps and their pages are not the browser's to show.
  open: async (url) => record('links.open', url),
};
