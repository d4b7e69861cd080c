// Drawn by scripts/icons/shapes/duotone.mjs.
import { drawing } from '../frame';

export const IconShareDuotone = drawing(24, 24, [
  [
    'M2 13c.54 0 1 .46 1 1l0 3.5c0 1.84 1.54 3.5 3.4 3.5l1.4 0 9.7 0c1.84 0 3.5-1.54 3.5-3.4l0-1.4 0-2.2c0-1.3 2-1.3 2 0l0 3.6c0 3-2.58 5.36-5.5 5.4l-11.1 0c-2.88 0-5.4-2.52-5.4-5.4l0-3.6c0-.54 .46-1 1-1z',
    { color: 'Content.Primary' },
    0.32,
  ],
  [
    'M13 4.42l0 11.18c0 1.3-2 1.3-2 0l0-11.18-3.3 3.3c-.92 .92-2.34-.5-1.42-1.42l5.02-5.02c.38-.38 1.02-.38 1.4 0l5.02 5.02c.92 .92-.5 2.34-1.42 1.42l-3.3-3.3z',
    { color: 'Content.Primary' },
  ],
]);
