import { checkForUpdateAsync, fetchUpdateAsync, isEnabled, setExtraParamAsync } from 'expo-updates';
import { android } from '../../modules/tovalen';
import type { Updates } from './push.types';

export const updates: Updates = {
  checkApp: () => android.updateManager().checkUpdate(),
  async checkScript(deploymentKey) {
    if (!isEnabled || __DEV__) return;
    await setExtraParamAsync('deployment-key', deploymentKey);
    const { isAvailable } = await checkForUpdateAsync();
    // What has been fetched runs from the next start on.
    if (isAvailable) await fetchUpdateAsync();
  },
};
