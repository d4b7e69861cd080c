// Drawn by scripts/icons/shapes/sport/combat.mjs.
import { drawing } from '../frame';

export const IconSportWrestling = drawing(24, 24, []);
