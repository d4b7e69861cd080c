// Drawn by scripts/icons/shapes/general/notices.mjs.
import { drawing } from '../frame';

export const IconChat = drawing(16, 16, [
  [
    'M2.25 14l-.25-.2 0-4.15c0-1.35-.1-2.7 .45-4 1.65-3.85 6.75-4.9 9.75-1.9 3.05 3.05 2 8.25-2 9.85-1.15 .45-2.35 .4-3.6 .4l-4.35 0z',
    { color: '#1A1A1A' },
  ],
]);
