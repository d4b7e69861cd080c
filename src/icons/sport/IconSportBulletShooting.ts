// Drawn by scripts/icons/shapes/sport/athletics-and-aim.mjs.
import { drawing } from '../frame';

export const IconSportBulletShooting = drawing(16, 16, []);
