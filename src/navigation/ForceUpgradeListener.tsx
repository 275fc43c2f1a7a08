import { useEffect, useEffectEvent } from 'react';
import { useAppSelector } from '../store/hooks';

/** Opens the upgrade card once for each run of answers that demand a newer app. */
export function ForceUpgradeListener({ openUpgradeModal }: { openUpgradeModal: () => void }) {
  const demanded = useAppSelector((state) => state.upgrade);
  const open = useEffectEvent(openUpgradeModal);
  useEffect(() => {
    if (demanded) open();
  }, [demanded]);
  return null;
}
