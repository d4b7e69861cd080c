import type { Account, User } from './types';

/** The first one follows `favouriteEventIds`; the second has nothing yet, money neither. */
export function testUsers(favouriteEventIds: number[]): { user: User; account: Account }[] {
  return [
    withAccount(
      {
        id: '70001',
        login: '77010000001',
        password: 'sunny',
        firstName: 'Алия',
        lastName: 'Северова',
        accountId: '90001',
        favouriteEventIds,
      },
      12_500_000,
    ),
    withAccount(
      {
        id: '70002',
        login: '77010000002',
        password: 'cloudy',
        firstName: 'Тимур',
        lastName: 'Озеров',
        accountId: '90002',
        favouriteEventIds: [],
      },
      0,
    ),
  ];
}

function withAccount(user: User, balance: number): { user: User; account: Account } {
  return { user, account: { id: user.accountId, userId: user.id, currency: 'KZT', balance } };
}
