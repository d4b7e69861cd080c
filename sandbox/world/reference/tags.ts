import type { NamedRecord } from '../types';

export const TOP_TAG_ID = 1;

/** Labels for matches and tournaments. Clients find a label by its name, so the name is the same in all languages. */
export const entityTags: NamedRecord[] = [{ id: TOP_TAG_ID, name: 'TOP' }];
