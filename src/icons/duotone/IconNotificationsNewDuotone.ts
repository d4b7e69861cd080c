// Drawn by scripts/icons/shapes/duotone.mjs.
import { drawing } from '../frame';

export const IconNotificationsNewDuotone = drawing(24, 24, [
  [
    'M15.04 1.94c-2.52 3.44-.1 8.24 4.2 8.06l2.3 7.8c.2 .68-.34 1.38-1.04 1.38l-17 0c-.7 0-1.24-.7-1.04-1.38l2.46-8.36 0-1.24c0-5.16 5.52-8.42 10.12-6.26z',
    { color: 'Content.Primary' },
    0.32,
  ],
  ['M7.62 20.08l8.76 0c-1.58 3.86-7.18 3.86-8.76 0z', { color: 'Content.Primary' }],
  [
    'M19 1.5c1.9 0 3.5 1.6 3.5 3.5 0 1.9-1.6 3.5-3.5 3.5-1.9 0-3.5-1.6-3.5-3.5 0-1.9 1.6-3.5 3.5-3.5z',
    '#F2200D',
  ],
]);
