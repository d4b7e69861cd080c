import type { Sandbox } from '../..';
import { startTestSandbox, stopTestSandboxes } from '../testing';

let sandbox: Sandbox;
beforeAll(async () => {
  sandbox = await startTestSandbox({ scenario: 'full' });
  sandbox.world.freeze();
});
afterAll(stopTestSandboxes);

const request = async (path: string) => (await fetch(`${sandbox.address}/api${path}`)).json();

/** Requests all pages of a list and returns the ids of its items. */
const idsOf = async (path: string) => {
  const ids: number[] = [];
  for (let key = ''; ; ) {
    const page = await request(`${path}&page-key=${key}`);
    ids.push(...page.items.map(({ id }: { id: number }) => id));
    key = page.paginationKeyForward ?? page.paginationKey;
    if (!key) return ids;
  }
};

it.each([
  ['/events?live=true', '/v2/events?live=true&page-size=20'],
  ['/events?live=false&top=true', '/v2/events?live=false&tag-ids=1&page-size=20'],
  ['/events?top=true', '/events?tag-ids=1&tag-filter-operation=LOOSE'],
  ['/events/search?query=ma', '/v2/events?search-query=ma&page-size=20'],
  [
    '/tournaments?sport-id=105&include-subsports=true',
    '/v2/tournaments?sport-ids=105&include-subsports=true&page-size=2',
  ],
  ['/tournaments?top=true', '/v2/tournaments?tournament-tag-ids=1&page-size=2'],
  ['/tournaments/search?query=cup', '/v2/tournaments?search-query=cup'],
])('%s returns the same as %s', async (older, newer) => {
  const ids = await idsOf(older);
  expect(ids).not.toEqual([]);
  expect(await idsOf(newer)).toEqual(ids);
});

it.each(['en', 'ru', 'kz', 'uz', 'cn'])(
  'finds a match by words of both names in any order (%s)',
  async (locale) => {
    const [match] = (await request(`/events?sport-id=100&locale=${locale}`)).items;
    const [home, away] = match.competitors.map(({ name }: { name: string }) => name);
    const search = (text: string) =>
      idsOf(`/events/search?locale=${locale}&query=${encodeURIComponent(text)}`);
    expect(await search(`${home} ${away}`.toUpperCase())).toContain(match.id);
    expect(await search(`${away} - ${home}`)).toContain(match.id);
    expect(await search(`${home} nobody`)).toEqual([]);
  },
);

it.each(['live', 'line'])(
  'counts related %s sports together only if the client asks for it',
  async (list) => {
    const sports: { id: number; genericSportId: number | null }[] = (await request('/sports')).items;
    const related = new Set(
      sports.flatMap(({ id, genericSportId }) => ((genericSportId ?? id) === id ? [] : id)),
    );
    const countRelated = async (query: string) => {
      const { items } = await request(`/sports-counters/${list}${query}`);
      return items.filter(({ id }: { id: number }) => related.has(id)).length;
    };
    expect(await countRelated('')).toBeGreaterThan(0);
    expect(await countRelated('?aggregate-by-generic=true')).toBe(0);
  },
);
