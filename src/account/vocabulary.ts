/**
 * Users verify their identity in three steps: they enter personal data, answer a security question, and see the result.
 */
export const EAuthenticationSteps = { ONE: 'one', TWO: 'two', THREE: 'three' } as const;
export type EAuthenticationSteps = (typeof EAuthenticationSteps)[keyof typeof EAuthenticationSteps];

/** The fields of the form for a new password. */
export const EChangePassword = {
  OLD: 'oldPassword',
  RENEWED: 'newPassword',
  CONFIRM: 'confirmPassword',
} as const;
export type EChangePassword = (typeof EChangePassword)[keyof typeof EChangePassword];

/** The tabs of the list of bonus coupons. */
export const ELoyaltyStatus = { ALL: 'ALL', ACTIVE: 'ACTIVE', ARCHIVE: 'ARCHIVE' } as const;
export type ELoyaltyStatus = keyof typeof ELoyaltyStatus;

/** Selects the bonus coupons that can be used for the current bet, or those that can't. */
export const ELoyaltyCoupons = { SUITABLE: 'suitable', UNSUITABLE: 'unsuitable' } as const;
export type ELoyaltyCoupons = (typeof ELoyaltyCoupons)[keyof typeof ELoyaltyCoupons];

/** The sign-in pages and modals, with the keys of their translated titles as values. */
export const EAuthPagesAndModal = {
  SignIn: 'log in',
  ConfirmSMS: 'code from sms',
  FastSignUp: 'sms registration',
  FullSignUp: 'full registration',
  Recovery: 'restore your login',
} as const;
export type EAuthPagesAndModal = (typeof EAuthPagesAndModal)[keyof typeof EAuthPagesAndModal];
