import type { ComponentType } from 'react';

/** Phones have the app's own page of components, and nothing of this one. */
export const galleryPage = (): ComponentType<{ name: string }> => () => null;
