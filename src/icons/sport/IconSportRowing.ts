// Drawn by scripts/icons/shapes/sport/water.mjs.
import { sportDrawing } from '../frame';

export const IconSportRowing = sportDrawing({ new: [], old: [] });
