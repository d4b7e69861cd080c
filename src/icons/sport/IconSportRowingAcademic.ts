// Drawn by scripts/icons/shapes/sport/water.mjs.
import { sportDrawing } from '../frame';

/**
 * Passes sportDrawing an empty list for each of its two variants.
 */
export const IconSportRowingAcademic = sportDrawing({ new: [], old: [] });
