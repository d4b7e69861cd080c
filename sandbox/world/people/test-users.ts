import { currencyIdOf } from '../reference/money';
import { testCoupons } from './coupons';
import { type Customer, customer } from './customer';

/** Names, addresses and passwords are such as the app's own forms take. */
export const testUsers = (now: number, favouriteEventIds: number[]): Customer[] => [
  customer(
    {
      id: '70001',
      accountId: '90001',
      login: '77010000001',
      password: 'sunshine',
      tells: 'verified, with money, a bonus and coupons',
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
    tells: 'new: no name, no money',
  }),
];
