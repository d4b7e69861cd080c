// Drawn by scripts/icons/shapes/sport/games-and-rest.mjs.
import { sportDrawing } from '../frame';

/**
 * Both the new and the old shape list are empty here.
 */
export const IconSportBilliards = sportDrawing({ new: [], old: [] });
