import {
  type CalendarName,
  createWorld,
  type EventProbability,
  type EventRecord,
  locales,
  reference,
} from '..';

const saturday = Date.UTC(2026, 5, 13, 12);
const HOUR = 3_600_000;

const byId = <Item extends { id: number }>(items: readonly Item[]) =>
  new Map(items.map((item) => [item.id, item]));

const sports = byId(reference.sports('en'));
const phases = byId(reference.matchPhases('en'));
const tags = byId(reference.entityTags());
const markets = byId(reference.markets('en'));
const categories = reference.virtualCategories('en');
const virtualMarkets = byId(
  categories.flatMap((category) => category.orderedVirtualMarkets.map((market) => ({ ...market, category }))),
);
const inGroups = new Set(
  reference
    .marketGroups('en')
    .flatMap(({ categories: parts }) =>
      parts.flatMap(({ marketCategoryId, categoryMarketIds }) =>
        categoryMarketIds.map((marketId) => `${marketCategoryId}/${marketId}`),
      ),
    ),
);

/**
 * If an outcome type has no name, its outcomes need one of these parameters, such as the score. Otherwise, users
 * couldn't tell the outcomes apart.
 */
const NAMING = ['PARAMETER_VALUE', 'PARAMETER_EXACT', 'PARAMETER_WINNING_MARGIN', 'PARAMETER_HOME_SCORE'];

const keyOf = ({ outcomeTypeId, parameters }: EventProbability) =>
  [outcomeTypeId, ...parameters.map(({ type, value }) => `${type}:${value}`)].join(':');

/** Returns why the match page can't show an outcome and its odd, or undefined if it can. */
function findGap(
  event: EventRecord,
  marketId: number,
  odd: EventProbability,
  knowsPlayer: (id: string) => boolean,
): string | undefined {
  const market = virtualMarkets.get(odd.virtualMarketId);
  if (market?.filteredBy.marketId !== marketId) return 'no displayed market';
  if (!market.category.sportIds.includes(event.tournament.sportId))
    return 'its category leaves out the sport';
  if (!inGroups.has(`${market.category.id}/${market.id}`)) return 'in no group';
  const type = markets.get(marketId)?.orderedOutcomeTypes.find(({ id }) => id === odd.outcomeTypeId);
  if (!type) return 'no outcome type';

  const parameter = (name: string) => odd.parameters.find(({ type }) => type === name)?.value;
  if (!market.groupedBy.every((name) => parameter(name))) return 'belongs to no part';
  const player = parameter('PARAMETER_PLAYER_ID');
  if (player && !knowsPlayer(player)) return 'unknown player';
  if (!type.name && !NAMING.some((name) => parameter(name))) return 'no name';

  const template = market.outcomesGroup.renderTemplateId;
  if (template.startsWith('L') && !market.outcomesGroup.name) return 'no title';
  if (/H2/.test(template) && !(parameter('PARAMETER_VALUE') && /^HANDICAP/.test(type.marketLink)))
    return 'no line';
  if (/G2/.test(template) && !/^(TOTAL|YES|NO)/.test(type.marketLink))
    return 'neither over nor under, yes nor no';
  if (/SK/.test(template) && !parameter('PARAMETER_AWAY_SCORE')) return 'no score';
  return odd.odd >= 1.01 && Number(odd.odd.toFixed(2)) === odd.odd ? undefined : `odd ${odd.odd}`;
}

/** Returns only two matches of each kind, such as live football matches, so that the test stays fast. */
function selectVaried(events: readonly EventRecord[]): EventRecord[] {
  const seen = new Map<string, number>();
  return events.filter(({ tournament, live, top }) => {
    const kind = `${tournament.sportId} ${live} ${top}`;
    seen.set(kind, (seen.get(kind) ?? 0) + 1);
    return (seen.get(kind) ?? 0) <= 2;
  });
}

describe('reference lists', () => {
  it.each<[calendar: CalendarName, hours: number[]]>([
    ['full', [0, 1.2]],
    ['crowded', [0]],
    ['cases', [0, 0.8]],
    ['quiet', [0, 1.2]],
  ])('name every odd of the "%s" world, and give it a position on the match page', (calendar, hours) => {
    const gaps = new Set<string>();
    const known = new Set<string>();
    const world = createWorld({ seed: 4, now: saturday, calendar });
    const knowsPlayer = (id: string) => world.players([Number(id)], 'en').some(({ name }) => name);
    const check = ({ id, tournament, statistics, tags: eventTags }: EventRecord) => {
      const phase = statistics.find(({ code }) => code === 'match_phase')?.value;
      if (phase && !phases.has(Number(phase))) gaps.add(`match phase ${phase}`);
      if (!sports.has(tournament.sportId)) gaps.add(`sport ${tournament.sportId}`);
      if (eventTags.some((tag) => !tags.has(tag))) gaps.add(`tags ${eventTags}`);

      const event = world.event(id, 'en');
      const offered = event?.probabilities?.markets ?? [];
      for (const { marketId, probabilities } of offered) {
        const keys = probabilities.map(keyOf);
        if (new Set(keys).size < keys.length) gaps.add(`${marketId}: an outcome twice`);
        probabilities.forEach((odd, index) => {
          const key = `${tournament.sportId} ${keys[index]}`;
          const gap = event && !known.has(key) && findGap(event, marketId, odd, knowsPlayer);
          known.add(key);
          if (gap) gaps.add(`${marketId} of sport ${tournament.sportId}: ${gap}`);
        });
      }
    };
    for (const hour of hours) {
      world.advanceTo(saturday + hour * HOUR);
      selectVaried(world.events({}, 'en')).forEach(check);
    }
    expect([...gaps]).toEqual([]);
    expect(known.size).toBeGreaterThan(1000);
  });

  it.each(locales)('have a text for every record in the language "%s"', (locale) => {
    const lists = Object.entries(reference).map(([name, list]) => [name, list(locale)] as const);
    for (const [name, items] of lists) expect([name, items.length > 0]).toEqual([name, true]);
    const texts = [
      ...reference.sports(locale),
      ...reference.markets(locale),
      ...reference.virtualCategories(locale),
      ...reference.marketGroups(locale),
      ...reference.matchPhases(locale),
    ].map(({ name }) => name);
    expect(texts.filter((text) => !text || /undefined/.test(text))).toEqual([]);
  });

  it("name the team in each team total, because older titles don't contain the market's title", () => {
    const teams = categories.find(({ name }) => name === 'Team totals')?.orderedVirtualMarkets ?? [];
    const types = teams.flatMap(
      ({ filteredBy }) => markets.get(filteredBy.marketId)?.orderedOutcomeTypes ?? [],
    );
    const names = types.map(({ name, marketLink }) => `${name} ${marketLink}`);
    expect(names).toHaveLength(6);
    expect(new Set(names).size).toBe(names.length);
  });

  it('give each outcome a unique code, and main outcomes the codes that clients know', () => {
    const types = [...markets.values()].flatMap((market) => market.orderedOutcomeTypes);
    const codes = types.map(({ code }) => code);
    expect(new Set(codes).size).toBe(codes.length);
    expect(new Set(types.map(({ id }) => id)).size).toBe(types.length);
    const mainCodes = codes.filter((code) => !code.startsWith('O'));
    expect(mainCodes).toHaveLength(16);
    // Codes such as П1 (home win) contain Cyrillic letters. Clients wouldn't find a code with similar Latin letters.
    expect(mainCodes.filter((code) => /[A-Za-z]/.test(code.replace('_x2', '')))).toEqual([]);
  });
});
