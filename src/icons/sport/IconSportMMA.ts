// Drawn by scripts/icons/shapes/sport/combat.mjs.
import { sportDrawing } from '../frame';

export const IconSportMMA = sportDrawing({ new: [], old: [] });
