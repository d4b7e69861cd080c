// Drawn by scripts/icons/shapes/general/callers-colour.mjs.
import { drawing } from '../frame';

/**
 * Body and clapper are separate shapes here, so the body can carry 0.32 while the clapper, in the
 * same grey, sets no third value.
 */
export const IconNotificationsBell = drawing(20, 20, [
  [
    'M10 1.04c3.14 0 5.9 2.62 5.9 5.8l0 1.04 2.04 6.96c.2 .64-.34 1.12-.94 1.14l-14.08 0c-.58 0-1.04-.58-.86-1.14l2.04-6.96 0-1.04c0-3.18 2.76-5.8 5.9-5.8z',
    { color: '#999999' },
    0.32,
  ],
  ['M6.36 16.74l7.28 0c-1.32 3.22-5.96 3.22-7.28 0z', { color: '#999999' }],
]);
