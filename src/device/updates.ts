import { checkForUpdateAsync, fetchUpdateAsync, isEnabled, setExtraParamAsync } from 'expo-updates';
import { android } from '../../modules/tovalen';
import type { Updates } from './push.types';

async function look(deploymentKey: string) {
  if (!isEnabled || __DEV__) return;
  await setExtraParamAsync('deployment-key', deploymentKey);
  const { isAvailable, isRollBackToEmbedded } = await checkForUpdateAsync();
  // What has been fetched runs from the next start on; of a script that was taken back, that it is so.
  if (isAvailable || isRollBackToEmbedded) await fetchUpdateAsync();
}

let looking: Promise<void> | undefined;

export const updates: Updates = {
  checkApp: () => android.updateManager().checkUpdate(),
  checkScript(deploymentKey) {
    // Android tells of a return at the start, too.
    looking ??= look(deploymentKey).finally(() => {
      looking = undefined;
    });
    return looking;
  },
};
