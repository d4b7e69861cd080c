/** Where the user goes after logging in. */
export const ELoginNavigationTypes = {
  /** Go to the screen that the user tried to open before logging in. */
  Next: 'Next',
  Back: 'Back',
} as const;
export type ELoginNavigationTypes = keyof typeof ELoginNavigationTypes;

/**
 * After a log-in has succeeded or failed, the server redirects to an address of the app. These query parameters of that
 * address contain the result.
 */
export const ELoginQueryKeys = { CODE: 'code', STATE: 'state', ERROR: 'error' } as const;

export const EBackBehavior = { Exit: 'Exit', Back: 'Back' } as const;
export type EBackBehavior = keyof typeof EBackBehavior;

/** The kind of sign-in page that is open. */
export const EAuthType = { LOGIN: 'login', SIGNUP: 'sign-up', RECOVER_PASSWORD: 'recovery' } as const;
export type EAuthType = (typeof EAuthType)[keyof typeof EAuthType];
