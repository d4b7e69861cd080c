// Drawn by scripts/icons/shapes/sport/rackets-and-sticks.mjs.
import { drawing } from '../frame';

export const IconSportPelota = drawing(16, 16, []);
