import { screen } from '@testing-library/react-native';
import { basketOutcome } from '../outcomes/testing/basket-outcome';
import { selectIsPlaceBetDisabled } from '../selectors/readiness';
import { basketProviderActions as actions } from '../state/slice';
import { runSlip, type Slip } from '../testing/run-slip';
import { ReturnedOddsShield } from './PlaceBetShields';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const suspend = async ({ server }: Slip) => {
  server.basket = [basketOutcome('A', { status: 'CATEGORY_SUSPENDED' }), basketOutcome('B')];
};
const resume = async ({ server }: Slip) => {
  server.basket = [basketOutcome('A', { odd: 1.2 }), basketOutcome('B')];
};
const resumeUnchanged = async ({ server }: Slip) => {
  server.basket = [basketOutcome('A'), basketOutcome('B')];
};
const outdate = (slip: Slip) => slip.dispatch(actions.outdateOdds());
const remove = (slip: Slip) => slip.dispatch(actions.deleteBasketOutcome({ outcomeId: 'A' }));

it.each([
  ['ignores presses for a moment after suspended odds have returned', suspend, resume, true],
  ['ignores presses for a moment after new odds have replaced outdated ones', outdate, resume, true],
  ['accepts presses right after suspended odds have returned unchanged', suspend, resumeUnchanged, false],
  ['accepts presses right after the user has removed a suspended outcome', suspend, remove, false],
])('%s', async (_, pause, end, isShielded) => {
  const slip = await runSlip(basketOutcome('A'), basketOutcome('B'));
  await slip.dispatch(actions.handleBetTypeTabChangeMobile({ betTypeTab: 'Express' }));
  slip.draw(<ReturnedOddsShield />);
  const isPaused = () => selectIsPlaceBetDisabled(slip.getState());
  await pause(slip);
  while (!isPaused()) await slip.wait(100);
  expect(screen.toJSON()).toBeNull();
  await end(slip);
  while (isPaused()) await slip.wait(100);
  expect(screen.toJSON() !== null).toBe(isShielded);
  await slip.wait(500);
  expect(screen.toJSON()).toBeNull();
});
