import type {
  CaptchaProviderType,
  ClientVerificationStatusEnum,
  LayoutTheme,
  VerificationProvider,
  VerificationType,
} from '@/core/wire';
import {
  amountOrZero,
  asText,
  decisive,
  flag,
  list,
  number,
  numberOrZero,
  oneOf,
  optional,
  orNull,
  record,
  type TypeOf,
  text,
  withDefault,
} from '../records';

/** The account with the user's money. Amounts are in hundredths of its currency. */
export const account = record({
  id: optional(asText),
  typeId: optional(number),
  currencyId: optional(number),
  balance: amountOrZero,
  reserved: amountOrZero,
  bonus: amountOrZero,
});
export type Account = TypeOf<typeof account>;

/** The server sends this message when the user's balance has changed. Amounts are in hundredths of the currency. */
export const accountUpdate = record({
  accountUpdate: decisive(record({ balance: numberOrZero, bonus: numberOrZero })),
});
export type AccountUpdate = TypeOf<typeof accountUpdate>;

/** The signed-in user. */
export const client = record({
  id: withDefault(asText, ''),
  login: withDefault(asText, ''),
  phone: optional(text),
  email: optional(text),
  firstName: optional(text),
  secondName: optional(text),
  middleName: optional(text),
  /** The number of the user's passport. */
  iddata: optional(text),
  verification_status: optional(oneOf<ClientVerificationStatusEnum>()),
  /** Labels of the user, such as "s__bets". The part after the first "__" is the code of a survey. */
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
  clientId: optional(asText),
  userId: optional(asText),
});
export type ClientSettings = TypeOf<typeof clientSettings>;

export const controlQuestion = record({
  id: asText,
  name: withDefault(text, ''),
  text: withDefault(text, ''),
});
export type ControlQuestion = TypeOf<typeof controlQuestion>;

export const captchaProvider = record({ type: oneOf<CaptchaProviderType>() });
export type CaptchaProvider = TypeOf<typeof captchaProvider>;

export interface NewVerification {
  /** The request that the user must confirm, such as a withdrawal, as JSON text. */
  requestBody: string;
  type: VerificationType;
  provider: VerificationProvider;
}

export const verification = record({ id: asText });
export type Verification = TypeOf<typeof verification>;
