// Drawn by scripts/icons/shapes/sport/wheels-and-wings.mjs.
import { drawing } from '../frame';

export const IconSportBiplane = drawing(24, 24, []);
