import production from '../settings/production.json' with { type: 'json' };

/** The settings of this build, as `npm run phone` hands them over; a project written without them has production's hosts. */
export const settingsText = process.env.EXPO_PUBLIC_SETTINGS;

export const settings: Record<string, string> = { ...production, ...JSON.parse(settingsText || '{}') };

export const { BUILD_TYPE = 'DEBUG' } = process.env;
