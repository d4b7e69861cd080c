import { drawing } from '@/icons/frame';
import type { Gradient } from '@/icons/frame/paint';

const fadeFrom = (opacity: number): Gradient => ({
  from: [0, 0],
  to: [0, 150],
  stops: [
    [0, 'gray', opacity],
    [1, 'gray', 0],
  ],
});

/** A decoration for the card with the balance: the upper part of a wide ring. */
export const IconVectorBalanceCard = drawing(390, 150, [
  [
    'M-45 130A240 130 0 0 1 435 130A240 130 0 0 1 -45 130ZM45 130A150 74 0 0 0 345 130A150 74 0 0 0 45 130Z',
    { LIGHT: fadeFrom(0.12), DARK: fadeFrom(0.24) },
  ],
]);
