// Drawn by scripts/icons/shapes/sport/combat.mjs.
import { drawing } from '../frame';

export const IconSportFistFights = drawing(24, 24, []);
