// Drawn by scripts/icons/shapes/sport/athletics-and-aim.mjs.
import { sportDrawing } from '../frame';

/**
 * Supplies empty shape lists for both the new and old variants.
 */
export const IconSportGymnastic = sportDrawing({ new: [], old: [] });
