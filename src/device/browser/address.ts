/** The address the page was opened with, read once: a later change of it changes nothing. */
const query = new URLSearchParams(globalThis.location?.search ?? '');

/** What this browser build was made as. */
const settings: { BUILD_TYPE?: string } = JSON.parse(process.env.EXPO_PUBLIC_SETTINGS || '{}');
const builtAs = settings.BUILD_TYPE ?? 'DEBUG';

/** False in a production build for the web: nothing plays the phone there, and the address says nothing. */
export const isTrial = builtAs !== 'PRODUCTION';

/** `?gallery` is short for this: the components' page lies behind a sign-in, and a link leads there. */
const GALLERY: Record<string, string> = { as: 'par-1', child: 'st-101', links: 'on', link: 'pendra:///stories' };
const meant = (key: string) => (query.get('gallery') === '' && GALLERY[key]) || null;

export const asked = (key: string) => (isTrial ? (query.get(key) ?? meant(key)) : null);

const TYPES = ['DEBUG', 'NIGHTLY', 'PRODUCTION'];
const askedBuild = asked('build')?.toUpperCase() ?? '';
export const buildType = TYPES.includes(askedBuild) ? askedBuild : builtAs;
