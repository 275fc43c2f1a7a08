import { test } from '../test.ts';

const KITS = ['RNSentry', 'RNAppsFlyer', 'webengageBridge', 'NativeRNFBTurboApp', 'NativeRNFBTurboAnalytics'];

test('the app starts although the kits of all vendors fail', async ({ open }) => {
  const phone = await open({ as: 'par-1', child: 'st-101', buildType: 'PRODUCTION', broken: KITS });
  await phone.press('Account');
  await phone.see('Maya Rao');
});
