import { EChangePassword } from '../vocabulary';
import { REG_PASSWORD_SEPARATED } from './patterns';

/** The server's error code for a wrong current password. */
export const EAllAccountErrors = { INCORRECT_OLD_PASSWORD: 'INCORRECT_OLD_PASSWORD' } as const;
export const ALL_ACCOUNT_ERROR_MESSAGES = { INCORRECT_OLD_PASSWORD: 'Invalid password' } as const;

/**
 * The error messages in the form for a new password, before their translation. The error "" has no message. It only
 * disables the button while a field is empty.
 */
export type PasswordErrorText =
  | ''
  | 'mandatory entry in Latin'
  | 'at least 6 characters'
  | 'entered passwords do not match'
  | 'Invalid password'
  | 'password may have been changed'
  | 'something went wrong try again';

export interface PasswordError {
  type: EChangePassword;
  text: PasswordErrorText;
}

export type Passwords = Record<EChangePassword, string>;

const { OLD, RENEWED, CONFIRM } = EChangePassword;
const { latinLetter, symbolsCounts } = REG_PASSWORD_SEPARATED;

const errorIf = (isWrong: boolean, type: EChangePassword, text: PasswordErrorText): PasswordError[] =>
  isWrong ? [{ type, text }] : [];

export const regExpCheckPassword = (password: string) => [
  ...errorIf(!latinLetter.test(password), RENEWED, 'mandatory entry in Latin'),
  ...errorIf(!symbolsCounts.test(password), RENEWED, 'at least 6 characters'),
];

/**
 * Returns all errors in the form for a new password. Only the first error of each field is shown. The current password
 * needn't follow the rules, because it may be older than they are.
 */
export const getCheckPassword = ({ oldPassword, newPassword, confirmPassword }: Passwords) => [
  ...regExpCheckPassword(newPassword),
  ...errorIf(newPassword !== confirmPassword, CONFIRM, 'entered passwords do not match'),
  ...errorIf(!newPassword, RENEWED, ''),
  ...errorIf(!confirmPassword, CONFIRM, ''),
  ...errorIf(!oldPassword, OLD, ''),
];
