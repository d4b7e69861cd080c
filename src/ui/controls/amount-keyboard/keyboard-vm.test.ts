import { KeyboardVM } from './keyboard-vm';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const press = (keyboard: KeyboardVM, keys: string) => {
  for (const key of keys) keyboard.addSymbol(key);
};

it.each([
  ['.', ''],
  ['05', '0'],
  ['00', '0'],
  ['0.501', '0.50'],
  ['0.00', '0.00'],
  ['12.345', '12.34'],
  ['1.2.3', '1.23'],
  ['100', '100'],
  ['1234567891', '123456789'],
  ['1234567.12', '1234567.1'],
  ['12345678.1', '12345678.'],
])('turns the pressed keys %s into the amount "%s"', (keys, amount) => {
  const keyboard = new KeyboardVM();
  press(keyboard, keys);
  expect(keyboard.text).toBe(amount);
});

it.each([
  ['1500.50', '1500.50'],
  ['1 500,50', '1500.50'],
  ['1\u00a0500\u202f000', '1500000'],
  ['', ''],
  ['0,', '0.'],
  ['100,000', '100.000'],
  ['1,500.50', '1.500.50'],
  ['1234.567', '7'],
  ['007', '7'],
  ['.5', '7'],
  ['-5', '7'],
  ['1500 ₸', '7'],
  ['1234567.12', '7'],
])('replaces the amount 7 by the typed or pasted text "%s" if it is valid: "%s"', (typed, amount) => {
  const keyboard = new KeyboardVM();
  keyboard.setAmount('7');
  keyboard.typeAmount(typed);
  expect(keyboard.text).toBe(amount);
});

it.each([
  ['5000', '000', '3000'],
  ['1.5', '.5', '2.5'],
])('lets the user replace the first digit of %s: %s, %s', (amount, ...typed) => {
  const keyboard = new KeyboardVM();
  keyboard.setAmount(amount);
  for (const text of typed) {
    keyboard.typeAmount(text);
    expect(keyboard.text).toBe(text);
  }
});

it.each([
  ['25000', [1, 1], '⌫3', '35000'],
  ['100', [1, 1], '⌫2', '200'],
  ['1500', [1, 3], '9', '190'],
  ['1500', [0, 4], '⌫', ''],
  ['1500', [0, 0], '⌫0', '1500'],
  ['123456789', [3, 3], '0', '123456789'],
])(
  'applies keys at the selection: "%s", selected %j, keys %s',
  (text, [start = 0, end = 0], keys, amount) => {
    const keyboard = new KeyboardVM();
    keyboard.setAmount(text);
    let selected = { start, end };
    keyboard.followCaret(() => selected);
    for (const key of keys) {
      if (key === '⌫') keyboard.deleteSymbol();
      else keyboard.addSymbol(key);
      const caret = keyboard.text.length - (keyboard.behindCaret ?? 0);
      selected = { start: caret, end: caret };
    }
    expect(keyboard.text).toBe(amount);
  },
);

it('accepts a long amount from code, but no further keys until it is short enough', () => {
  const keyboard = new KeyboardVM();
  keyboard.setAmount('123456789012');
  press(keyboard, '3');
  expect(keyboard.text).toBe('123456789012');
  for (let count = 0; count < 4; count += 1) keyboard.deleteSymbol();
  press(keyboard, '34');
  expect(keyboard.text).toBe('123456783');
});

it('clears errors at each change, and validates one second after the last change', () => {
  const keyboard = new KeyboardVM();
  const [validate, clearErrors] = [jest.fn(), jest.fn()];
  keyboard.init(validate, clearErrors);
  press(keyboard, '1');
  jest.advanceTimersByTime(600);
  press(keyboard, '2');
  jest.advanceTimersByTime(999);
  expect(validate).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(validate).toHaveBeenCalledTimes(1);
  expect(clearErrors).toHaveBeenCalledTimes(2);

  press(keyboard, '.34');
  clearErrors.mockClear();
  press(keyboard, '5');
  expect(clearErrors).not.toHaveBeenCalled();
  keyboard.deleteAmount();
  expect(clearErrors).not.toHaveBeenCalled();
});
