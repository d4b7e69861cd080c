// Drawn by scripts/icons/shapes/status.mjs.
import { drawing } from '../frame';

export const IconCheckStatus = drawing(28, 28, [
  [
    'M10.94 18.02l10.86-12.34c1.74-1.98 4.74 .68 3.02 2.62l-7.02 8-5.3 6.02c-.72 .82-2.12 .92-2.9 .1l-.5-.52-5.9-6.28c-.62-.66-.66-1.8-.1-2.52 .72-.9 2.16-1.1 3-.22l.5 .52 4.34 4.62z',
    { color: '#0D0D0D' },
  ],
]);
