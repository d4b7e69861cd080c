import { phrase, words } from '../names/names';
import { kinds } from './kinds';
import type { Market, Price } from './market';

const MATCH = 90;
const INTERVAL = 15;
const STARTS = Array.from({ length: MATCH / INTERVAL }, (_, index) => index * INTERVAL);

const minutes = words(
  'Minutes {$PARAMETER_FROM}–{$PARAMETER_TO}',
  'Минуты {$PARAMETER_FROM}–{$PARAMETER_TO}',
  '{$PARAMETER_FROM}–{$PARAMETER_TO} минут',
  '{$PARAMETER_FROM}–{$PARAMETER_TO} daqiqa',
  '{$PARAMETER_FROM}–{$PARAMETER_TO}分钟',
);

export const minuteMarkets: readonly Market[] = (['result', 'total'] as const).map((kindName, index) => {
  const { name, template, types, price } = kinds[kindName];
  return {
    id: 530 + index,
    category: 'minutes',
    template,
    title: phrase((nameOf) => `${nameOf(minutes)}. ${nameOf(name)}`),
    types,
    groupedBy: ['FROM', 'TO'],
    price: (book, asked) =>
      (asked
        ? [Number(asked.FROM) - 1]
        : STARTS.filter((start) => start + INTERVAL > MATCH * (1 - book.view.left))
      ).flatMap((start) =>
        price(book.tally('score', start / MATCH, (start + INTERVAL) / MATCH), 1, asked).map(
          ([type, chance, parameters]): Price => [
            type,
            chance,
            { FROM: start + 1, TO: start + INTERVAL, ...parameters },
          ],
        ),
      ),
  };
});
