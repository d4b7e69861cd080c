import { getCheckPassword } from './passwords';
import { EMAIL_VALIDATION_FORMAT_REGEX, EMAIL_VALIDATION_REGEX } from './patterns';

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
  [['current', 'secret1', 'secret2'], [[confirm, 'entered passwords do not match']]],
  [['a@б', 'secret1', 'secret1'], []],
  [['с кириллицей', 'a-[b]"c\'', 'a-[b]"c\''], []],
])(
  'finds all errors of the password form: %j',
  ([oldPassword = '', newPassword = '', confirmPassword = ''], errors) => {
    const found = getCheckPassword({ oldPassword, newPassword, confirmPassword });
    expect(found.map(({ type, text }) => [type, text])).toEqual(errors);
  },
);

it.each([
  ['aigerim.s@mail.kz', true, true],
  ['айгерим@почта.kz', true, true],
  ['a@mail.kz', true, false],
  ['aigerim+bet@mail.kz', true, false],
  ['aigerim@my-company.kz', true, false],
  ['aigerim@mail.company.kz', true, false],
  ['aigerim@почта.рф', true, false],
  ['aigerim@mail', false, false],
  ['aigerim mail.kz', false, false],
])(
  'checks the e-mail address "%s": valid %s, and by the stricter pattern %s',
  (address, isValid, isStrictlyValid) => {
    expect(EMAIL_VALIDATION_FORMAT_REGEX.test(address)).toBe(isValid);
    expect(EMAIL_VALIDATION_REGEX.test(address)).toBe(isStrictlyValid);
  },
);
