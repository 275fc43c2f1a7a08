import { webBuild } from '../scripts/webBuild.ts';

/** Journeys run on the built app; nothing happens when it is up to date. */
export default async () => void (await webBuild(console.log));
