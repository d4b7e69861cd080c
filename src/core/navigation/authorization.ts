/** What the sign-in page does after a successful log-in. */
export const ELoginNavigationTypes = {
  /** Goes on to the screen that needed a signed-in user. */
  Next: 'Next',
  Back: 'Back',
} as const;
export type ELoginNavigationTypes = keyof typeof ELoginNavigationTypes;

/** The query keys of the address at which the authorization pages end. */
export const ELoginQueryKeys = { CODE: 'code', STATE: 'state', ERROR: 'error' } as const;

export const EBackBehavior = { Exit: 'Exit', Back: 'Back' } as const;
export type EBackBehavior = keyof typeof EBackBehavior;

/** Which of the authorization pages is open. */
export const EAuthType = { LOGIN: 'login', SIGNUP: 'sign-up', RECOVER_PASSWORD: 'recovery' } as const;
export type EAuthType = (typeof EAuthType)[keyof typeof EAuthType];
