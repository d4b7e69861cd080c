import { currencyIdOf } from '../reference/money';
import type { Account, Money, User } from '../types';

export interface Customer {
  user: User;
  account: Omit<Account, keyof Money> & Money;
}

/** Creates a user. By default, the balance is 0, as for users who have just signed up. */
export function customer(
  user: Partial<User> & Pick<User, 'id' | 'accountId' | 'login' | 'password'>,
  account: Partial<Account> = {},
): Customer {
  return {
    user: {
      verification: 'NOT_VERIFIED',
      settings: {
        layoutTheme: 'UNKNOWN',
        balanceHidden: false,
        liveInitiallyDisplayed: false,
        onboardPassed: false,
      },
      favouriteEventIds: [],
      ...user,
    },
    account: {
      id: user.accountId,
      userId: user.id,
      currencyId: currencyIdOf('KZT'),
      balance: 0,
      bonus: 0,
      reserved: 0,
      coupons: [],
      ...account,
    },
  };
}
