// Drawn by scripts/icons/shapes/sport/combat.mjs.
import { sportDrawing } from '../frame';

/**
 * The new and old variants each get an empty shape list.
 */
export const IconSportFreestyleWrestling = sportDrawing({ new: [], old: [] });
