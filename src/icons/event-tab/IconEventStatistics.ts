// Drawn by scripts/icons/shapes/event-tab.mjs.
import { drawing } from '../frame';

export const IconEventStatistics = drawing(22, 16, [
  [
    'M2.02 0l17.96 0c1.04 0 2.02 .86 2.02 1.92l0 .64 0 11.46c0 1.12-.94 1.94-2.02 1.98l-17.96 0c-1.08 0-2.02-.88-2.02-1.98l0-12c0-1.14 .9-1.98 2.02-2.02zM16.78 4.2l-4.42 4.94-3.38-3.28c-.32-.32-.88-.36-1.18 .02l-6 7.6c-.68 .86 .58 1.84 1.22 1.02l5.46-6.9 3.34 3.26c.34 .32 .88 .32 1.2-.04l4.78-5.36 0 1.96c0 1 1.6 1 1.6 0l0-4.02c0-.44-.36-.8-.8-.8l-4.02 0c-1 0-1 1.6 0 1.6l2.2 0z',
    { active: 'Content.Primary', idle: 'Content.Secondary' },
  ],
]);
