// Drawn by scripts/icons/shapes/general/small.mjs.
import { drawing } from '../frame';

/**
 * A clock face and its hands share one colour; the disc carries 0.32 and comes first, so the
 * hands, listed after it, land on top.
 */
export const IconTime = drawing(24, 24, [
  [
    'M12 1.26c5.9 0 10.76 4.84 10.76 10.74 0 5.9-4.86 10.76-10.76 10.76-5.9 0-10.74-4.86-10.74-10.76 0-5.9 4.84-10.74 10.74-10.74z',
    { color: '#0D0D0D' },
    0.32,
  ],
  [
    'M12.76 11.6l2.04 1.44c.84 .58-.02 1.82-.8 1.28l-2.2-1.54c-.28-.2-.54-.4-.54-.78l0-3.2c0-1.06 1.5-1.06 1.5 0l0 2.8z',
    { color: '#0D0D0D' },
  ],
]);
