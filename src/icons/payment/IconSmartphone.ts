// Drawn by scripts/icons/shapes/payment.mjs.
import { drawing } from '../frame';

/**
 * The phone body carries 0.32; the camera dot and the bar near the bottom form a second shape,
 * listed later so that they are painted over the body.
 */
export const IconSmartphone = drawing(24, 24, [
  [
    'M9.3 1.26l5.8 0c3.16 0 4.64 1.48 4.64 4.64l.02 6-.02 6.1c0 3.6-1.6 4.74-5.04 4.76l-5.8-.02c-3.16 0-4.64-1.48-4.64-4.64l0-6 0-6.1c0-3.6 1.6-4.74 5.04-4.74z',
    { active: 'Content.Primary', idle: { color: 'Content.Secondary' } },
    0.32,
  ],
  [
    'M12 4.76c1.64 0 1.64 2.5 0 2.5-1.64 0-1.64-2.5 0-2.5zM10 18.26l4 0c.96 0 1 1.4 0 1.5l-4 0c-.96 0-1-1.42 0-1.5z',
    { active: 'Content.Primary', idle: { color: 'Content.Secondary' } },
  ],
]);
