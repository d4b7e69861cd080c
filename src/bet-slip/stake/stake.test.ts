import { readStake } from '../rules/read-stake';
import { getFavoriteStake, getNextPosition } from './favorite-stake';
import { replaceInputValue, validateBasketInputValue } from './input-value';

const IGNORED = null;

it.each([
  ['', '', ''],
  ['.', '0.', '0.'],
  [',', '0.', '0.'],
  ['05', '0.5', '0.5'],
  ['007', '007', '007'],
  ['12,5', '12.5', '12.5'],
  ['1700。', '1700.', '1700.'],
  ['1，000，000', '1.000.000', '1.000.000'],
  ['1200.505', '1200.50', '1200.50'],
  ['0,505', '0.50', '0.50'],
  ['100,000', '100.000', '100.000'],
  ['1.0000', '1.0000', '1.0000'],
  ['1 000,50', '1000.50', undefined],
  ['1\u00a0000\u202f000,5', '1000000.5', undefined],
  ['1 2.56', '12.56', '1 2.5'],
  ['1.2.', '1.2', '1.2'],
  ['1.2.3', '1.2.3', '1.2.3'],
  ['100,000.50', '100.000.50', '100.000.50'],
  ['1,000,000', '1.000.000', '1.000.000'],
  ['a', '', ''],
  ['1a2', IGNORED, '1a'],
  ['-5', IGNORED, '-'],
])('converts the typed text %j to the stake %j', (typed, stake, given) => {
  const { isValid, amount } = replaceInputValue(typed);
  expect(isValid ? amount : IGNORED).toBe(stake);
  if (given !== undefined) expect(validateBasketInputValue(typed)).toBe(given);
});

it('lets the user replace the first digit of 500', () => {
  expect(replaceInputValue('00', '500').amount).toBe('00');
  expect(replaceInputValue('300', '00').amount).toBe('300');
  // The user has replaced the whole stake. A busy phone reports both digits before the app shows the first one.
  expect(replaceInputValue('05', '250').amount).toBe('0.5');
});

it.each([
  ['1.2.', 1.2],
  ['100.000.50', 0],
  ['100.000', 0],
  ['100.00', 100],
  ['0.', 0],
  ['.5', 0.5],
  ['1\u00a0000,50', 1000.5],
  ['.', 0],
  ['', 0],
  [undefined, 0],
])('reads the stake %j as %d', (text, stake) => {
  expect(readStake(text)).toBe(stake);
});

it.each([
  [500, 'CURRENCY', 99.6, 50, 500],
  [10, 'PERCENTAGE', 1234, 50, 123],
  [5, 'PERCENTAGE', 50, 50, 3],
  [5, 'PERCENTAGE', 8, 50, 1],
  [100, 'PERCENTAGE', 99.6, 50, 99.6],
  [25, 'PERCENTAGE', 0, 50, 0],
  [5, 'PERCENTAGE', 12.34, 0.1, 0.62],
] as const)(
  'converts the favourite amount %d (%s) with balance %d and minimum %d to the stake %d',
  (amount, type, balance, minBet, stake) => {
    expect(getFavoriteStake(amount, type, balance, minBet)).toBe(stake);
  },
);

it.each([
  ['from the smallest to the largest favourite amount and back', 3, '++++---', [0, 1, 2, 2, 1, 0, 0]],
  ['to the only favourite amount each time', 1, '++-', [0, 0, 0]],
])('the plus and minus buttons move %s', (_, count, presses, positions) => {
  let position: number | undefined;
  const reached = [...presses].map((press) => {
    const next = getNextPosition(position, press === '+' ? 1 : -1, count);
    if (next < count) position = next;
    return position;
  });
  expect(reached).toEqual(positions);
});

it('the minus button continues from the last favourite amount if the list has become shorter', () => {
  expect(getNextPosition(4, -1, 2)).toBe(0);
});
