import type keys from './keys.json';

export type BuildKey = keyof typeof keys;
export type BuildValues = Partial<Record<BuildKey, string>>;
