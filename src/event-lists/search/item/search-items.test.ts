import type { Event } from '@/api/models/events';
import type { Tournament } from '@/api/models/tournaments';
import { findText, getItemName, putMatchesFirst } from './search-items';

const event = (home: string, away: string) =>
  ({
    tournament: {},
    competitors: [
      { id: 2, name: away },
      { id: 1, name: home },
    ],
    homeCompetitorIds: [1],
  }) as Event;
const tournament = (name: string) => ({ id: 1, name }) as Tournament;

it('moves results with the search text in their name to the front, and keeps the order otherwise', () => {
  const found = [
    event('Lions', 'Tigers'),
    event('Arsenal', 'Chelsea'),
    tournament('Cup'),
    tournament('Arsenal Cup'),
  ];
  expect(putMatchesFirst(found, 'ars').map(getItemName)).toEqual([
    'Arsenal - Chelsea',
    'Arsenal Cup',
    'Lions - Tigers',
    'Cup',
  ]);
});

it.each([
  ['Arsenal', 'ARS', 0],
  ['İstanbul', 'bul', 5],
  ['Cup (women)', '(w', 4],
  ['Cup', 'cups', -1],
])('finds in the name %s the text %s at position %s', (name, text, index) => {
  expect(findText(name, text)).toBe(index);
});
