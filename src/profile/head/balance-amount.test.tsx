import { act, screen } from '@testing-library/react-native';
import {
  sliceKey as accountKey,
  reducer as accountReducer,
  accountProviderActions as actions,
} from '@/account/provider/slice';
import { sliceKey as settingsKey, reducer as settingsReducer } from '@/account/settings/slice';
import { globalConfig } from '@/core/config';
import { store } from '@/core/store';
import { renderInKit } from '@/ui/testing/render-in-kit';
import { BalanceAmountBlock } from './BalanceAmountBlock';

jest.mock('@/sports-data/reference/account-currency', () => ({ useGetCurrencyIcon: () => '₸' }));

store.injectReducer(accountKey, accountReducer);
store.injectReducer(settingsKey, settingsReducer);
const defaultAccount = { id: 'a', balance: 150_050, reserved: 150_000, bonus: 1250 };
beforeEach(() => store.dispatch(actions.getDefaultAccountSuccess({ defaultAccount })));

it.each([
  ['flat', true, ['1 500,5 ₸', '12,5 ₸']],
  ['card', false, ['1 500,5 ₸', '1 500 ₸']],
])('shows balance and bonus in units of the currency in the %s layout', (_, PROFILE_MAIN, amounts) => {
  const flags = { ...globalConfig.FEATURE_FLAGS, PROFILE_MAIN, PROMOTIONS_AND_FREEBETS_BLOCK: true };
  jest.replaceProperty(globalConfig, 'FEATURE_FLAGS', flags);
  renderInKit(<BalanceAmountBlock />);
  for (const amount of amounts) expect(screen.getByText(amount)).toBeOnTheScreen();
});

it('requests the money in processing when the user opens the profile, and when the balance changes', () => {
  jest.replaceProperty(globalConfig, 'FEATURE_FLAGS', { ...globalConfig.FEATURE_FLAGS, PROFILE_MAIN: false });
  const dispatch = jest.spyOn(store, 'dispatch');
  const countRequests = () =>
    dispatch.mock.calls.filter(([action]) => actions.expectBalanceChange.match(action)).length;
  renderInKit(<BalanceAmountBlock />);
  expect(countRequests()).toBe(1);
  act(() => void store.dispatch(actions.setBalance({ accountUpdate: { balance: 200_000, bonus: 0 } })));
  expect(countRequests()).toBe(2);
});
