import { dictionaries, supplement } from '.';

type Table = Record<string, string>;

const placeholders = (text = '') => String(text.match(/{{\w+}}/g)?.sort());

const differing = (texts: Table, english: Table) =>
  Object.keys(english).filter((key) => placeholders(texts[key]) !== placeholders(english[key]));

describe.each<[string, Record<string, Table>]>([
  ['dictionaries', dictionaries],
  ['supplement', supplement],
])('%s', (_name, { en = {}, ...others }) => {
  test.each(Object.entries(others))(
    '%s has the keys and the placeholders of the English texts',
    (_language, texts) => {
      expect(Object.keys(texts).sort()).toEqual(Object.keys(en).sort());
      expect(differing(texts, en)).toEqual([]);
    },
  );

  test('no text is empty', () => {
    expect(Object.values({ en, ...others }).flatMap(Object.values)).not.toContainEqual(
      expect.stringMatching(/^\s*$/),
    );
  });
});

test('no family of texts is left out or hides a key of another', () => {
  expect(Object.keys(dictionaries.en)).toHaveLength(902);
});
