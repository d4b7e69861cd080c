// Drawn by scripts/icons/shapes/payment.mjs.
import { drawing } from '../frame';

/**
 * A bank card in two parts: the lower body carries 0.32, while the top band and a short line on
 * the body share the second shape. A 1.5 unit gap separates band and body.
 */
export const IconCard = drawing(24, 24, [
  [
    'M1.26 9.76l21.5 0-.02 7.24c0 3.2-1.38 4.74-4.64 4.74l-6 .02-6.1-.02c-3.2 0-4.74-1.38-4.74-4.64l0-6 0-1.34z',
    { active: 'Content.Primary', idle: { color: 'Content.Secondary' } },
    0.32,
  ],
  [
    'M22.76 8.26l-21.5 0 0-1.36c0-3.16 1.48-4.64 4.64-4.64l6 0 6.1 0c3.2 0 4.74 1.38 4.74 4.64l.02 1.36zM6 12.76l3 0c.96 0 1 1.4 0 1.5l-3 0c-.96 0-1-1.42 0-1.5z',
    { active: 'Content.Primary', idle: { color: 'Content.Secondary' } },
  ],
]);
