import type {
  CaptchaProviderType,
  ClientVerificationStatusEnum,
  LayoutTheme,
  VerificationProvider,
  VerificationType,
} from '@/core/wire';
import {
  decisive,
  flag,
  list,
  number,
  numberOrZero,
  oneOf,
  optional,
  or,
  orNull,
  record,
  sum,
  type TypeOf,
  text,
} from '../records';

/** The user's money, in hundredths of the account's currency. It is there whatever of it can't be read. */
export const account = record({
  id: optional(text),
  typeId: optional(number),
  currencyId: optional(number),
  balance: sum,
  reserved: sum,
  bonus: sum,
});
export type Account = TypeOf<typeof account>;

/** A message of the balance stream, in hundredths too. */
export const accountUpdate = record({
  accountUpdate: decisive(record({ balance: numberOrZero, bonus: numberOrZero })),
});
export type AccountUpdate = TypeOf<typeof accountUpdate>;

/** The signed-in user. */
export const client = record({
  id: or(text, ''),
  login: or(text, ''),
  phone: optional(text),
  email: optional(text),
  firstName: optional(text),
  secondName: optional(text),
  middleName: optional(text),
  /** Number of the passport. */
  iddata: optional(text),
  verification_status: optional(oneOf<ClientVerificationStatusEnum>()),
  /** Each holds a survey's code after "__". */
  tag_codes: optional(orNull(list(text))),
  constraints: optional(orNull(record({ withdrawalBlocked: optional(flag) }))),
});
export type Client = TypeOf<typeof client>;

export interface ClientUpdate {
  firstName?: string;
  secondName?: string;
  middleName?: string;
  email?: string;
  iddata?: string;
  controlAnswer?: string;
  controlQuestionId?: string;
}

export interface ClientPasswordUpdate {
  oldPassword: string;
  newPassword: string;
  recaptchaToken: string;
}

export interface ClientSettingsUpdate {
  layoutTheme?: LayoutTheme;
  balanceHidden?: boolean;
  liveInitiallyDisplayed?: boolean;
  onboardPassed?: boolean;
}

export const clientSettings = record({
  layoutTheme: optional(oneOf<LayoutTheme>()),
  balanceHidden: optional(flag),
  liveInitiallyDisplayed: optional(flag),
  onboardPassed: optional(flag),
  clientId: optional(text),
  userId: optional(text),
});
export type ClientSettings = TypeOf<typeof clientSettings>;

export const controlQuestion = record({ id: text, name: or(text, ''), text: or(text, '') });
export type ControlQuestion = TypeOf<typeof controlQuestion>;

export const captchaProvider = record({ type: oneOf<CaptchaProviderType>() });
export type CaptchaProvider = TypeOf<typeof captchaProvider>;

export interface NewVerification {
  /** JSON text of what is to be confirmed. */
  requestBody: string;
  type: VerificationType;
  provider: VerificationProvider;
}

export const verification = record({ id: text });
export type Verification = TypeOf<typeof verification>;
