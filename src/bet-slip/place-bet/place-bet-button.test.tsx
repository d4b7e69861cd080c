import { fireEvent, screen } from '@testing-library/react-native';
import { ITypeformServiceTid } from '@/account/surveys/typeform-service';
import { noAnswer } from '@/api/testing/failed-requests';
import { container } from '@/core/ioc';
import { cameBack, wokeUp } from '@/core/store/came-back';
import { BetBasket } from '../card-list/BetBasket';
import { basketOutcome } from '../outcomes/testing/basket-outcome';
import { basketProviderActions as actions } from '../state/slice';
import { runSlip } from '../testing/run-slip';
import { PlaceBetButton } from './PlaceBetButton';

const countForSurvey = jest.fn();
container.set(ITypeformServiceTid, { sendEvent: countForSurvey } as never);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const A = basketOutcome('A');
const B = basketOutcome('B');
const ended = basketOutcome('B', { event: { ...B.event, status: 'EVENT_ENDED' } });
const suspended = basketOutcome('A', { event: { ...A.event, status: 'EVENT_SUSPENDED' } });
const suspendedToo = basketOutcome('C', {
  event: { ...basketOutcome('C').event, status: 'EVENT_SUSPENDED' },
});
const sameMatch = basketOutcome('B', { event: A.event, probability: { ...A.probability, outcomeTypeId: 2 } });

const PLACED = 'Bet successfully placed!';
const OVER = 'Some events have finished';
const SUSPENDED = 'Betting is suspended';
const RELATED = 'Unable to place a bet';

it.each([
  ['places one bet, however often it is pressed', [A, B], 'Ordinar', { bets: 1, told: [PLACED] }],
  ['says that the match is over', [ended], 'Ordinar', { bets: 0, told: [OVER] }],
  ['says that bets are suspended', [suspended], 'Ordinar', { bets: 0, told: [SUSPENDED] }],
  ['tells rather what is over', [suspended, ended], 'Express', { bets: 0, told: [OVER] }],
  ['bets on the others, and says that one is over', [A, ended], 'Ordinar', { bets: 1, told: [OVER, PLACED] }],
  ['says that outcomes of one match are related', [A, sameMatch], 'Express', { bets: 0, told: [RELATED] }],
  ['bets on both one by one', [A, sameMatch], 'Ordinar', { bets: 1, told: [PLACED] }],
] as const)('%s', async (_, held, betTypeTab, { bets, told }) => {
  countForSurvey.mockClear();
  const slip = await runSlip(...held);
  await slip.dispatch(
    actions.handleBetTypeTabChange({ betTypeTab }),
    actions.setOrdinarAmount({ outcomeId: held[0].id, amount: '100' }),
    actions.setExpressAmount({ amount: '100' }),
  );
  const onPress = jest.fn();
  slip.draw(<PlaceBetButton onPress={onPress} />);
  fireEvent.press(screen.getByRole('button', { name: 'Place bet' }));
  fireEvent.press(screen.getByRole('button', { name: 'Place bet' }));
  await slip.wait(500);
  expect(slip.server.bets).toHaveLength(bets);
  expect(onPress).toHaveBeenCalledTimes(bets);
  expect(countForSurvey).toHaveBeenCalledTimes(bets);
  expect([...new Set(slip.told())]).toEqual(told);
});

it.each([
  ['the bin', () => fireEvent.press(screen.getByLabelText('Delete', { includeHiddenElements: true }))],
  ['a screen reader', () => fireEvent(screen.getByText('23 December'), 'accessibilityAction')],
])('waits for the server to take out what was removed by %s, and never bets on it', async (_, remove) => {
  const C = basketOutcome('C');
  const slip = await runSlip(A, B, C);
  slip.api.deleteBasketOutcome.mockImplementationOnce(async () => {
    await new Promise((resolve) => setTimeout(resolve, 400));
    slip.server.basket = [B, C];
  });
  await slip.dispatch(
    actions.handleBetTypeTabChange({ betTypeTab: 'Express' }),
    actions.setExpressAmount({ amount: '100' }),
  );
  slip.draw(
    <>
      <BetBasket id="A" input={false} isPrevIdSame={false} />
      <PlaceBetButton />
    </>,
  );
  const placeBet = screen.getByRole('button', { name: 'Place bet' });
  const press = () => fireEvent.press(placeBet);
  remove();
  press();
  await slip.wait(1000);
  expect(slip.server.bets).toEqual([]);
  press();
  await slip.wait(500);
  expect(slip.server.bets.map(({ outcomes }) => outcomes.length)).toEqual([2]);
});

