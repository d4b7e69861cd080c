// Drawn by scripts/icons/shapes/sport/combat.mjs.
import { drawing } from '../frame';

export const IconSportKarate = drawing(16, 16, []);
