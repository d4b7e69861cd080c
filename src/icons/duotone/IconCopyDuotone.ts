// Drawn by scripts/icons/shapes/duotone.mjs.
import { drawing } from '../frame';

export const IconCopyDuotone = drawing(24, 24, [
  [
    'M17.96 7.24c3.18 0 4.78 1.12 4.8 4.46l0 3 0 3.5c0 3.06-1.36 4.54-4.46 4.56l-3 0-3.5 0c-3.38 0-4.56-1.54-4.56-4.8l5.06 0c3.8 0 5.64-1.72 5.66-5.56l0-1 0-4.16z',
    { color: 'Content.Primary' },
    0.32,
  ],
  [
    'M6.1 1.24l6.1 0c3.06 0 4.54 1.36 4.56 4.46l0 3 0 3.5c0 3.44-1.56 4.54-4.86 4.56l-6.1 0c-3.06 0-4.54-1.36-4.56-4.46l0-3 0-3.5c0-3.44 1.56-4.54 4.86-4.56z',
    { color: 'Content.Primary' },
  ],
]);
