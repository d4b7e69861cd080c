import { phrase, words } from '../names/names';
import type { Names } from '../types';
import type { Category } from './categories';
import { type KindName, kinds } from './kinds';
import type { Market, ParameterName, Price } from './market';

const inRussian = { he: 'orderRu1', she: 'orderRu3' };

/**
 * Creates one market for each given kind, such as "result". Each market contains the odds of every period or set, and
 * the app shows each period or set under its own title.
 */
function marketsOfParts(
  { category, parameter, name }: { category: Category; parameter: ParameterName; name: Names },
  firstId: number,
  ...kindNames: KindName[]
): Market[] {
  return kindNames.map((kindName, index) => {
    const { name: kind, template, types, price } = kinds[kindName];
    return {
      id: firstId + index,
      category,
      template,
      title: phrase((nameOf) => `${nameOf(name)}. ${nameOf(kind)}`),
      types,
      groupedBy: [parameter],
      price: (book, asked) =>
        (asked ? [book.part(Number(asked[parameter]))] : book.openParts()).flatMap(
          ({ number, tally, lineStep }) =>
            price(tally, lineStep, asked).map(
              ([type, chance, parameters]): Price => [type, chance, { [parameter]: number, ...parameters }],
            ),
        ),
    };
  });
}

function numbered(parameter: ParameterName, gender: keyof typeof inRussian, part: Names): Names {
  const number = `{$PARAMETER_${parameter}}`;
  const ordinal = `{$#${inRussian[gender]}}${number}{$/${inRussian[gender]}}`;
  return words(
    `${part.en} ${number}`,
    `${ordinal} ${part.ru}`,
    `${number}-${part.kz}`,
    `${number}-${part.uz}`,
    `第${number}${part.cn}`,
  );
}

const half = numbered('HALF_NUMBER', 'he', words('Half', 'тайм', 'тайм', 'taym', '半场'));
const period = numbered('PERIOD_NUMBER', 'he', words('Period', 'период', 'кезең', 'davr', '节'));
const quarter = numbered('QUARTER_NUMBER', 'she', words('Quarter', 'четверть', 'ширек', 'chorak', '节'));
const set = numbered('SET_NUMBER', 'he', words('Set', 'сет', 'сет', 'set', '盘'));
const map = numbered('MAP_NUMBER', 'she', words('Map', 'карта', 'карта', 'xarita', '图'));

export const halves = marketsOfParts(
  { category: 'halves', parameter: 'HALF_NUMBER', name: half },
  160,
  ...(['result', 'doubleChance', 'total', 'handicap', 'homeTotal', 'awayTotal', 'parity'] as const),
);
export const periods = marketsOfParts(
  { category: 'periods', parameter: 'PERIOD_NUMBER', name: period },
  170,
  ...(['result', 'doubleChance', 'total', 'handicap', 'parity'] as const),
);
export const quarters = marketsOfParts(
  { category: 'quarters', parameter: 'QUARTER_NUMBER', name: quarter },
  180,
  ...(['result', 'total', 'handicap', 'homeTotal', 'awayTotal', 'parity'] as const),
);
export const sets = marketsOfParts(
  { category: 'sets', parameter: 'SET_NUMBER', name: set },
  190,
  ...(['winner', 'total', 'handicap', 'parity'] as const),
);
export const maps = marketsOfParts(
  { category: 'maps', parameter: 'MAP_NUMBER', name: map },
  200,
  ...(['winner', 'total', 'handicap'] as const),
);
