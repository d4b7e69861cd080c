import { namesOf } from '@/core/utils/names-of';
import type { TextKey } from '@/localization/dictionaries';

/** What a PIN screen is open for: its route's parameter `codePassType`. */
export const ECodePassTypes = namesOf('Create', 'Delete', 'Change', 'Check');
export type ECodePassTypes = keyof typeof ECodePassTypes;

/** Which entry takes the next digit. */
export const ECreateCodePassStep = { First: 'first', Second: 'second', Third: 'third' } as const;
export type ECreateCodePassStep = (typeof ECreateCodePassStep)[keyof typeof ECreateCodePassStep];

export interface PinRouteParams {
  codePassType?: ECodePassTypes;
  /** It stands alone, as at the start: nothing to go back to. */
  isSeparateScreen?: boolean;
  /** It is set up right after a sign-up. */
  isSignup?: boolean;
}

declare module '@/core/navigation/screen-params' {
  interface ScreenParams {
    CodePass: PinRouteParams;
    CodePassSettings: PinRouteParams;
  }
}

/** The titles in the navigation bar. The lock has none. */
export const TITLE = {
  Create: 'create pass',
  Change: 'change pass',
  Delete: 'delete pass',
  Check: undefined,
} as const satisfies Record<ECodePassTypes, TextKey | undefined>;
