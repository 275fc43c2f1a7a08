import type { ComponentType } from 'react';

/** It lies with the screens: what two files share, the page would load at its start. */
export const galleryPage = (): ComponentType<{ name: string }> =>
  require('../../components/gallery/GalleryPage').GalleryPage;
