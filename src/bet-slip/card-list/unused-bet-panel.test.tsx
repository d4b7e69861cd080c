import { fireEvent, screen } from '@testing-library/react-native';
import { basketOutcome } from '../outcomes/testing/basket-outcome';
import { getBasketMobileModal } from '../selectors/slip';
import { runSlip } from '../testing/run-slip';
import { EMobileModalType } from '../vocabulary/bet-types';
import { BetPanel } from './unused-bet-panel';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('shows the number of events and the total odd, and opens the slip when pressed', async () => {
  const slip = await runSlip(basketOutcome('A', { odd: 1.5 }), basketOutcome('B', { odd: 3 }));
  slip.draw(<BetPanel />);
  expect(screen.getByText('2 Events')).toBeTruthy();
  expect(screen.getByText('4.50')).toBeTruthy();
  fireEvent.press(screen.getByRole('button'));
  expect(getBasketMobileModal(slip.getState())).toBe(EMobileModalType.OUTCOMES);
});
