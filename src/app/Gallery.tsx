import { lazy, Suspense } from 'react';
import { galleryAsked } from '../device/pageAddress';
import { fetchScreens } from '../navigation/later/later';

const Page = lazy(() => fetchScreens().then(({ galleryPage }) => ({ default: galleryPage() })));

const AskedGallery = () => (
  <Suspense fallback={null}>
    <Page name={galleryAsked ?? 'all'} />
  </Suspense>
);

/** In place of the app. Phones and production builds never ask. */
export const Gallery = galleryAsked ? AskedGallery : null;
