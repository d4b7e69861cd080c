import type { Match } from '../match';
import { nameIn } from '../names/names';
import type { Pair } from '../rules';
import type { Bet, BetLeg, BetPage, BetQuery, BetRecord, Locale } from '../types';
import type { Matches } from './offer';

type OutcomeRecord = NonNullable<BetRecord['outcomes']>[number];

const isWanted =
  ({ status, types = [], vendor, placedFrom = 0, placedTo = Number.POSITIVE_INFINITY }: BetQuery) =>
  (bet: Bet) =>
    (!status || (status === 'COMPUTED' ? bet.status !== 'CURRENT' : bet.status === status)) &&
    (types.length === 0 || types.includes(bet.type)) &&
    (!vendor || bet.vendor === vendor) &&
    bet.placedAt >= placedFrom &&
    bet.placedAt <= placedTo;

const scoreRecord = ([homeScore, awayScore]: Pair) => ({ homeScore, awayScore });

function eventRecord({ fixture, live, state }: Match, locale: Locale): OutcomeRecord['event'] {
  const { id, division, startsAt, home, away } = fixture;
  const sides = [
    { side: home, home: true },
    { side: away, home: false },
  ];
  return {
    id,
    sportId: division.sportId,
    tournamentName: nameIn(locale, division.names),
    eventDate: new Date(startsAt).toISOString(),
    live,
    competitors: sides.flatMap(({ side, ...place }) =>
      side.map((competitor) => ({ id: competitor.id, name: nameIn(locale, competitor.names), ...place })),
    ),
    basicStatistics: state
      ? { currentScore: scoreRecord(state.score), scoresByPeriod: state.periods.map(scoreRecord) }
      : null,
  };
}

function outcomeRecord(leg: BetLeg, matches: Matches, locale: Locale): OutcomeRecord {
  const { eventId, odd, result, ...outcome } = leg;
  const match = matches.match(eventId);
  return {
    ...outcome,
    coefficient: odd,
    status: result ?? 'NA',
    event: match ? eventRecord(match, locale) : null,
  };
}

const betRecord = (bet: Bet, matches: Matches, locale: Locale): BetRecord => ({
  id: bet.id,
  betNumber: bet.number,
  accountId: bet.accountId,
  betType: bet.type,
  status: bet.status,
  gameVendor: bet.vendor,
  bet: bet.stake,
  amount: bet.amount,
  coefficient: bet.odd,
  systemSize: bet.systemSize,
  bonusWallet: bet.fromBonus,
  appliedCouponId: bet.coupon?.id ?? null,
  timestamp: new Date(bet.placedAt).toISOString(),
  outcomes: bet.omitsOutcomes ? undefined : bet.legs.map((leg) => outcomeRecord(leg, matches, locale)),
});

/** Returns a page of the user's bets, with the current scores and names of their matches. */
export function historyPage(
  bets: readonly Bet[],
  query: BetQuery,
  matches: Matches,
  locale: Locale,
): BetPage {
  const { offset, limit } = query;
  const wanted = bets.filter(isWanted(query));
  return {
    items: wanted.slice(offset, offset + limit).map((bet) => betRecord(bet, matches, locale)),
    hasMore: wanted.length > offset + limit,
  };
}
