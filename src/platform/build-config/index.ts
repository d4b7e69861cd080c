import Constants from 'expo-constants';
import type keys from './keys.json';

export type BuildKey = keyof typeof keys;

/** The named texts this build was given. One that it wasn't given is absent, never empty. */
export const buildConfig: Partial<Record<BuildKey, string>> = Constants.expoConfig?.extra?.build ?? {};
