import { fireEvent, screen } from '@testing-library/react-native';
import { ITypeformServiceTid } from '@/account/surveys/typeform-service';
import { noResponse } from '@/api/testing/failed-requests';
import { container } from '@/core/ioc';
import { basketOutcome } from '../outcomes/testing/basket-outcome';
import { selectIsChangeUnderWay } from '../selectors/slip';
import { basketProviderActions as actions } from '../state/slice';
import { runSlip, type Slip } from '../testing/run-slip';
import { PlaceBetButton } from './PlaceBetButton';

container.set(ITypeformServiceTid, { sendEvent: () => {} } as never);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const CHANGED = 'Unable to place a bet';
const PLACED = 'Bet successfully placed!';

/** Shows the button for an accumulator on three outcomes. */
const showButton = async () => {
  const slip = await runSlip(...['A', 'B', 'C'].map((id) => basketOutcome(id)));
  await slip.dispatch(
    actions.handleBetTypeTabChangeMobile({ betTypeTab: 'Express' }),
    actions.setExpressAmount({ amount: '100' }),
  );
  slip.draw(<PlaceBetButton />);
  const press = () => fireEvent.press(screen.getByRole('button', { name: 'Place bet' }));
  /** Waits until the change is visible and "Place bet" has stopped loading. */
  const waitForChange = async () => {
    const before = slip.ids().join();
    while (slip.ids().join() === before || selectIsChangeUnderWay(slip.getState())) await slip.wait(100);
  };
  return { slip, press, waitForChange };
};

it('explains presses for two seconds after another device has replaced an outcome, and ignores a double tap at their end', async () => {
  const { slip, press, waitForChange } = await showButton();
  slip.server.basket = ['A', 'B', 'D'].map((id) => basketOutcome(id));
  await waitForChange();
  press();
  await slip.wait(1800);
  press();
  await slip.wait(400);
  press();
  await slip.wait(400);
  expect([slip.server.bets, slip.getMessages()]).toEqual([[], [CHANGED, CHANGED]]);
  await slip.wait(200);
  press();
  await slip.wait(500);
  expect(slip.server.bets).toHaveLength(1);
});

const removeHere = (slip: Slip) => slip.dispatch(actions.deleteBasketOutcome({ outcomeId: 'A' }));

it.each([
  ['has removed an outcome', removeHere],
  [
    'has removed an outcome, although the shorter bet slip arrives before the response to the removal',
    async (slip: Slip) => {
      slip.api.deleteBasketOutcome.mockImplementationOnce(async ({ outcomeId }) => {
        slip.server.basket = slip.server.basket.filter(({ id }) => id !== outcomeId);
        await new Promise((resolve) => setTimeout(resolve, 500));
      });
      await removeHere(slip);
      await slip.dispatch(actions.getBasket());
    },
  ],
  [
    'has added an outcome, although the response was lost',
    (slip: Slip) => {
      slip.api.updateBasketOutcomes.mockImplementationOnce(async () => {
        slip.server.basket = [...slip.server.basket, basketOutcome('D')];
        throw noResponse();
      });
      const { probability, event } = basketOutcome('D');
      return slip.dispatch(actions.addOutcomeToBasket({ eventProbability: probability, eventId: event.id }));
    },
  ],
])('places the bet right after the user %s', async (_, change) => {
  const { slip, press, waitForChange } = await showButton();
  const isChanged = waitForChange();
  await change(slip);
  await isChanged;
  press();
  await slip.wait(500);
  expect(slip.getMessages()).toEqual([PLACED]);
});