it.each([
  ['an accumulator', [A, B], 'Express', 3],
  ['what becomes one', [A], 'Ordinar', 2],
] as const)(
  'never places %s without the outcome that is on its way to it',
  async (_, held, betTypeTab, count) => {
    const slip = await runSlip(...held);
    await slip.dispatch(
      actions.handleBetTypeTabChange({ betTypeTab }),
      actions.setOrdinarAmount({ outcomeId: 'A', amount: '100' }),
      actions.setExpressAmount({ amount: '100' }),
    );
    slip.draw(<PlaceBetButton />);
    const press = () => fireEvent.press(screen.getByRole('button', { name: 'Place bet' }));
    const { probability, event } = basketOutcome('C');
    await slip.dispatch(actions.addOutcomeToBasket({ eventProbability: probability, eventId: event.id }));
    press();
    await slip.wait(500);
    expect(slip.server.bets).toEqual([]);
    press();
    await slip.wait(500);
    expect(slip.server.bets.map(({ outcomes }) => outcomes.length)).toEqual([count]);
  },
);

it('places the accumulator as it is when nothing is heard of an outcome for long', async () => {
  const slip = await runSlip(A, B);
  slip.api.updateBasketOutcomes.mockReturnValueOnce(new Promise(() => {}));
  await slip.dispatch(
    actions.handleBetTypeTabChange({ betTypeTab: 'Express' }),
    actions.setExpressAmount({ amount: '100' }),
  );
  slip.draw(<PlaceBetButton />);
  const { probability, event } = basketOutcome('C');
  await slip.dispatch(actions.addOutcomeToBasket({ eventProbability: probability, eventId: event.id }));
  await slip.wait(10_500);
  fireEvent.press(screen.getByRole('button', { name: 'Place bet' }));
  await slip.wait(500);
  expect(slip.server.bets).toHaveLength(1);
});

it.each([
  ['20', 'The bet amount is too small'],
  ['5001', 'The maximum bet amount is exceeded'],
  ['1.000', 'Invalid amount'],
])(
  'says of several single bets that one has a wrong stake, %s, which may be out of sight, rather than that another is suspended',
  async (amount, told) => {
    const slip = await runSlip(basketOutcome('A', { maxBet: 5000_00 }), B, suspendedToo);
    slip.server.balance = 10_000_00;
    await slip.dispatch(
      actions.setOrdinarAmount({ outcomeId: 'A', amount }),
      actions.setOrdinarAmount({ outcomeId: 'B', amount: '100' }),
    );
    const before = slip.told().length;
    slip.draw(<PlaceBetButton />);
    fireEvent.press(screen.getByRole('button', { name: 'Place bet' }));
    await slip.wait(500);
    expect([slip.server.bets, slip.told().slice(before)]).toEqual([[], [told]]);
  },
);

it('says that matches of a dependent group are related', async () => {
  const slip = await runSlip(A, B);
  slip.server.dependentEventGroups = [[A.event.id, B.event.id]];
  await slip.wait(6000);
  await slip.dispatch(
    actions.handleBetTypeTabChange({ betTypeTab: 'Express' }),
    actions.setExpressAmount({ amount: '100' }),
  );
  slip.draw(<PlaceBetButton />);
  fireEvent.press(screen.getByRole('button', { name: 'Place bet' }));
  await slip.wait(500);
  expect([slip.server.bets, slip.told()]).toEqual([[], [RELATED]]);
});

it('takes no bet on odds that the server has stopped telling, and says so; one failed read stops nothing', async () => {
  const slip = await runSlip(A);
  await slip.dispatch(actions.setOrdinarAmount({ outcomeId: 'A', amount: '100' }));
  slip.draw(<PlaceBetButton />);
  const press = () => fireEvent.press(screen.getByRole('button', { name: 'Place bet' }));
  slip.api.getBasket.mockRejectedValue(noAnswer());
  await slip.wait(13_000);
  press();
  await slip.wait(500);
  expect([slip.server.bets, slip.told()]).toEqual([[], ['The odds may have changed']]);

  slip.api.getBasket.mockReset().mockResolvedValueOnce({ data: { outcomes: [A] } });
  await slip.dispatch(cameBack());
  slip.api.getBasket.mockRejectedValueOnce(noAnswer());
  await slip.wait(5500);
  press();
  await slip.wait(500);
  expect(slip.server.bets).toHaveLength(1);
});

it('takes no bet on the odds from before a sleep, not even by the press that comes with the wake', async () => {
  const slip = await runSlip(A);
  await slip.dispatch(actions.setOrdinarAmount({ outcomeId: 'A', amount: '100' }));
  slip.draw(<PlaceBetButton />);
  const press = () => fireEvent.press(screen.getByRole('button', { name: 'Place bet' }));
  const answer = { data: { outcomes: [A] } };
  slip.api.getBasket.mockReturnValueOnce(new Promise((resolve) => setTimeout(resolve, 1000, answer)));
  jest.setSystemTime(Date.now() + 60_000);
  press();
  await slip.dispatch(wokeUp());
  press();
  await slip.wait(500);
  expect([slip.server.bets, slip.told()]).toEqual([[], ['The odds may have changed']]);

  await slip.wait(1000);
  press();
  await slip.wait(500);
  expect(slip.server.bets).toHaveLength(1);
});
