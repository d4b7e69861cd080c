import { namesOf } from '@/core/utils/names-of';
import type { TextKey } from '@/localization/dictionaries';

/** What the user does on a PIN screen. Passed to the screen as `codePassType`. */
export const ECodePassTypes = namesOf('Create', 'Delete', 'Change', 'Check');
export type ECodePassTypes = keyof typeof ECodePassTypes;

/**
 * To set a PIN, the user types it twice (`First`, `Second`). To change it, the user types the current PIN (`First`),
 * and then the new one twice (`Second`, `Third`).
 */
export const ECreateCodePassStep = { First: 'first', Second: 'second', Third: 'third' } as const;
export type ECreateCodePassStep = (typeof ECreateCodePassStep)[keyof typeof ECreateCodePassStep];

export interface PinRouteParams {
  codePassType?: ECodePassTypes;
  /** True if there is no screen to go back to, for example when the app starts locked. */
  isSeparateScreen?: boolean;
  /** True if the user sets a PIN right after signing up. */
  isSignup?: boolean;
}

declare module '@/core/navigation/screen-params' {
  interface ScreenParams {
    CodePass: PinRouteParams;
    CodePassSettings: PinRouteParams;
  }
}

/** The titles of the PIN screens. The lock screen has none. */
export const TITLE = {
  Create: 'create pass',
  Change: 'change pass',
  Delete: 'delete pass',
  Check: undefined,
} as const satisfies Record<ECodePassTypes, TextKey | undefined>;
