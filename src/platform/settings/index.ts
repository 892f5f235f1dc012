import Constants from 'expo-constants';

import defaults from './defaults.json';

export type BuildSettings = Readonly<typeof defaults>;

/** What the build was made with: see .env.example. Keys that were not set keep their defaults for local work. */
export const buildSettings: BuildSettings = { ...defaults, ...Constants.expoConfig?.extra?.settings };

export const IS_PRODUCTION = buildSettings.IS_PRODUCTION === 'true';
