import { useEffect, useState } from 'react';
import { trackDebug } from '../analytics';
import { files } from '../device/files';
import { askAfterBreak } from '../utils/afterBreak';
import { TovLRUCache } from './file-cache/TovLRUCache';

/** `op` is the last frame, `fr` the number of frames in a second. */
export type LottieDocument = { op: number; fr: number };

type Attempt = {
  /** Whether the component still wants it. */
  isWanted: () => boolean;
  /** Takes one of the tries that are left. */
  mayTryAgain: () => boolean;
};

async function load(url: string, { isWanted, mayTryAgain }: Attempt): Promise<LottieDocument | null> {
  const report = (message: string, error: unknown) => {
    if (isWanted()) trackDebug(message, { errorMesssage: (error as Error).message });
  };
  let path = TovLRUCache().getCachedFilePath(url);
  do {
    try {
      path ??= (await TovLRUCache().downloadFile(url))[0];
    } catch (error) {
      report('useRemoteLottie download exception', error);
      return null;
    }
    if (!path) continue;
    try {
      return JSON.parse(await files.read(path));
    } catch (error) {
      report('useRemoteLottie load json exception', error);
      path = null;
    }
  } while (isWanted() && mayTryAgain());
  return null;
}

/** An animation from its address, by way of the files kept on the phone; null until it is here. */
export function useRemoteLottie({ url }: { url: string }) {
  if (!url) throw new Error('URL is not proided');
  const [loaded, setLoaded] = useState<{ url: string; json: LottieDocument | null }>();
  const [again, setAgain] = useState(0);
  useEffect(() => {
    let wanted = true;
    let stopWaiting: (() => void) | undefined;
    let triesLeft = 3;
    const mayTryAgain = () => {
      triesLeft -= 1;
      return triesLeft >= 0;
    };
    load(url, { isWanted: () => wanted, mayTryAgain }).then((json) => {
      if (!wanted) return;
      setLoaded({ url, json });
      if (!json) stopWaiting = askAfterBreak(() => setAgain(again + 1), again === 0);
    });
    return () => {
      wanted = false;
      stopWaiting?.();
    };
  }, [url, again]);
  return { json: loaded?.url === url ? loaded.json : null };
}
