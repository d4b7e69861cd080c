import {
  formatAmountForBackend,
  isAmbiguousAmount,
  maskPhoneNumber,
  maskValue,
  toPlainAmount,
} from './input';

it.each([
  ['1234567', '1 234 567'],
  ['1000.5', '1 000.5'],
  ['12a34b', '1 234'],
  ['1234.5678', '1 234.5 678'],
  ['1 234 567', '1 234 567'],
  [undefined, undefined],
])('formats the typed amount %p as %p', (typed, shown) => {
  expect(maskValue(typed)).toBe(shown);
});

it.each([
  ['79991234567', '+7 (999) 123-45-67'],
  ['+7 (999) 123-45-67', '+7 (999) 123-45-67'],
  ['89991234567', '+8 (999) 123-45-67'],
  ['799912', '+7 (999) 12'],
  ['7999', '+7 (999) '],
  ['7', '+7 '],
  ['7999123456789', '+7 (999) 12345-67-89'],
  ['', ''],
])('formats the phone number "%s" as "%s"', (typed, shown) => {
  expect(maskPhoneNumber(typed)).toBe(shown);
});

it('turns only the first comma of an amount into a decimal point', () => {
  expect(formatAmountForBackend('1,5,0')).toBe('1.5,0');
});

it.each([
  ['1700。5', '1700.5'],
  ['1 700．5', '1700.5'],
  ['1700，5', '1700.5'],
  ['100，000', undefined],
  ['100，000。50', undefined],
])('reads the amount %s, typed on a Chinese keyboard, as %s', (typed, amount) => {
  expect(isAmbiguousAmount(typed)).toBe(!amount);
  if (amount) expect(toPlainAmount(typed)).toBe(amount);
});
