import type { ApproveStatus, Order, PaymentStatus } from '@/core/wire';
import { itemList } from '../models/lists';
import {
  createdWithdrawal,
  type NewWebPayment,
  type NewWithdrawal,
  paymentAccount,
  paymentMethodGroup,
  paymentMethodItem,
  paymentTransaction,
  webPayment,
} from '../models/payments';
import {
  body,
  type DateTime,
  get,
  header,
  post,
  query,
  requiredQuery,
  urgentGet,
} from '../request/operation';
import { privateResource, publicResource } from '../request/resource';
import { limit, locale, offset } from './values';

const accountId = query<string>('account-id');
const requiredAccountId = requiredQuery<string>('account-id');
const from = query<DateTime>('from');
const to = query<DateTime>('to');
const currencyId = query<number>('currency-id');
const minAmount = query<number>('min-amount');
const maxAmount = query<number>('max-amount');
const statuses = query<PaymentStatus[]>('statuses');
const methodId = query<number>('method-id');
const providerId = query<number>('provider-id');
const ids = query<string[]>('ids');
const order = query<Order>('order');

const feeValues = {
  accountId: requiredAccountId,
  providerId: requiredQuery<number>('provider-id'),
  methodIds: requiredQuery<number[]>('method-ids'),
  amount: requiredQuery<number>('amount'),
};

export class PaymentMethodGroupsApi extends publicResource({
  getPaymentMethodGroups: get('/payment-method-groups', { locale }, itemList(paymentMethodGroup)),
}) {}

export class PaymentsApi extends privateResource({
  createWebPayment: post('/payments', { locale, newWebPayment: body<NewWebPayment>() }, webPayment),
  getPaymentAccounts: urgentGet(
    '/payments/accounts',
    { accountId: requiredAccountId, methodId: requiredQuery<number>('method-id') },
    itemList(paymentAccount),
  ),
  getPaymentFees: urgentGet('/payments/fees', feeValues),
  getPaymentMethods: urgentGet('/payments/methods', { locale, accountId }, itemList(paymentMethodItem)),
  getPayments: urgentGet(
    '/payments',
    {
      offset,
      limit,
      accountId,
      from,
      to,
      sourceId: query<number>('source-id'),
      currencyId,
      minAmount,
      maxAmount,
      statuses,
      methodId,
      providerId,
      ids,
      order,
    },
    itemList(paymentTransaction),
  ),
}) {}

export class WithdrawalsApi extends privateResource({
  createWithdrawalTransaction: post(
    '/withdrawals',
    {
      verificationId: header<string>('verification-id'),
      verificationCode: header<string | number>('verification-code'),
      locale,
      newWithdrawal: body<NewWithdrawal>(),
    },
    createdWithdrawal,
  ),
  getWithdrawalFees: urgentGet('/withdrawals/fees', feeValues),
  getWithdrawalMethods: urgentGet('/withdrawals/methods', { locale, accountId }, itemList(paymentMethodItem)),
  getWithdrawalTax: urgentGet('/withdrawals/tax', {
    accountId: requiredAccountId,
    amount: requiredQuery<number>('amount'),
  }),
  getWithdrawals: urgentGet(
    '/withdrawals',
    {
      offset,
      limit,
      accountId,
      from,
      to,
      currencyId,
      minAmount,
      maxAmount,
      statuses,
      approve: query<ApproveStatus>('approve'),
      methodId,
      providerId,
      ids,
      order,
    },
    itemList(paymentTransaction),
  ),
}) {}
