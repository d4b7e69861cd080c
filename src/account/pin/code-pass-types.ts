import { namesOf } from '@/core/utils/names-of';

/** What a PIN screen is open for: its route's parameter `codePassType`. */
export const ECodePassTypes = namesOf('Create', 'Delete', 'Change', 'Check');
export type ECodePassTypes = keyof typeof ECodePassTypes;

/** Which entry takes the next digit. */
export const ECreateCodePassStep = { First: 'first', Second: 'second', Third: 'third' } as const;
export type ECreateCodePassStep = (typeof ECreateCodePassStep)[keyof typeof ECreateCodePassStep];
