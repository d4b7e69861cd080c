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

it('puts first what is named as the text, and else keeps the order', () => {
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
])('finds in %s the text %s at %s', (name, text, place) => {
  expect(findText(name, text)).toBe(place);
});
