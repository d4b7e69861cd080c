// Drawn by scripts/icons/shapes/sport/winter.mjs.
import { sportDrawing } from '../frame';

export const IconSportShortTrack = sportDrawing({ new: [], old: [] });
