import type { NamedRecord } from '../types';

export const TOP_TAG_ID = 1;

/** Clients find a tag by its name, whatever the language. */
export const entityTags: NamedRecord[] = [{ id: TOP_TAG_ID, name: 'TOP' }];
