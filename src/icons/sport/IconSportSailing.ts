// Drawn by scripts/icons/shapes/sport/water.mjs.
import { sportDrawing } from '../frame';

export const IconSportSailing = sportDrawing({ new: [], old: [] });
