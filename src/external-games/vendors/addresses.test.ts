import { getSportGamesAddress, getTurboDemoAddress, getTurboLaunchAddress } from './addresses';

it('returns the addresses of the lobby, a game and a demo', () => {
  const base = 'https://vendor.test/games';
  expect(getSportGamesAddress({ base, token: 'a b&c', language: 'cn' })).toBe(
    `${base}?cid=korvalincom&productId=sport-games-lobby&sessionToken=a%20b%26c&lang=cn`,
  );
  expect(getSportGamesAddress({ base, language: 'ru' })).toBe(
    `${base}?cid=korvalincom&productId=sport-games-lobby&lang=ru`,
  );
  const game = { base, gameId: 'hi-lo/?', language: 'kz' };
  const launch = { ...game, userId: 'u 1', token: '+', currency: 'KZT', operator: 'us' };
  expect(getTurboLaunchAddress(launch)).toBe(
    `${base}/hi-lo%2F%3F?user=u%201&token=%2B&lang=kz&currency=KZT&operator=us`,
  );
  expect(getTurboDemoAddress(game)).toBe(
    `${base}/hi-lo%2F%3F?currency=USD&lang=kz&return_url=https%3A%2F%2Fvendor.test%2Fgame-browser%2F`,
  );
});

it('returns an empty text if the build has no address, because a browser would open the app itself', () => {
  const game = { base: '', gameId: 'aviator', language: 'ru' };
  const launch = { ...game, userId: 'u', token: 't', currency: 'KZT', operator: '' };
  const addresses = [getSportGamesAddress(game), getTurboLaunchAddress(launch), getTurboDemoAddress(game)];
  expect(addresses).toEqual(['', '', '']);
});
