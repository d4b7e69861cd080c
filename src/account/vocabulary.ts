/** How far the user is with the verification. */
export const EAuthenticationSteps = { ONE: 'one', TWO: 'two', THREE: 'three' } as const;
export type EAuthenticationSteps = (typeof EAuthenticationSteps)[keyof typeof EAuthenticationSteps];

/** The fields of the password form. */
export const EChangePassword = {
  OLD: 'oldPassword',
  RENEWED: 'newPassword',
  CONFIRM: 'confirmPassword',
} as const;
export type EChangePassword = (typeof EChangePassword)[keyof typeof EChangePassword];

/** The tabs of the user's coupons. */
export const ELoyaltyStatus = { ALL: 'ALL', ACTIVE: 'ACTIVE', ARCHIVE: 'ARCHIVE' } as const;
export type ELoyaltyStatus = keyof typeof ELoyaltyStatus;

/** Which coupons the bet slip asks for. */
export const ELoyaltyCoupons = { SUITABLE: 'suitable', UNSUITABLE: 'unsuitable' } as const;
export type ELoyaltyCoupons = (typeof ELoyaltyCoupons)[keyof typeof ELoyaltyCoupons];

/** The sign-in pages and modals, by the text keys of their titles. */
export const EAuthPagesAndModal = {
  SignIn: 'log in',
  ConfirmSMS: 'code from sms',
  FastSignUp: 'sms registration',
  FullSignUp: 'full registration',
  Recovery: 'restore your login',
} as const;
export type EAuthPagesAndModal = (typeof EAuthPagesAndModal)[keyof typeof EAuthPagesAndModal];
