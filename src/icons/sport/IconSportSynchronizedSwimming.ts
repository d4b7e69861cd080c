// Drawn by scripts/icons/shapes/sport/water.mjs.
import { sportDrawing } from '../frame';

/**
 * Gives sportDrawing empty lists for the new and old variants.
 */
export const IconSportSynchronizedSwimming = sportDrawing({ new: [], old: [] });
