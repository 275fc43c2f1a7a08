import { asked } from './browser/address';
import type { SignedInStart } from './pageAddress.types';

/** `?links=on`: links work though this is no production build. */
export const linksForced = asked('links') === 'on';

/** `?as=par-1&child=st-101`, and `&thin` for the least that the service may answer. */
export function signedInStart(): SignedInStart | null {
  const login = asked('as');
  return login ? { login, childId: asked('child'), thin: asked('thin') !== null } : null;
}

/** `?gallery=all`, or the name of one component: the page that shows it in every state. */
export const galleryAsked = asked('gallery');
