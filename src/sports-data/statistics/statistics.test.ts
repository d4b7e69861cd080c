import type { Event } from '@/api/models/events';
import { useCurrentServer, useEventCompetitorsName, useEventScores } from './match-statistics';

const match = (statistics: Event['statistics']) => ({ statistics });

it.each([
  ['an event without statistics', match(null), { homeScore: '0', awayScore: '0' }, '0'],
  ['an upcoming event', { ...match(null), live: false }, {}, '0'],
  ['an event whose statistics contain neither', match([]), {}, undefined],
  [
    'an event whose statistics contain both',
    match([
      { code: 'score', value: '2:1' },
      { code: 'score', value: '9:9' },
      { code: 'current_server', value: '2' },
    ]),
    { homeScore: '2', awayScore: '1' },
    '2',
  ],
])('returns the score and the serving side for %s', (_name, event, scores, server) => {
  expect(useEventScores(event)).toEqual(scores);
  expect(useCurrentServer(event)?.value).toBe(server);
});

it('lists the names of all competitors of a side', () => {
  const competitors = ['Ann', 'Bea', 'Cid'].map((name, id) => ({ id, name }));
  expect(useEventCompetitorsName({ competitors, homeCompetitorIds: [0, 2] })).toEqual({
    homeCompetitorName: 'Ann, Cid',
    awayCompetitorName: 'Bea',
  });
});
