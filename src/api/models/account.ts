import type {
  CaptchaProviderType,
  ClientVerificationStatusEnum,
  LayoutTheme,
  VerificationProvider,
  VerificationType,
} from '@/core/wire';

/** The user's money, in hundredths of the account's currency. */
export interface Account {
  id: string;
  typeId?: number;
  currencyId: number;
  balance: number;
  reserved: number;
  bonus: number;
}

/** A message of the balance stream, in hundredths too. */
export interface AccountUpdate {
  accountUpdate?: Pick<Account, 'balance' | 'bonus'>;
}

/** The signed-in user. */
export interface Client {
  id: string;
  login: string;
  phone?: string;
  email?: string;
  firstName?: string;
  secondName?: string;
  middleName?: string;
  /** Number of the passport. */
  iddata?: string;
  verification_status?: ClientVerificationStatusEnum;
  /** Each holds a survey's code after "__". */
  tag_codes?: string[] | null;
  constraints?: { withdrawalBlocked?: boolean } | null;
}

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

export interface ClientSettings extends ClientSettingsUpdate {
  clientId?: string;
  userId?: string;
}

export interface ControlQuestion {
  id: string;
  name: string;
  text: string;
}

export interface CaptchaProvider {
  type: CaptchaProviderType;
}

export interface NewVerification {
  /** JSON text of what is to be confirmed. */
  requestBody: string;
  type: VerificationType;
  provider: VerificationProvider;
}

export interface Verification {
  id: string;
}
