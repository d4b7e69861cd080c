import { type RequestState, requestInitialState } from '@/api/errors';
import type { Account, AccountUpdate, Client, ControlQuestion } from '@/api/models/account';
import type { AppliedCoupon } from '@/api/models/coupons';
import type { LaunchToken } from '@/api/models/games';
import type { Units } from '@/core/amounts/hundredths';
import type { PasswordError, Passwords } from '../rules/passwords';
import { type EAuthenticationSteps, type EAuthPagesAndModal, ELoyaltyStatus } from '../vocabulary';

/** A value from the server, and whether its request is running or has failed. */
interface Fetched<Entry> {
  entry?: Entry;
  fetchItem: RequestState;
}

const vendors = [
  'betGames',
  'turboGames',
  'sportGames',
  'cyberbetGames',
  'vSportGames',
  'liveGames',
  'twainGames',
  'casino',
  'frigg',
] as const;
export type GameVendorKey = (typeof vendors)[number];

/** The account as the app stores it. For example, `balance` and `bonus` are in euros, but `reserved` is in cents. */
export type StoredAccount = Partial<Omit<Account, 'balance' | 'bonus'> & Record<'balance' | 'bonus', Units>>;

/** Replaces the data of the user's account after a log-out. */
export const EmptyAccount = {
  id: undefined,
  typeId: undefined,
  currencyId: undefined,
  balance: undefined,
  reserved: undefined,
  bonus: undefined,
} satisfies StoredAccount;

export interface VerificationStepOne {
  firstName: string;
  secondName: string;
  middleName: string;
  email: string;
  /** The passport number. */
  iddata: string;
}

export interface VerificationStepTwo {
  controlAnswer: string;
  controlQuestionId: string;
}

export interface AccountState {
  /** Data of the signed-in user. All of it is removed at the log-out. */
  data: {
    user: Fetched<Client> & { deleteStatus: RequestState };
    defaultAccount: Fetched<StoredAccount> & {
      /**
       * The new balance, if it has changed while the account was being requested. It replaces the balance in the
       * response, which may be older.
       */
      update?: AccountUpdate['accountUpdate'];
    };
    /** Tokens that open the games of external vendors. */
    virtualGamesTokens: Record<GameVendorKey, Fetched<Partial<LaunchToken>>>;
    extraData: { currentBetsAmount: number; fetchItems: RequestState };
    /** What the user has typed in the forms that verify their identity, and whether the server has accepted it. */
    authentication: {
      stepOneData: VerificationStepOne;
      stepTwoData: VerificationStepTwo;
      controlQuestions: ControlQuestion[];
      /**
       * Whether the secret questions (`controlQuestions`) have loaded. The app requests them when the user wants to
       * choose one.
       */
      controlQuestionsStatus: 'idle' | 'loading' | 'loaded' | 'failed';
      recaptchaToken: string;
      isDisabledBtn: boolean;
      fetchItem: RequestState;
      /** How often the user has sent personal data that the server has accepted and is going to check. */
      submissionCount: number;
    };
    changePassword: {
      password: Passwords;
      successChange: boolean;
      recaptchaToken: string;
      isDisabledBtn: boolean;
      errors: PasswordError[];
      fetchItem: RequestState;
    };
    /** The promotions in which the user takes part. */
    bonuses: { fetchItem: RequestState; items: unknown[]; hasMore: boolean };
    /** The user's coupons for free bets, with amounts for example in euros, not in cents. */
    loyalty: { fetchItem: RequestState; items: AppliedCoupon[]; filters: { currentStatus: ELoyaltyStatus } };
  };
  layout: {
    typeAuthModal: EAuthPagesAndModal | null;
    authentication: { currentStep: EAuthenticationSteps | null };
    isDisplayTypeformModal: boolean;
    isSuccessSignUpModal: boolean;
  };
  /** The number of log-outs since the app started. */
  logOutCount: number;
}

const idle = requestInitialState;

const noTokens = Object.fromEntries(
  vendors.map((vendor) => [vendor, { entry: undefined, fetchItem: idle }]),
) as AccountState['data']['virtualGamesTokens'];

export const initialState: AccountState = {
  data: {
    user: { entry: undefined, fetchItem: idle, deleteStatus: idle },
    defaultAccount: { entry: undefined, fetchItem: idle },
    virtualGamesTokens: noTokens,
    extraData: { currentBetsAmount: 0, fetchItems: idle },
    authentication: {
      stepOneData: { firstName: '', secondName: '', middleName: '', email: '', iddata: '' },
      stepTwoData: { controlAnswer: '', controlQuestionId: '' },
      controlQuestions: [],
      controlQuestionsStatus: 'idle',
      recaptchaToken: '',
      isDisabledBtn: true,
      fetchItem: idle,
      submissionCount: 0,
    },
    changePassword: {
      password: { oldPassword: '', newPassword: '', confirmPassword: '' },
      successChange: false,
      recaptchaToken: '',
      isDisabledBtn: true,
      errors: [],
      fetchItem: idle,
    },
    bonuses: { fetchItem: idle, items: [], hasMore: false },
    loyalty: { fetchItem: idle, items: [], filters: { currentStatus: ELoyaltyStatus.ALL } },
  },
  layout: {
    typeAuthModal: null,
    authentication: { currentStep: null },
    isDisplayTypeformModal: false,
    isSuccessSignUpModal: false,
  },
  logOutCount: 0,
};
