// Drawn by scripts/icons/shapes/sport/winter.mjs.
import { drawing } from '../frame';

export const IconSportSleigh = drawing(24, 24, []);
