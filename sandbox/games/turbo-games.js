import { openGames } from './open.js';

const query = new URLSearchParams(location.search);

openGames({
  container: document.getElementById('game'),
  server: '/partners/turbo-games/api',
  address: location.href,
  game: location.pathname.split('/').pop(),
  partner: query.get('operator'),
  user: query.get('user'),
  token: query.get('token'),
  language: query.get('lang'),
  currency: query.get('currency'),
});
