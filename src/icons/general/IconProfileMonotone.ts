// Drawn by scripts/icons/shapes/general/callers-colour.mjs.
import { drawing } from '../frame';

export const IconProfileMonotone = drawing(12, 12, [
  [
    'M5.65 .65c.35-.05 .7-.05 1 .05 2.45 .7 2.2 4.3-.3 4.65-.35 .05-.7 .05-1-.05-2.45-.7-2.2-4.3 .3-4.65zM4.1 6.65l.8-.05 1.1 0c1.2 0 2.4-.15 3.35 .7 1.1 .95 1.55 2.9 .15 3.75-.5 .35-1 .35-1.55 .35l-3.5 0c-.7 0-1.4 .05-2-.35-1.25-.85-.95-2.7 .05-3.65 .45-.4 1-.65 1.6-.75z',
    { color: '#FFFFFF' },
  ],
]);
