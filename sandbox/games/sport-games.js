import { openGames } from './open.js';

const query = new URLSearchParams(location.search);

openGames({
  container: document.getElementById('game'),
  server: '/partners/sport-games/api',
  address: location.href,
  partner: query.get('cid'),
  token: query.get('sessionToken'),
  language: query.get('lang'),
});
