import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '@/core/store';
import { selectPaymentModalType } from './selectors';
import { balanceProviderActions as actions, reducer } from './slice';
import { useShowPaymentModal } from './unused-show-payment-modal';

const mockPage = { query: '', dropQuery: jest.fn() };
jest.mock('@/platform/page-address', () => ({ usePageQuery: () => mockPage }));

it('shows the result of a deposit from the page’s URL until the user has seen it', () => {
  store.injectReducer('balanceProvider', reducer);
  const getResult = () => selectPaymentModalType(store.getState());
  mockPage.query = '?payment=success';
  const { rerender } = renderHook(useShowPaymentModal, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  expect(getResult()).toBe('success');
  expect(mockPage.dropQuery).not.toHaveBeenCalled();

  act(() => void store.dispatch(actions.togglePaymentModal({ paymentModalType: null })));
  expect(mockPage.dropQuery).toHaveBeenCalledTimes(1);

  mockPage.query = '?payment=canceled';
  rerender({});
  expect(getResult()).toBe('canceled');
  mockPage.query = '?payment=pending';
  rerender({});
  expect(getResult()).toBeNull();
});
