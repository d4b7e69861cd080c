// Drawn by scripts/icons/shapes/payment.mjs.
import { drawing } from '../frame';

export const IconCard = drawing(24, 24, [
  [
    'M1.25 9.75l21.5 0 0 6.55c0 1.35 .05 2.85-.85 4-1.2 1.5-3.15 1.45-4.9 1.45l-10.3 0c-1.6 0-3.4 0-4.5-1.35-1-1.2-.95-2.75-.95-4.2l0-6.45z',
    { active: 'Content.Primary', idle: 'Content.Secondary' },
    0.32,
  ],
  [
    'M22.75 8.25l-21.5 0c0-1.45-.1-3 .65-4.25 .95-1.55 2.75-1.75 4.4-1.75l7.5 0 2.9 0c1.65 0 3.5-.15 4.8 1 1.4 1.25 1.25 3.3 1.25 5zM5.75 12.8c.3-.1 3.2-.1 3.5 0 .65 .2 .65 1.2 0 1.4-.3 .1-3.2 .1-3.5 0-.65-.2-.65-1.2 0-1.4z',
    { active: 'Content.Primary', idle: 'Content.Secondary' },
  ],
]);
