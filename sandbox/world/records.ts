import type { Match } from './match';
import { nameIn } from './names/names';
import type { Pair } from './rules';
import type {
  EventProbabilities,
  EventRecord,
  EventStatistic,
  EventStatisticsRecord,
  Locale,
  SideStatistics,
} from './types';

const inTwoDigits = (value: number) => String(value).padStart(2, '0');

function clockText(milliseconds: number): string {
  const seconds = Math.floor(milliseconds / 1000);
  return `${inTwoDigits(Math.floor(seconds / 60))}:${inTwoDigits(seconds % 60)}`;
}

const scoreText = ([home, away]: Pair) => `${home}:${away}`;

function statisticsOf(match: Match): EventStatistic[] {
  const { moment, clock } = match;
  if (!moment) return [];
  const { score, game, server, addedMinutes, phase } = moment;
  const statistics: [code: string, value: string | undefined][] = [
    ['score', scoreText(score)],
    ['game_score', game && scoreText(game)],
    [
      match.clockRunsDown ? 'remaining_time' : 'current_time',
      clock === undefined ? undefined : clockText(clock),
    ],
    ['add_minutes', addedMinutes === undefined ? undefined : String(addedMinutes)],
    ['match_phase', phase === 0 ? undefined : String(phase)],
    ['current_server', server && String(server)],
  ];
  return statistics.flatMap(([code, value]) => (value === undefined ? [] : [{ code, value }]));
}

function probabilitiesOf(match: Match): EventProbabilities | null {
  if (match.ended) return null;
  const { fixture, version, pricedAt, markets } = match;
  return { eventId: fixture.id, version, timestamp: pricedAt, markets };
}

export function eventRecord(match: Match, locale: Locale): EventRecord {
  const { fixture, markets } = match;
  const { division, home, away } = fixture;
  return {
    id: fixture.id,
    eventDate: new Date(fixture.startsAt).toISOString(),
    live: match.live,
    status: match.status,
    top: fixture.top,
    tags: fixture.top ? ['TOP'] : [],
    eventType: { code: 'Main', name: locale === 'en' ? 'Match' : 'Матч' },
    tournament: {
      id: division.id,
      name: nameIn(locale, division.names),
      sportId: division.sportId,
      groupId: null,
    },
    competitors: [home, away].map(({ id, names }) => ({ id, name: nameIn(locale, names) })),
    homeCompetitorIds: [home.id],
    sources: [{ sourceType: 'EVENT_SOURCE_BETRADAR', sourceEventId: `sr:match:${fixture.id}` }],
    comments: [],
    outcomesCount: markets.reduce((count, { probabilities }) => count + probabilities.length, 0),
    statistics: statisticsOf(match),
    probabilities: probabilitiesOf(match),
  };
}

export function eventStatisticsRecord({ fixture, moment }: Match): EventStatisticsRecord | undefined {
  if (!moment) return undefined;
  const side = (place: 0 | 1): SideStatistics => ({
    score: moment.score[place],
    ...(moment.game && { gameScore: moment.game[place] }),
    periodScores: moment.periods.map((period, index) => ({ periodNumber: index + 1, score: period[place] })),
    periodStats: [],
  });
  return {
    eventId: fixture.id,
    homeStatistics: side(0),
    awayStatistics: side(1),
    commonStatistics: { currentServer: moment.server ?? 0 },
  };
}
