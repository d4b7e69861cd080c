// Drawn by scripts/icons/shapes/duotone.mjs.
import { drawing } from '../frame';

export const IconCheckDuotone = drawing(24, 24, [
  [
    'M12 1.26c5.9 0 10.76 4.84 10.76 10.74 0 5.9-4.86 10.76-10.76 10.76-5.9 0-10.74-4.86-10.74-10.76 0-5.9 4.84-10.74 10.74-10.74z',
    { color: 'Content.Primary' },
    0.32,
  ],
  [
    'M10.56 14.28l5.56-6.28c.78-.88 2.12 .32 1.38 1.16l-3.4 3.84-2.82 3.2c-.32 .36-.94 .42-1.28 .08l-1.6-1.6-1.6-1.6c-.88-.88 .4-2.16 1.2-1.36l1.6 1.6 .96 .96z',
    { color: 'Content.Primary' },
  ],
]);
