/** What the route's parameter `screen` can be. */
export const SCREENS = {
  simple: { title: 'Simple Screen' },
  'scroll-view': { title: 'Scroll View Screen' },
  'flat-list': { title: 'Flat List Screen' },
  'section-list': { title: 'Section List Screen' },
  'web-view': { title: 'Web View Screen' },
} as const;

export type ScreenName = keyof typeof SCREENS;
