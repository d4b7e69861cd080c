// Drawn by scripts/icons/shapes/sport/rackets-and-sticks.mjs.
import { sportDrawing } from '../frame';

/**
 * Empty shape lists are passed for both new and old variants.
 */
export const IconSportPesapallo = sportDrawing({ new: [], old: [] });
