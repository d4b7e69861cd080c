// Drawn by scripts/icons/shapes/sport/combat.mjs.
import { drawing } from '../frame';

export const IconSportSlap = drawing(16, 16, []);
