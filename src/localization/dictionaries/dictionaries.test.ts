import { type Dictionary, dictionaries } from '.';

type Table = Record<string, string>;

const placeholders = (text = '') => String(text.match(/{{\w+}}/g)?.sort());

const differing = (texts: Table, english: Table) =>
  Object.keys(english).filter((key) => placeholders(texts[key]) !== placeholders(english[key]));

describe.each(Object.entries<() => Dictionary | Promise<Dictionary>>(dictionaries))(
  'the dictionary "%s"',
  (_language, load) => {
    test.each(['texts', 'supplement'] as const)(
      'has the keys and the placeholders of the English %s, and none is empty',
      async (part) => {
        const texts: Table = (await load())[part];
        const english = dictionaries.en()[part];
        expect(Object.keys(texts).sort()).toEqual(Object.keys(english).sort());
        expect(differing(texts, english)).toEqual([]);
        expect(Object.values(texts)).not.toContainEqual(expect.stringMatching(/^\s*$/));
      },
    );

    it('names the pages in its messages as they are called in the app', async () => {
      const { texts, supplement } = await load();
      expect(supplement['desc_bet unanswered']).toContain(texts['my bets']);
      expect(supplement['desc_withdrawal not seen']).toContain(texts['in processing']);
    });
  },
);

test('no group of texts is missing or replaces a key of another group', () => {
  const { length } = Object.keys(dictionaries.en().texts);
  expect(`${length} texts; new ones belong into supplement`).toBe(
    '902 texts; new ones belong into supplement',
  );
});
