// Drawn by scripts/icons/shapes/casino.mjs.
import { drawing } from '../frame';

export const IconCasinoFast = drawing(24, 24, [
  [
    'M6.38 15.42c.12-.04 .1-.06 .22-.08l1.46-.24-5.46-6.14c-.08-.08-.06-.24-.02-.34 .1-.04 .2-.1 .32-.04l3.42 1.28-5.24-8.36c-.08-.12-.08-.16-.12-.32 .12-.18 .38-.22 .54-.1l18.9 11.54c1.6 .98 2.6 2.8 2.6 4.68 0 3-2.5 5.5-5.5 5.5-1.44 0-2.76-.02-3.92-1l-7.14-6c-.1-.08-.12-.24-.06-.38z',
    { active: '#FF9E00', idle: { color: 'Content.Ghost' } },
  ],
]);
