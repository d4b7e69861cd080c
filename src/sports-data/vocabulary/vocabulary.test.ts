import { CLIENT_FILTERED_PROBS_MAP, getMainOutcomeProbability, MainOutcomeTypes } from '.';

it('finds the odd of a main outcome by the code of its type', () => {
  const lookup = { probs: { 1001: 'home', 1002: 'draw' }, mainOutcomeTypes: { П1: 1001 } };
  expect(getMainOutcomeProbability({ ...lookup, mainOutcomeType: 'W1' })).toBe('home');
  expect(getMainOutcomeProbability({ ...lookup, mainOutcomeType: 'WX' })).toBeUndefined();
  expect(getMainOutcomeProbability(lookup)).toBeUndefined();
});

it('writes each code with the right Latin and Cyrillic letters', () => {
  expect(MainOutcomeTypes.WX).toBe('\u0425');
  expect(MainOutcomeTypes.W1_X2).toBe('\u041f1_x2');
  expect(CLIENT_FILTERED_PROBS_MAP.TOTAL_WITH_OT).toEqual([
    '\u0422\u043e\u0442\u0411\u0441\u041e\u0422[]',
    '\u0422\u043e\u0442\u041c\u0441\u041e\u0422[]',
  ]);
});
