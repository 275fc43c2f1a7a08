import type { ComponentType } from 'react';

/** It lies with the screens: what two files share, the page would load at its start. */
export const galleryPage = (): ComponentType<{ name: string }> => {
  const { GalleryPage } =
    require('../../components/gallery/GalleryPage') as typeof import('../../components/gallery/GalleryPage');
  const { InsufficientAttempts } =
    require('../../screens/play/numdojo/InsufficientAttemptsModal') as typeof import('../../screens/play/numdojo/InsufficientAttemptsModal');
  const more = [{ name: 'InsufficientAttempts', Example: InsufficientAttempts }];
  return ({ name }) => <GalleryPage name={name} more={more} />;
};
