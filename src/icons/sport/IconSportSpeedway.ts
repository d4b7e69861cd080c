// Drawn by scripts/icons/shapes/sport/wheels-and-wings.mjs.
import { sportDrawing } from '../frame';

/**
 * The new and the old shape lists are both empty here.
 */
export const IconSportSpeedway = sportDrawing({ new: [], old: [] });
