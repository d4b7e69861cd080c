// Drawn by scripts/icons/shapes/sport/rackets-and-sticks.mjs.
import { drawing } from '../frame';

export const IconSportHurling = drawing(24, 24, []);
