import type { ComponentType } from 'react';
import { GalleryPage } from '../../components/gallery/GalleryPage';
import { InsufficientAttempts } from '../../screens/play/numdojo/InsufficientAttemptsModal';

/** It lies with the screens: what two files share, the page would load at its start. */
export const galleryPage = (): ComponentType<{ name: string }> => {
  const more = [{ name: 'InsufficientAttempts', Example: InsufficientAttempts }];
  return ({ name }) => <GalleryPage name={name} more={more} />;
};
