// Drawn by scripts/icons/shapes/event-info.mjs.
import { drawing } from '../frame';

export const IconEventInfo = drawing(12, 12, [
  ['M6 0c3.3 0 6 2.7 6 6 0 3.3-2.7 6-6 6-3.3 0-6-2.7-6-6 0-3.3 2.7-6 6-6z', '#808080'],
]);
