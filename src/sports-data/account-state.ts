import type { Account, Client } from '@/api/models/account';
import type { RootState } from '@/core/store';

interface AccountEntries {
  accountProvider?: { data: { user: { entry?: Client }; defaultAccount: { entry?: Partial<Account> } } };
}

const selectAccountData = (state: RootState) => (state as AccountEntries).accountProvider?.data;

/** The signed-in user; a guest has none. */
export const selectAccountUser = (state: RootState) => selectAccountData(state)?.user.entry;

export const selectAccountCurrencyId = (state: RootState) =>
  selectAccountData(state)?.defaultAccount.entry?.currencyId;
