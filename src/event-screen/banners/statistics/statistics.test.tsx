import { screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { EventStatus } from '@/core/wire';
import { changeEvent, drawWithEvent } from '../testing/draw-with-event';
import { EventStatistic } from './EventStatistic';

jest.mock('@/platform/web-view', () => ({}));

type Given = Parameters<typeof drawWithEvent>[1];

const getTexts = (given: Given, live = true) => {
  const event: ComponentProps<typeof EventStatistic>['event'] = { id: 7, live, status: EventStatus.Trading };
  drawWithEvent(<EventStatistic event={event} />, given);
  return screen.getAllByText(/./).map(({ props }) => String(props.children));
};

const names = ['Bergen', 'Porto'];
const tennis = { tournament: { id: 6, name: 'Riverside Open', sportId: 101 } };
const clock = (code: string, value: string) => ({ event: { statistics: [{ code, value }] } });

const sets = (...scores: [periodNumber: number, score: number][]) =>
  scores.map(([periodNumber, score]) => ({ periodNumber, score }));

it.each<[string, string[], Given]>([
  ['nothing known', ['0', ':', '0', 'May 02 at 18:30', ...names], {}],
  [
    'the event alone',
    ['2', ':', '1', 'Half 2', '62:40', ...names, 'Heavy rain, No spectators'],
    {
      event: {
        comments: ['Heavy rain', 'No spectators'],
        statistics: [
          { code: 'score', value: '2:1' },
          { code: 'current_time', value: '62:40' },
          { code: 'remaining_time', value: '27:20' },
          { code: 'match_phase', value: '2' },
        ],
      },
    },
  ],
  ['the time left', ['0', ':', '0', '27:20', ...names], clock('remaining_time', '27:20')],
  ['added minutes', ['0', ':', '0', '+ 3 min', ...names], clock('add_minutes', '3')],
  ['no added minutes', ['0', ':', '0', 'May 02 at 18:30', ...names], clock('add_minutes', '0')],
  [
    'its record, with the periods of one side in another order',
    ['3', ':', '0', 'May 02 at 18:30', ...names, '(2:1, 1:4)'].concat(
      ...['Free k.', 'YC', 'Corners', 'Sh. on t.', 'Offside'].map((label) => [
        label,
        label === 'Corners' ? '5 - 0' : '0 - 0',
      ]),
    ),
    {
      record: {
        homeStatistics: { score: 3, periodScores: sets([1, 2], [2, 1]), corners: 5 },
        awayStatistics: { periodScores: sets([2, 4], [1, 1]) },
      },
    },
  ],
  [
    'the event alone, while its record is one of an earlier visit',
    ['1', ':', '1', 'May 02 at 18:30', ...names],
    {
      ...clock('score', '1:1'),
      record: {
        homeStatistics: { score: 1, periodScores: sets([1, 1]) },
        awayStatistics: { score: 0, periodScores: sets([1, 0]) },
      },
    },
  ],
])('tells of a football match from %s', (_name, texts, given) => {
  expect(getTexts(given)).toEqual(texts);
});

it.each<[string, string[], NonNullable<Given>['record']]>([
  ['before its record', names, undefined],
  [
    'in its third set, the latest first',
    ['1', '2', '3', ...names, '40', '15', '6', '7', '3', '6', '2'],
    {
      homeStatistics: { gameScore: 40, periodScores: sets([1, 6], [2, 3], [3, 2]) },
      awayStatistics: { gameScore: 15, periodScores: sets([2, 6], [1, 7]) },
      commonStatistics: { currentServer: 2 },
    },
  ],
  [
    'at advantage',
    ['1', ...names, 'A', '40', '5', '4'],
    {
      homeStatistics: { gameScore: 50, periodScores: sets([1, 5]) },
      awayStatistics: { gameScore: 40, periodScores: sets([1, 4]) },
    },
  ],
  [
    'without points that are numbers',
    ['1', ...names, '5', '4'],
    {
      homeStatistics: { gameScore: 'A' as never, periodScores: sets([1, 5]) },
      awayStatistics: { gameScore: 40, periodScores: sets([1, 4]) },
    },
  ],
])('shows a tennis match as a table %s', (_name, texts, record) => {
  expect(getTexts({ event: tennis, record })).toEqual(texts);
});

it('shows the points of a game while a server leaves out the side that has none', () => {
  const record = {
    homeStatistics: { periodScores: sets([1, 5]) },
    awayStatistics: { gameScore: 15, periodScores: sets([1, 4]) },
  };
  const { event } = clock('game_score', '0:15');
  expect(getTexts({ event: { ...tennis, ...event }, record })).toEqual(['1', ...names, '0', '15', '5', '4']);
});

it('tells the score that has changed last, of the two that it knows', () => {
  const known = (own: string, home: number, away: number) => ({
    ...clock('score', own),
    record: { homeStatistics: { score: home, corners: 5 }, awayStatistics: { score: away } },
  });
  drawWithEvent(
    <EventStatistic event={{ id: 7, live: true, status: EventStatus.Trading }} />,
    known('1:0', 1, 0),
  );
  const read = (...given: Parameters<typeof known>) => {
    changeEvent(known(...given));
    return screen.getAllByText(/^\d+$/).map(({ props }) => props.children);
  };
  expect(read('1:1', 1, 0)).toEqual([1, 1]);
  screen.getByText('5 - 0');
  expect(read('1:1', 1, 1)).toEqual([1, 1]);
  expect(read('1:1', 2, 1)).toEqual([2, 1]);
});

it('keeps the place of the counters until the first record, unless the server has none', () => {
  const isPlaceKept = () => !!screen.queryByText('Corners', { includeHiddenElements: true });
  expect([getTexts({}).includes('Corners'), isPlaceKept()]).toEqual([false, true]);
  // The match before had none, and the odds mustn't move with each question for this one's.
  const states = ['refused', 'loading', 'failed', 'loading', 'refused', 'loading', 'refused'] as const;
  const kept = states.map((request) => {
    changeEvent({ request });
    return isPlaceKept();
  });
  expect(kept).toEqual([true, true, true, true, false, false, false]);
});

it('shows when a match begins, also one that will have a table', () => {
  expect(getTexts({ event: tennis }, false)).toEqual(['18:30', 'May 02', ...names]);
});
