import { packWeb } from '../service/core/web.ts';
import { exportApp, keepBuild } from './builds.ts';
import { settingsText } from './settings.ts';

/** Where the browser build lies; two people who try different things at once each name their own. */
export const WEB_BUILD = process.env.WEB_BUILD ?? 'dist/web';

/** The browser build, made anew only when something changed; gives its folder. */
export async function webBuild(say: (line: string) => void = () => {}) {
  const settings = settingsText('local');
  await keepBuild(WEB_BUILD, settings, async (fresh) => {
    say('Building the app...');
    await exportApp(['web'], fresh, settings);
    await packWeb(fresh);
  });
  return WEB_BUILD;
}
