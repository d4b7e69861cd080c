import { isNumeric, padNumber } from './numbers';
import { getDeclinationType } from './plurals';

it.each([
  [0, [1, 21, 101, 121]],
  [1, [2, 3, 4, 22, 102, 104]],
  [2, [0, 5, 10, 11, 12, 14, 15, 19, 20, 25, 100, 105, 111, 112]],
])('returns the plural form %i for the counts %j', (form, counts) => {
  expect(counts.filter((count) => getDeclinationType(count) !== form)).toEqual([]);
});

it('recognises numeric values', () => {
  const numeric = [12.5, '12.5', ' 7 ', '', null];
  const others = [undefined, '12,5', '7a', 'Infinity', Number.NaN];
  expect([...numeric, ...others].filter(isNumeric)).toEqual(numeric);
});

it('adds leading zeros to a code and never shortens it', () => {
  expect([padNumber(42), padNumber(7, 2), padNumber('12345')]).toEqual(['0042', '07', '12345']);
});
