import { dictionaries } from '@/localization/dictionaries';
import { setTranslations } from '@/localization/translator';
import { customizeGroupName, renderMustacheTemplate, shouldCustomizeName } from '.';

beforeAll(() => setTranslations(dictionaries.en()));

it.each([
  ['withPlus', '1.5 -1.5 0 0.0 abc', '+1.5 -1.5 0 0.0 +abc'],
  [
    'orderRu1',
    '0 1 2 3 4 13 20 21 22 23 30 111 -3',
    '0-ой 1-ый 2-ой 3-ий 4-ый 13-ый 20-ый 21-ый 22-ой 23-ий 30-ой 111-ый -3-ий',
  ],
  ['orderRu2', '1 3 11 13 23', '1-ое 3-ье 11-ое 13-ье 23-ье'],
  ['orderRu3', '3 5 13', '3-ья 5-ая 13-ья'],
])('applies the template function %s to the numbers %s', (name, numbers, expected) => {
  const results = numbers.split(' ').map((n) => renderMustacheTemplate(`{$#${name}}{$n}{$/${name}}`, { n }));
  expect(results.join(' ')).toBe(expected);
});

it.each([
  [
    'pluralRu1',
    'гол',
    '1 гол, 2 гола, 5 голов, 11 голов, 20 голов, 21 гол, 22 гола, 111 гол, 0 голов, -2 гола, 2.5 голов',
  ],
  ['pluralRu2', 'очко', '1 очко, 3 очка, 5 очков, 12 очков'],
  ['pluralRu3', 'минута', '1 минута, 2 минуты, 5 минут, 15 минут, 21 минута'],
])('applies the template function %s, which selects the right plural of "%s"', (name, word, expected) => {
  const results = expected
    .split(', ')
    .map((text) =>
      renderMustacheTemplate(`{$#${name}}{$n} ${word}{$/${name}}`, { n: text.split(' ')[0] ?? '' }),
    );
  expect(results.join(', ')).toBe(expected);
});

it.each([
  ['{$#scoreFn}{$h} {$a}{$/scoreFn}', { h: '2', a: '1' }, '2:1'],
  ['{$#scoreFn}{$h} {$a}{$/scoreFn}', { h: '-1', a: '-1' }, 'Any other'],
  ['{$#withParentheses}{$#withPlus}{$h}{$/withPlus}{$/withParentheses}', { h: '2' }, '(+2)'],
  ['{$name} to score{$missing}', { name: "Kim & O'Dea" }, "Kim & O'Dea to score"],
  ['Goals } of {$ half', {}, 'Goals } of {$ half'],
])('renders the name template "%s" with the values %j as "%s"', (template, view, expected) => {
  expect(renderMustacheTemplate(template, view)).toBe(expected);
});

it.each([
  ['{$name}', true],
  ['} {$', true],
  ['{$', false],
  ['', false],
  [undefined, false],
])('recognises whether "%s" is a template: %s', (name, expected) => {
  expect(shouldCustomizeName(name)).toBe(expected);
});

it('adds parameters to the title of a group if the title is a template', () => {
  const outcome = { parameters: [{ type: 'PARAMETER_PERIOD_NUMBER' as const, value: '2' }] };
  const sides = {
    homeCompetitors: [
      { id: 1, name: 'Ajax' },
      { id: 2, name: 'Bari' },
    ],
    awayCompetitors: [],
  };
  const title = (shouldCustomizeGroupName: boolean) =>
    customizeGroupName(
      '{$competitor1}: {$PARAMETER_PERIOD_NUMBER}',
      [outcome],
      { shouldCustomizeGroupName },
      sides,
    );
  expect(title(true)).toBe('Ajax, Bari: 2');
  expect(title(false)).toBe('{$competitor1}: {$PARAMETER_PERIOD_NUMBER}');
});
