import type { NamedRecord } from '../types';

export const TOP_TAG_ID = 1;

/** Clients find a tag by its name, so the name is the same in all languages. */
export const entityTags: NamedRecord[] = [{ id: TOP_TAG_ID, name: 'TOP' }];
