import { useEffect, useState } from 'react';
import { trackDebug } from '../analytics';
import { IS_PRODUCTION_BUILD } from '../constants/config';
import { attribution } from '../device/attribution';
import { platform } from '../device/platform';

export type AppsFlyerParams = { appsflyer_id?: string; mob_device_platform?: 'ANDROID' | 'IOS' };

/** What a sign-up or a booking tells about the installation, as soon as it is known. Test builds tell nothing. */
export function useAppsFlyerParams(): AppsFlyerParams {
  const [id, setId] = useState<string | null>(null);
  useEffect(() => {
    if (!IS_PRODUCTION_BUILD) return;
    attribution.id().then(
      (uid) => {
        trackDebug('appsflyer getAppsFlyerUID callback', { uid });
        setId(uid);
      },
      () => {},
    );
  }, []);
  return id ? { appsflyer_id: id, mob_device_platform: platform.os() === 'ios' ? 'IOS' : 'ANDROID' } : {};
}
