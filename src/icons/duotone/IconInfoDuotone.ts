// Drawn by scripts/icons/shapes/duotone.mjs.
import { drawing } from '../frame';

export const IconInfoDuotone = drawing(24, 24, [
  [
    'M12 1.26c5.9 0 10.76 4.84 10.76 10.74 0 5.9-4.86 10.76-10.76 10.76-5.9 0-10.74-4.86-10.74-10.76 0-5.9 4.84-10.74 10.74-10.74z',
    { color: 'Content.Primary' },
    0.32,
  ],
  [
    'M12 6c1.64 0 1.64 2.5 0 2.5-1.64 0-1.64-2.5 0-2.5zM12 10.26c.4 0 .76 .34 .76 .74l0 6c0 .4-.36 .76-.76 .76-.4 0-.74-.36-.74-.76l0-6c0-.4 .34-.74 .74-.74z',
    { color: 'Content.Primary' },
  ],
]);
