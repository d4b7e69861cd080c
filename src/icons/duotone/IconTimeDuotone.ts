// Drawn by scripts/icons/shapes/duotone.mjs.
import { drawing } from '../frame';

export const IconTimeDuotone = drawing(24, 24, [
  [
    'M12 1.26c5.9 0 10.76 4.84 10.76 10.74 0 5.9-4.86 10.76-10.76 10.76-5.9 0-10.74-4.86-10.74-10.76 0-5.9 4.84-10.74 10.74-10.74z',
    { color: 'Content.Primary' },
    0.32,
  ],
  [
    'M12.88 11.54l3.02 2.12c.94 .66-.06 2.1-1 1.44l-3.3-2.32c-.28-.2-.48-.42-.48-.78l0-5c0-1.14 1.76-1.14 1.76 0l0 4.54z',
    { color: 'Content.Primary' },
  ],
]);
