// Drawn by scripts/icons/shapes/sport/games-and-rest.mjs.
import { sportDrawing } from '../frame';

/**
 * Hands sportDrawing a new and an old shape list, both empty.
 */
export const IconSportBalls = sportDrawing({ new: [], old: [] });
