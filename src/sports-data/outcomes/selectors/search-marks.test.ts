import { regExpSearchString, searchRegExpReplaceFunc } from './search-marks';

it.each([
  ['қаз', 'Қазақстан', '<span>Қаз</span>ақстан'],
  ['中国', '中国队', '<span>中国</span>队'],
  ["O'zb", 'Oʻzbekiston', '<span>Oʻzb</span>ekiston'],
  ['a', 'Banana', 'B<span>a</span>nana'],
])('marks the search text %s in the name %s', (text, name, marked) => {
  expect(searchRegExpReplaceFunc(regExpSearchString(text))(name)).toBe(marked);
});
