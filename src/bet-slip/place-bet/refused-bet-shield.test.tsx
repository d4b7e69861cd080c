import { screen } from '@testing-library/react-native';
import { createHttpError, refusal } from '@/api/testing/failed-requests';
import { basketOutcome } from '../outcomes/testing/basket-outcome';
import { basketProviderActions as actions } from '../state/slice';
import { runSlip } from '../testing/run-slip';
import { RefusedBetShield } from './PlaceBetShields';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('ignores presses for a second after each refused or unclear bet, but not when the slip is opened later', async () => {
  const slip = await runSlip(basketOutcome('A'));
  const { unmount } = slip.draw(<RefusedBetShield />);
  const isShielded = () => screen.toJSON() !== null;
  const refused = refusal('BET_CHANGED_COEFFICIENT');
  for (const error of [refused, refused, createHttpError(503, null)]) {
    slip.api.makeBet.mockRejectedValueOnce(error);
    await slip.dispatch(actions.setOrdinarAmount({ outcomeId: 'A', amount: '100' }), actions.makeBet());
    while (slip.getMessages().length === 0) await slip.wait(100);
    expect(isShielded()).toBe(true);
    await slip.wait(1000);
    expect(isShielded()).toBe(false);
    slip.toasts.removeNotification();
  }
  unmount();
  slip.draw(<RefusedBetShield />);
  expect(isShielded()).toBe(false);
});
