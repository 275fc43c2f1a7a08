import { type PropsWithChildren, useEffect, useState } from 'react';
import { storage } from '../../device/storage';
import { createCacheDir, INDEX_KEY, TovLRUCache } from './TovLRUCache';

/** An index that can't be read costs the downloads, not the start. */
async function loadIndex() {
  createCacheDir();
  try {
    const index = await storage.get(INDEX_KEY);
    if (index) TovLRUCache().load(index);
  } catch {}
}

/** Draws the app as soon as it is known which files are here. */
export function TovLRUCacheProvider({ children }: PropsWithChildren) {
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    loadIndex().then(() => setReady(true));
  }, []);
  return isReady ? children : null;
}
