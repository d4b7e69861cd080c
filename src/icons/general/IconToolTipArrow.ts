// Drawn by scripts/icons/shapes/general/callers-colour.mjs.
import { drawing } from '../frame';

/**
 * A triangle filling its 8 by 4 box, flat edge on top and tip down at 4,4.
 */
export const IconToolTipArrow = drawing(8, 4, [['M4 4l-4-4 4 0 4 0-4 4z', { color: '#333333' }]]);
