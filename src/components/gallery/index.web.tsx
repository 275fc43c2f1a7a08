import { lazy, Suspense } from 'react';
import { galleryAsked } from '../../device/pageAddress';

const Page = lazy(() => import('./GalleryPage').then(({ GalleryPage }) => ({ default: GalleryPage })));

const AskedGallery = () => (
  <Suspense fallback={null}>
    <Page name={galleryAsked ?? 'all'} />
  </Suspense>
);

/** In place of the app. Production builds never ask. */
export const Gallery = galleryAsked ? AskedGallery : null;
