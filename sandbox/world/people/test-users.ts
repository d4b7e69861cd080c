import { currencyIdOf } from '../reference/money';
import { testCoupons } from './coupons';
import { type Customer, customer } from './customer';

/** The account with a history of bets, payments and messages. */
export const OLD_ACCOUNT = '90001';
/** The account that starts with an outcome in its bet slip. */
export const FILLED_BASKET = '90003';

/** Creates the test users. Their names, addresses and passwords are valid in the app's forms. */
export const testUsers = (now: number, favouriteEventIds: number[]): Customer[] => [
  customer(
    {
      id: '70001',
      accountId: OLD_ACCOUNT,
      login: '77010000001',
      password: 'sunshine',
      description: 'Verified, with money, a bonus, coupons and a history',
      email: 'aliya@quelmar.test',
      firstName: 'Алия',
      secondName: 'Северова',
      middleName: 'Тимуровна',
      passportNumber: 'N10020030',
      verification: 'VERIFIED',
      favouriteEventIds,
    },
    {
      balance: 12_500_000,
      bonus: 250_000,
      reserved: 500_000,
      coupons: testCoupons(now, currencyIdOf('KZT')),
    },
  ),
  customer({
    id: '70002',
    accountId: '90002',
    login: '77010000002',
    password: 'cloudy',
    description: 'New: no name, no money',
  }),
  customer(
    {
      id: '70003',
      accountId: FILLED_BASKET,
      login: '77010000003',
      password: 'dollars',
      description: '99.60 $, and an outcome in the bet slip',
      firstName: 'Майя',
      secondName: 'Линдгрен',
    },
    { currencyId: currencyIdOf('USD'), balance: 9_960 },
  ),
  customer(
    {
      id: '70004',
      accountId: '90004',
      login: '77010000004',
      password: 'nobets',
      description: 'May not bet',
      firstName: 'Руслан',
      secondName: 'Каримов',
      banned: true,
    },
    { balance: 1_000_000 },
  ),
];
