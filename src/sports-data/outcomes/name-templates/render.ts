import mustache from 'mustache';
import { CoreConfiguration } from '@/core/config/core-configuration';
import { templateTags } from '../../vocabulary/should-customize-name';
import { scoreOf, withSign } from '../rules/parameter-texts';

/**
 * The server's names for outcomes can contain functions. For example, `withParentheses` turns "2.5" into "(2.5)".
 * `render` replaces keys in the text, such as "{$competitor1}", by their values.
 */
type SectionFunction = (text: string, render: (text: string) => string) => string;

const sectionOf =
  (rewrite: (text: string) => string): (() => SectionFunction) =>
  () =>
  (text, render) =>
    rewrite(render(text));

const readCount = (text: string) => {
  const count = Number(text);
  const size = Math.abs(count);
  return {
    written: Number.isNaN(count) ? text : String(count),
    lastDigit: size % 10,
    isTeen: size >= 10 && size <= 20,
  };
};

const ordinal = (ending: (count: ReturnType<typeof readCount>) => string) =>
  sectionOf((text) => {
    const count = readCount(text);
    return `${count.written}-${ending(count)}`;
  });

/** Returns the three forms that a Russian noun has after numbers, as in "1 гол", "2 гола" and "5 голов". */
type WordForms = (word: string) => [one: string, few: string, many: string];

const plural = (formsOf: WordForms) =>
  sectionOf((text) => {
    const [number = '', word] = text.split(' ');
    if (!word) return text;
    const { written, lastDigit, isTeen } = readCount(number);
    const [one, few, many] = formsOf(word);
    if (isTeen) return `${written} ${many}`;
    if (lastDigit === 1) return `${written} ${one}`;
    return `${written} ${[2, 3, 4].includes(lastDigit) ? few : many}`;
  });

const stemOf = (word: string) => word.slice(0, -1);

const sectionFunctions: Record<string, () => SectionFunction> = {
  withPlus: sectionOf(withSign),
  withParentheses: sectionOf((text) => `(${text})`),
  scoreFn: sectionOf((text) => {
    const [home = '', away] = text.split(' ');
    return away === undefined ? text : scoreOf(home, away);
  }),
  orderRu1: ordinal(({ lastDigit, isTeen }) => {
    if (isTeen) return 'ый';
    if (lastDigit === 3) return 'ий';
    return [0, 2, 6, 7, 8].includes(lastDigit) ? 'ой' : 'ый';
  }),
  orderRu2: ordinal(({ lastDigit }) => (lastDigit === 3 ? 'ье' : 'ое')),
  orderRu3: ordinal(({ lastDigit }) => (lastDigit === 3 ? 'ья' : 'ая')),
  pluralRu1: plural((word) => [word, `${word}а`, `${word}ов`]),
  pluralRu2: plural((word) => [word, `${stemOf(word)}а`, `${word}в`]),
  pluralRu3: plural((word) => [word, `${stemOf(word)}ы`, stemOf(word)]),
};

const OPTIONS = { tags: templateTags, escape: (value: string) => value };

/**
 * Fills in a name template, such as "{$competitor1} to score". Returns an invalid template unchanged, because an error
 * would hide all markets of the event.
 */
export const renderMustacheTemplate = (template: string, view: Record<string, string>): string => {
  const { customFunctions } = CoreConfiguration.getInstance().customMustacheFunctionsBuilder;
  const functions = customFunctions ? { ...sectionFunctions, ...customFunctions } : sectionFunctions;
  // Placeholders in the template, such as "competitor1", are replaced by entries of `functions` or `view`. If both have
  // an entry, the one in `functions` is used.
  const context = new mustache.Context(functions, new mustache.Context(view));
  try {
    return mustache.render(template, context, undefined, OPTIONS);
  } catch {
    return template;
  }
};
