// Drawn by scripts/icons/shapes/payment.mjs.
import { drawing } from '../frame';

export const IconSmartphone = drawing(24, 24, [
  [
    'M7.95 1.3l3.05-.05 3 0c1.9 0 4-.05 5.1 1.75 .9 1.45 .65 3.75 .65 5.4l0 8.4c0 .85 .05 1.7-.1 2.5-.3 2.05-1.55 3.2-3.6 3.4l-3.05 .05-3 0c-1.9 0-4 .05-5.1-1.75-.9-1.45-.65-3.75-.65-5.4l0-8.4c0-.85-.05-1.7 .1-2.5 .3-2.05 1.55-3.2 3.6-3.4z',
    { active: 'Content.Primary', idle: 'Content.Secondary' },
    0.32,
  ],
  [
    'M11.65 4.8c1.55-.45 2.25 1.95 .7 2.4-1.55 .45-2.25-1.95-.7-2.4zM9.75 18.3c.3-.1 4.1-.1 4.45 0 .7 .15 .75 1.2 .05 1.4-.3 .1-4.1 .1-4.45 0-.7-.15-.75-1.2-.05-1.4z',
    { active: 'Content.Primary', idle: 'Content.Secondary' },
  ],
]);
