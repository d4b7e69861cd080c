import { screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import type { ReactTestRendererJSON } from 'react-test-renderer';
import { BetCard } from '../card/BetCard';
import { basketOutcome } from '../outcomes/testing/basket-outcome';
import { basketProviderActions as actions } from '../state/slice';
import { runSlip } from '../testing/run-slip';
import { BasketList } from './BasketList';

jest.mock('../card/BetCard', () => ({ BetCard: jest.fn(() => null) }));
jest.mock('@/platform/operating-system', () => ({ isAndroid: true }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Returns the bet slip cards that were rendered since the previous call of this function, such as "A 2" for outcome A
 * with odd 2.
 */
const takeDrawn = () => {
  const drawn = jest
    .mocked(BetCard)
    .mock.calls.map(([{ outcome }]) => `${outcome.id} ${outcome.probability.odd}`);
  jest.mocked(BetCard).mockClear();
  return drawn;
};

it('re-renders only the card whose odd has changed', async () => {
  const [A, B, C] = [basketOutcome('A'), basketOutcome('B'), basketOutcome('C')];
  const slip = await runSlip(A, B, C);
  slip.draw(<BasketList />);
  expect(takeDrawn()).toEqual(['A 2', 'B 2', 'C 2']);

  const reads = slip.api.getBasket.mock.calls.length;
  await slip.wait(10_000);
  expect(slip.api.getBasket).toHaveBeenCalledTimes(reads + 2);
  expect(takeDrawn()).toEqual([]);

  slip.server.basket = [A, basketOutcome('B', { odd: 2.1 }), C];
  await slip.wait(5000);
  expect(takeDrawn()).toEqual(['B 2.1']);

  await slip.dispatch(actions.handleBetTypeTabChangeMobile({ betTypeTab: 'System' }));
  await slip.wait(1000);
  takeDrawn();
  slip.server.basket = [A, B, C];
  await slip.wait(5000);
  expect(takeDrawn()).toEqual(['B 2']);
});

it('makes the row as wide as its pages, because Android scrolls no list outside the bounds of a parent', async () => {
  const slip = await runSlip(basketOutcome('A'), basketOutcome('B'), basketOutcome('C'));
  slip.draw(<BasketList />);
  const getParts = ({ children }: ReactTestRendererJSON) => children as ReactTestRendererJSON[];
  const getWidth = ({ props }: ReactTestRendererJSON) => Number(StyleSheet.flatten(props.style).width);
  const [row] = getParts(screen.toJSON() as ReactTestRendererJSON);
  const pages = row ? getParts(row) : [];
  expect(pages).toHaveLength(3);
  expect(row && getWidth(row)).toBe(pages.reduce((sum, page) => sum + getWidth(page), 0));
});
