// Drawn by scripts/icons/shapes/basket.mjs.
import { drawing } from '../frame';

export const IconBasketMyBets = drawing(32, 32, [
  [
    'M12.5 3l11.7 0c4.12 0 6.12 1.84 6.12 6l.02 .8 0 3.2c-1.64 0-3 1.36-3 3 0 1.64 1.36 3 3 3l-.02 3.9c0 4.12-1.86 6.1-6.02 6.1l-1.1 0-10.7 0 0 0 0-26z',
    { color: '#0D0D0D' },
    0.32,
  ],
  [
    'M12.5 3l0 26-4.7 0c-4.12 0-6.12-1.84-6.12-6l0-.8 0-3.2c1.62 0 3-1.36 3-3 0-1.64-1.38-3-3-3l0-3.9c0-4.12 1.86-6.1 6.02-6.1l1.1 0 3.7 0z',
    { color: '#0D0D0D' },
  ],
]);
