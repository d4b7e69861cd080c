import { type RequestState, requestInitialState } from '@/api/errors';
import type { Account, AccountUpdate, Client, ControlQuestion } from '@/api/models/account';
import type { AppliedCoupon } from '@/api/models/coupons';
import type { LaunchToken } from '@/api/models/games';
import type { Units } from '@/core/amounts/hundredths';
import type { PasswordError, Passwords } from '../rules/passwords';
import { type EAuthenticationSteps, type EAuthPagesAndModal, ELoyaltyStatus } from '../vocabulary';

/** What was asked for, once it is there, and how its request stands. */
interface Fetched<Entry> {
  entry?: Entry;
  fetchItem: RequestState;
}

/** The vendors of games. */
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

/** What is reserved stays in hundredths. */
export type StoredAccount = Partial<Omit<Account, 'balance' | 'bonus'> & Record<'balance' | 'bonus', Units>>;

/** Stands for no account after a log-out. */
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
  /** Number of the passport. */
  iddata: string;
}

export interface VerificationStepTwo {
  controlAnswer: string;
  controlQuestionId: string;
}

export interface AccountState {
  /** All of it belongs to the signed-in user. */
  data: {
    user: Fetched<Client> & { deleteStatus: RequestState };
    defaultAccount: Fetched<StoredAccount> & {
      /** What the balance stream has said since the account was asked for: it is newer than the answer. */
      update?: AccountUpdate['accountUpdate'];
    };
    /** They open the games of outside vendors. */
    virtualGamesTokens: Record<GameVendorKey, Fetched<Partial<LaunchToken>>>;
    extraData: { currentBetsAmount: number; fetchItems: RequestState };
    /** The verification. */
    authentication: {
      stepOneData: VerificationStepOne;
      stepTwoData: VerificationStepTwo;
      controlQuestions: ControlQuestion[];
      recaptchaToken: string;
      isDisabledBtn: boolean;
      fetchItem: RequestState;
      /** How often the server has taken the data without deciding since. */
      timesSent: number;
    };
    changePassword: {
      password: Passwords;
      successChange: boolean;
      recaptchaToken: string;
      isDisabledBtn: boolean;
      errors: PasswordError[];
      fetchItem: RequestState;
    };
    /** Applied promotions. */
    bonuses: { fetchItem: RequestState; items: unknown[]; hasMore: boolean };
    /** Applied coupons, with amounts in units of the currency. */
    loyalty: { fetchItem: RequestState; items: AppliedCoupon[]; filters: { currentStatus: ELoyaltyStatus } };
  };
  layout: {
    typeAuthModal: EAuthPagesAndModal | null;
    authentication: { currentStep: EAuthenticationSteps | null };
    isDisplayTypeformModal: boolean;
    isSuccessSignUpModal: boolean;
  };
  /** How many users have left since the start. */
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
      recaptchaToken: '',
      isDisabledBtn: true,
      fetchItem: idle,
      timesSent: 0,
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
