import { type ErrorPayload, type RequestState, requestInitialState } from '@/api/errors';
import type { ItemList } from '@/api/models/lists';
import type {
  PaymentAccount,
  PaymentMethodGroup,
  PaymentMethodItem,
  PaymentTransaction,
  WebPayment,
} from '@/api/models/payments';
import type { PaymentsApi, WithdrawalsApi } from '@/api/resources/payments';
import { EBalanceWithdrawModalWindowType, type EPaymentModalTypes } from './vocabulary';

export type PaymentsQuery = NonNullable<Parameters<PaymentsApi['getPayments']>[0]>;
export type WithdrawalsQuery = NonNullable<Parameters<WithdrawalsApi['getWithdrawals']>[0]>;

export interface History<Query = PaymentsQuery | WithdrawalsQuery> {
  /** Amounts in hundredths. They answer `query`, and no other. */
  items: PaymentTransaction[];
  hasMore: boolean;
  fetchItems: RequestState;
  query?: Query;
}

export interface Methods {
  selectedId?: number;
  items: PaymentMethodItem[];
  fetchItems: RequestState;
}

export interface DepositForm {
  amount: string;
  phone: string;
  webMoney: string;
}

export interface WithdrawalForm extends DepositForm {
  card: string;
  email: string;
  cryptocurrency: string;
}

/** What the result of a deposit is told by, whatever the user types or chooses meanwhile. */
export interface StartedDeposit {
  amount: string;
  methodId?: number;
  createdAt?: string;
  /** Why it wasn't made. */
  failure?: ErrorPayload;
}

/**
 * What became of the last code that was sent with a withdrawal. While its answer is lost, the money may have gone or
 * not; the user's list of withdrawals will tell.
 */
export type CodeFate = 'checked' | 'lost' | 'right';

export interface BalanceState {
  layout: {
    paymentModalType: EPaymentModalTypes | null;
    withdrawModalType: EBalanceWithdrawModalWindowType;
  };
  data: {
    payment: {
      /** Payment pages return to it. */
      originUrl: string;
      accountsByWithdrawMethods: {
        fetchItems: RequestState;
        selectedId?: string;
        entries: Record<number, PaymentAccount[]>;
      };
      history: History<PaymentsQuery>;
      methods: Methods;
      formData: DepositForm;
      createData: { fetchInfo: RequestState; payment?: WebPayment };
      startedDeposit?: StartedDeposit;
    };
    withdrawal: {
      history: History<WithdrawalsQuery>;
      methods: Methods;
      formData: WithdrawalForm;
      createData: {
        /** Of the request for a code and of the withdrawal itself. */
        fetchInfo: RequestState;
        withdrawal?: ItemList<PaymentTransaction>;
        /** Of the code that the user has got; empty once it was sent with a withdrawal. */
        verificationId: string;
        isCodeAwaited?: boolean;
        /** By the device's clock. */
        codeAskedAt?: number;
        smsCode: string;
        codeFate?: CodeFate;
      };
    };
    groups: { items: PaymentMethodGroup[]; fetchItems: RequestState };
  };
}

const idle = requestInitialState;
const noHistory = { items: [], hasMore: false, fetchItems: idle };
const noMethods = { items: [], fetchItems: idle };
const emptyForm: DepositForm = { amount: '', phone: '', webMoney: '' };

export const initialState: BalanceState = {
  layout: { paymentModalType: null, withdrawModalType: EBalanceWithdrawModalWindowType.OFF },
  data: {
    payment: {
      originUrl: '',
      accountsByWithdrawMethods: { fetchItems: idle, entries: {} },
      history: noHistory,
      methods: noMethods,
      formData: emptyForm,
      createData: { fetchInfo: idle },
    },
    withdrawal: {
      history: noHistory,
      methods: noMethods,
      formData: { ...emptyForm, card: '', email: '', cryptocurrency: '' },
      createData: { fetchInfo: idle, verificationId: '', smsCode: '' },
    },
    groups: { items: [], fetchItems: idle },
  },
};
