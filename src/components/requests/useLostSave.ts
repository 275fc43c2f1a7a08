import { useEffect, useEffectEvent, useState } from 'react';
import type { ResourceRecord } from '../../store/requests';
import { isRefusal } from '../../store/requests/send';

/**
 * A save whose answer was lost may have been done. Once the store knows what was sent, the form goes on as after an answer:
 * there is nothing left in it to save.
 */
export function useLostSave<Sent>(isStored: (sent: Sent) => boolean, goOn: (sent: Sent) => void) {
  const [lost, setLost] = useState<{ sent: Sent }>();
  const isDone = lost !== undefined && isStored(lost.sent);
  const finish = useEffectEvent(() => {
    setLost(undefined);
    if (lost) goOn(lost.sent);
  });
  useEffect(() => {
    if (isDone) finish();
  }, [isDone]);
  return {
    /** Before the next try. */
    forgetLost: () => setLost(undefined),
    noteFailed: (message: string, { __CODE__: code }: ResourceRecord, sent: Sent) => {
      if (!isRefusal(code)) setLost({ sent });
      return message;
    },
  };
}
