import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import {
  sliceKey as accountKey,
  reducer as accountReducer,
  accountProviderActions as actions,
} from '@/account/provider/slice';
import { EmptyAccount } from '@/account/provider/state';
import {
  DEFAULT_SETTINGS,
  sliceKey as settingsKey,
  settingsProviderActions,
  reducer as settingsReducer,
} from '@/account/settings/slice';
import { NavigationService } from '@/core/navigation';
import { store } from '@/core/store';
import { renderInKit } from '@/ui/testing/render-in-kit';
import { Balance } from './Balance';
import { useBalanceFormatter } from './useBalanceFormatter';

jest.mock('@/sports-data/reference/account-currency', () => ({ useGetCurrencyIcon: () => '₸' }));

const navigate = jest.spyOn(NavigationService.prototype, 'navigate').mockImplementation();
store.injectReducer(accountKey, accountReducer);
store.injectReducer(settingsKey, settingsReducer);

const Page = () => (
  <>
    <Text>{Object.values(useBalanceFormatter()).join(', ')}</Text>
    <Balance backgroundColor="#000" textColor="#fff" whiteMode={false} />
  </>
);

const account = { id: 'a', balance: 150_050, reserved: 2_500, bonus: 0 };

it.each([
  ['an account', account, false, '₸ 1 500,5', '1 500,5 ₸, 25 ₸'],
  ['an account without money', { ...account, balance: 0 }, false, '₸ 0', '0 ₸, 25 ₸'],
  ['an account with a hidden balance', account, true, '₸ ***', '***, 25 ₸'],
  ['a guest without an account', EmptyAccount, false, '0', '0, 0'],
])('formats the balance of %s', (_name, defaultAccount, balanceHidden, inPill, onPages) => {
  store.dispatch(actions.getDefaultAccountSuccess({ defaultAccount }));
  store.dispatch(settingsProviderActions.getSettingsDataSuccess({ ...DEFAULT_SETTINGS, balanceHidden }));
  renderInKit(<Page />);
  expect(screen.getByText(inPill)).toBeOnTheScreen();
  expect(screen.getByText(onPages)).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button'));
  expect(navigate).toHaveBeenLastCalledWith('Balance', { type: 'Deposit' });
});
