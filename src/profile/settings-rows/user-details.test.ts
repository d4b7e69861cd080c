import { getFullName, maskPhone } from './user-details';

it.each([
  ['+77010000001', '+7701***01'],
  ['77010000001', '77010***1'],
  ['+7 701 000 00 01', '+7 701 000 00 01'],
  ['+77010', '+77010'],
  [undefined, undefined],
])('hides the middle of the phone number %s', (phone, masked) => {
  expect(maskPhone(phone)).toBe(masked);
});

it('returns the full name of a user without a middle name, and an empty text without a name', () => {
  expect([getFullName({ secondName: 'Kim', firstName: 'Anna' }), getFullName({})]).toEqual(['Kim Anna', '']);
});
