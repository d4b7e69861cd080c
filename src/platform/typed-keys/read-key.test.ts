import { readKey } from './read-key';

const press = { ctrlKey: false, metaKey: false, altKey: false, repeat: false };

it.each([
  ['the upper row', { key: '1', code: 'Digit1' }, '1'],
  ['the upper row of a Kazakh keyboard', { key: 'ә', code: 'Digit2' }, '2'],
  ['the numeric keypad without Num Lock', { key: 'End', code: 'Numpad1' }, '1'],
  ['a keyboard whose digits have other places', { key: '7', code: 'Digit1' }, '7'],
  ['another key', { key: 'Backspace', code: 'Backspace' }, 'Backspace'],
  ['a shortcut', { key: '1', code: 'Digit1', ctrlKey: true }, undefined],
  ['a key that is held', { key: '1', code: 'Digit1', repeat: true }, undefined],
])('reads %s', (_name, pressed, expected) => {
  expect(readKey({ ...press, ...pressed })).toBe(expected);
});
