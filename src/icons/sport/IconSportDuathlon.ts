// Drawn by scripts/icons/shapes/sport/wheels-and-wings.mjs.
import { sportDrawing } from '../frame';

/**
 * Both variants, new and old, are given empty shape lists.
 */
export const IconSportDuathlon = sportDrawing({ new: [], old: [] });
