import { openGames } from './open.js';

const query = new URLSearchParams(location.search);

openGames({
  container: document.getElementById('game'),
  server: '/partners/turbo-demo/api',
  address: location.href,
  game: location.pathname.split('/').pop(),
  isDemo: true,
  returnAddress: query.get('return_url'),
  language: query.get('lang'),
  currency: query.get('currency'),
});
