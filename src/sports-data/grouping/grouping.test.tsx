import { act, renderHook } from '@testing-library/react-native';
import dayjs from 'dayjs';
import 'dayjs/locale/ru';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import type { Event } from '@/api/models/events';
import type { EventProbability, EventProbabilityMarket } from '@/api/models/odds';
import { configureAppStore } from '@/core/store';
import { reducer as languages, languagesProviderActions } from '@/localization/languages/slice';
import { filterProbabilities } from './best-pairs';
import { aggregateGenericSports } from './generic-sports';
import { useSectionListEvents } from './useSectionListEvents';

const sides = { HANDICAP: [1, 2], HANDICAP_WITH_OT: [undefined, 6], TOTAL: [3, 4], TOTAL_WITH_OT: [] };

type Line = [outcomeTypeId: number, value: string, odd: number];

const market = (...lines: Line[]) =>
  ({
    marketId: 1,
    probabilities: lines.map(([outcomeTypeId, value, odd]) => ({
      outcomeTypeId,
      odd,
      parameters: [{ type: 'PARAMETER_VALUE', value }],
    })),
  }) as EventProbabilityMarket;

const toLine = ({ outcomeTypeId, parameters, odd }: EventProbability) => [
  outcomeTypeId,
  parameters?.[0]?.value,
  odd,
];

it.each<[string, Line[], Line[]]>([
  [
    'the handicap whose two odds are closest to each other',
    [
      [1, '-1.5', 1.8],
      [1, '-0.5', 1.5],
      [2, '1.5', 2],
      [2, '0.5', 2.6],
    ],
    [
      [1, '-1.5', 1.8],
      [2, '1.5', 2],
    ],
  ],
  [
    'the handicap with the higher first odd if the odds of two handicaps are equally close',
    [
      [1, '-1.5', 1.8],
      [1, '-0.5', 2],
      [2, '1.5', 1.9],
      [2, '0.5', 2.1],
    ],
    [
      [1, '-0.5', 2],
      [2, '0.5', 2.1],
    ],
  ],
  [
    'a handicap of 0',
    [
      [1, '0', 1.8],
      [2, '0', 2],
    ],
    [
      [1, '0', 1.8],
      [2, '0', 2],
    ],
  ],
  [
    'the lower of two totals with equal odds',
    [
      [3, '3.5', 1.9],
      [4, '3.5', 1.9],
      [3, '2.5', 1.9],
      [4, '2.5', 1.9],
    ],
    [
      [3, '2.5', 1.9],
      [4, '2.5', 1.9],
    ],
  ],
  [
    'no odds if no values of the two sides match',
    [
      [1, '-1.5', 1.8],
      [2, '2.5', 2],
      [2, '-1.5', 1.8],
    ],
    [],
  ],
  [
    'all odds of a market that also has other outcomes',
    [
      [1, '-1.5', 1.8],
      [9, '', 3],
    ],
    [
      [1, '-1.5', 1.8],
      [9, '', 3],
    ],
  ],
  ['all odds of a market with an unknown side', [[6, '-1.5', 1.8]], [[6, '-1.5', 1.8]]],
])('keeps %s', (_name, lines, kept) => {
  expect(filterProbabilities([market(...lines)], sides)[0]?.probabilities.map(toLine)).toEqual(kept);
});

it('lists events under their generic sport and leaves out unknown sports', () => {
  const sport = (id: number, genericSportId: number | null) => ({ id, genericSportId, code: '', name: '' });
  const sports = { 1: sport(1, null), 7: sport(7, 1) };
  expect(aggregateGenericSports({ 7: [70], 1: [10, 11], 9: [90] }, sports)).toEqual({ 1: [10, 11, 70] });
});

describe('sections of an event list', () => {
  const store = configureAppStore();
  store.injectReducer('languagesProvider', languages);
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const event = (name: string, eventDate: string) => ({ tournament: { name }, eventDate }) as Event;
  const events = [
    event('Cup', '2026-05-02T18:00:00'),
    event('League', '2026-05-02T19:00:00'),
    event('Cup', '2026-05-03T18:00:00'),
  ];
  const titles = (sections: { title: string; data: Event[] }[]) =>
    sections.map(({ title, data }) => [title, data.length]);

  it('contain only neighbouring events of one tournament', () => {
    const { result } = renderHook(() => useSectionListEvents(events, true), { wrapper });
    expect(titles(result.current)).toEqual([
      ['Cup', 1],
      ['League', 1],
      ['Cup', 1],
    ]);
  });

  it('translate the names of days after a change of language', () => {
    const { result } = renderHook(() => useSectionListEvents(events), { wrapper });
    expect(titles(result.current)).toEqual([
      ['02 May, Saturday', 2],
      ['03 May, Sunday', 1],
    ]);
    dayjs.locale('ru');
    act(() => void store.dispatch(languagesProviderActions.setCurrentLanguageCode({ langCode: 'ru' })));
    expect(result.current[0]?.title).toBe('02 мая, суббота');
    dayjs.locale('en');
  });
});
