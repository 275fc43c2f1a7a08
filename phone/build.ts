import { phoneBuild } from '../scripts/phoneBuild.ts';

/** Nothing happens when the build is up to date. */
export default () => phoneBuild(console.log);
