// Drawn by scripts/icons/shapes/sport/games-and-rest.mjs.
import { drawing } from '../frame';

export const IconSportSelect = drawing(24, 24, []);
