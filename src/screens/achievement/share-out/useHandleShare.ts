import { useState } from 'react';
import { type CaptureTarget, onShare, onWhatsapp } from './onShare';

/** WhatsApp may never tell that it is done. */
const LONGEST = 2000;

/** One share at a time, from the press on: by the next drawing a second tap may have come. */
function makeLock(show: (locked: boolean) => void) {
  let locked = false;
  const set = (value: boolean) => {
    locked = value;
    show(value);
  };
  return async (share: () => Promise<void>, longest?: number) => {
    if (locked) return;
    set(true);
    const timer = longest && setTimeout(set, longest, false);
    await share();
    clearTimeout(timer);
    set(false);
  };
}

export function useHandleShare(pointer: CaptureTarget) {
  const [disableShare, setDisableShare] = useState(false);
  const [locked] = useState(() => makeLock(setDisableShare));
  return {
    disableShare,
    handleShare: () => locked(() => onShare(pointer)),
    handleWhatsAppShare: () => locked(() => onWhatsapp(pointer), LONGEST),
  };
}
