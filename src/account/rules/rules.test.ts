import { getCheckPassword } from './passwords';
import { EMAIL_VALIDATION_REGEX } from './patterns';

const old = 'oldPassword';
const renewed = 'newPassword';
const confirm = 'confirmPassword';

it.each([
  [
    ['', '', ''],
    [
      [renewed, 'mandatory entry in Latin'],
      [renewed, 'at least 6 characters'],
      [renewed, ''],
      [confirm, ''],
      [old, ''],
    ],
  ],
  [['current', 'abc12', 'abc12'], [[renewed, 'at least 6 characters']]],
  [['current', 'long enough', 'long enough'], [[renewed, 'mandatory entry in Latin']]],
  [['current', 'пароль', 'пароль'], [[renewed, 'mandatory entry in Latin']]],
  [
    ['abc', 'secret1', 'secret2'],
    [
      [old, 'at least 6 characters'],
      [confirm, 'entered passwords do not match'],
    ],
  ],
  [['с кириллицей', 'a-[b]"c\'', 'a-[b]"c\''], []],
])(
  'finds in %j what is wrong with a new password',
  ([oldPassword = '', newPassword = '', confirmPassword = ''], errors) => {
    const found = getCheckPassword({ oldPassword, newPassword, confirmPassword });
    expect(found.map(({ type, text }) => [type, text])).toEqual(errors);
  },
);

it.each([
  ['aigerim.s@mail.kz', true],
  ['айгерим@почта.kz', true],
  ['a@mail.kz', false],
  ['aigerim@mail.example', false],
  ['aigerim@почта.рф', false],
])('takes "%s" for an e-mail address: %s', (address, isOne) => {
  expect(EMAIL_VALIDATION_REGEX.test(address)).toBe(isOne);
});
