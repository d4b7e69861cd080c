import { PROMOTIONS, removeTags } from './promotions';

it.each([
  ['<p>Rules</p><ol><li>One</li><li>Two</li></ol>', 'Rules\nOne\n\nTwo'],
  ['<ul><li>One</li><li>Two</li></ul>', 'One\n\nTwo'],
  ['<p>One</p><p>Two</p><p>Three</p>', 'OneTwo\n\nThree'],
  ['a<br/>b', 'a\nb'],
  ['a<br/>b<br/>c', 'a\nc'],
  ['&laquo;a&raquo;', '&laquo;a&raquo;'],
])('replaces tags by line breaks: %s', (fragment, text) => expect(removeTags(fragment)).toBe(text));

it('converts the rules of every promotion to plain text, with a line break between them', () => {
  const rules = PROMOTIONS.map(({ info }) => removeTags(info));
  expect(rules.map((text) => text.split('\n\n').length)).toEqual([17, 18, 8, 1]);
  expect(rules.filter((text) => /[<>&]/.test(text))).toEqual([]);
});
