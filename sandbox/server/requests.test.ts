import { CannotStart, type EventRecord, type Sandbox } from '..';
import { openUpdates, startTestSandbox, stopTestSandboxes } from './testing';

afterAll(stopTestSandboxes);

describe('routes of the sandbox server', () => {
  let sandbox: Sandbox;
  beforeAll(async () => {
    sandbox = await startTestSandbox();
  });

  it.each([
    ['/api/events/abc', 400, 'INVALID_REQUEST'],
    ['/api/events/1e3', 400, 'INVALID_REQUEST'],
    ['/api/events?ids=1&ids=x', 400, 'INVALID_REQUEST'],
    ['/api/events?scheduled-from=soon', 400, 'INVALID_REQUEST'],
    ['/api/events?live=maybe', 400, 'INVALID_REQUEST'],
    ['/api/events/99999999999', 404, 'NOT_FOUND'],
    ['/api/events/0/statistics', 404, 'NOT_FOUND'],
    ['/api/favorite-events', 401, 'CLIENT_ERROR'],
    ['/api/events/1001/broadcasts?redirect-url=x', 401, 'CLIENT_ERROR'],
    ['/api/unheard-of', 404, 'NOT_FOUND'],
    ['/pictures/competitors/x.svg', 400, 'INVALID_REQUEST'],
  ])("refuse %s with %i and the API's error format", async (path, status, code) => {
    const response = await fetch(sandbox.address + path);
    expect(response.status).toBe(status);
    expect(await response.json()).toEqual({
      errors: [{ code, title: expect.any(String), detail: expect.any(String), reasons: [] }],
    });
  });

  const getJson = async (path: string) => (await fetch(sandbox.address + path)).json();

  it('return the current events', async () => {
    expect(await getJson('/api/events?live=true&locale=ru')).toEqual({
      items: sandbox.world.events({ live: true }, 'ru'),
    });
    expect(await getJson('/api/events/1002?locale=cn')).toEqual(sandbox.world.event(1002, 'cn'));
    expect(await getJson('/api/events/1')).toMatchObject({ status: 'EVENT_ENDED', probabilities: null });
  });

  it('return names in the requested language, or in English without one', async () => {
    const nameOfFootball = async (locale: string) =>
      (await getJson(`/api/sports?locale=${locale}`)).items[0].name;
    expect(await Promise.all(['', 'ru', 'cn'].map(nameOfFootball))).toEqual(['Football', 'Футбол', '足球']);
  });

  it('compress responses for clients that accept it, but never streams', async () => {
    const encodingOf = async (path: string, accepted: string) => {
      const reading = new AbortController();
      const headers = { 'accept-encoding': accepted };
      const response = await fetch(sandbox.address + path, { headers, signal: reading.signal });
      reading.abort();
      return response.headers.get('content-encoding');
    };
    expect(await encodingOf('/api/events?live=true', 'gzip, br')).toBe('gzip');
    expect(await encodingOf('/api/events?live=true', 'identity')).toBeNull();
    expect(await encodingOf('/api/events/updates', 'gzip, br')).toBeNull();
  });

  it('return addresses of existing pictures with their real format', async () => {
    const ids = sandbox.world.events({}, 'en').flatMap(({ competitors }) => competitors.map(({ id }) => id));
    const { items } = await getJson(`/api/logos/COMPETITOR?${ids.map((id) => `ids=${id}`).join('&')}`);
    expect(items.length).toBeLessThan(ids.length);
    for (const [extension, type] of [
      ['SVG', 'image/svg+xml'],
      ['PNG', 'image/png'],
    ]) {
      const { logo } = items.find(
        (item: { logo: { extension: string } }) => item.logo.extension === extension,
      );
      expect((await fetch(logo.logoUrl)).headers.get('content-type')).toBe(type);
    }

    const banners = await getJson('/api/banners?locale=kz');
    const now = sandbox.world.now();
    const places = banners.items.map(({ activeFrom, activeTo }: { activeFrom: string; activeTo: string }) =>
      Date.parse(activeTo) < now ? 'over' : Date.parse(activeFrom) > now ? 'to come' : 'shown',
    );
    expect(new Set(places)).toEqual(new Set(['shown', 'over', 'to come']));
    const getBannerType = async (userAgent: string) => {
      const headers = { 'user-agent': userAgent };
      const response = await fetch(`${banners.host}/${banners.items[0].imageId}`, { headers });
      return response.headers.get('content-type');
    };
    expect(await getBannerType('Mozilla/5.0 (Linux; Android 16)')).toBe('image/svg+xml');
    expect(await getBannerType('okhttp/4.12.0')).toBe('image/png');
  });

  async function getIds(query: string): Promise<number[]> {
    const { items } = await (await fetch(`${sandbox.address}/api/events?${query}`)).json();
    return items.map(({ id }: EventRecord) => id);
  }

  it('filter by repeated parameters and ignore empty ones', async () => {
    const all = await getIds('');
    expect(all.length).toBeGreaterThan(2);
    expect(await getIds('locale=&top=false&scheduled-from=&scheduled-to=')).toEqual(all);

    const [first, second] = all;
    expect((await getIds(`ids=${second}&ids=${first}`)).sort()).toEqual([first, second].sort());

    const sportIds = [...new Set(sandbox.world.events({}, 'en').map(({ tournament }) => tournament.sportId))];
    const [one, another] = await Promise.all(sportIds.slice(0, 2).map((id) => getIds(`sport-id=${id}`)));
    const both = await getIds(
      sportIds
        .slice(0, 2)
        .map((id) => `sport-ids=${id}`)
        .join('&'),
    );
    expect(both).toHaveLength((one?.length ?? 0) + (another?.length ?? 0));
  });

  it('find matches and tournaments by a part of their name in the requested language', async () => {
    const [event] = sandbox.world.events({ live: false }, 'ru') as [EventRecord];
    const search = async (resource: string, name: string, locale: string) => {
      const query = new URLSearchParams({ query: name.slice(0, 4).toUpperCase(), locale });
      const { items } = await (await fetch(`${sandbox.address}/api/${resource}/search?${query}`)).json();
      return items.map(({ id }: { id: number }) => id);
    };
    expect(await search('events', event.competitors[0]?.name ?? '', 'ru')).toContain(event.id);
    expect(await search('events', event.competitors[0]?.name ?? '', 'en')).toEqual([]);
    expect(await search('tournaments', event.tournament.name, 'ru')).toContain(event.tournament.id);
  });
});

describe('starting and stopping', () => {
  it('reports a used port in one line', async () => {
    const { address } = await startTestSandbox();
    const port = Number(new URL(address).port);
    const second = startTestSandbox({ port });
    await expect(second).rejects.toThrow(CannotStart);
    await expect(second).rejects.toThrow(new RegExp(`^Port ${port} is in use: .+$`));
  });

  it('closes open streams and waiting requests at once', async () => {
    const sandbox = await startTestSandbox();
    const nextMessage = await openUpdates(sandbox, 'cursor=null');
    sandbox.faults.add({ delay: 600_000 });
    const waiting = fetch(`${sandbox.address}/api/sports`);
    const ended = Promise.allSettled([nextMessage(), waiting]);
    await sandbox.stop();
    expect((await ended)[1].status).toBe('rejected');
  });
});
