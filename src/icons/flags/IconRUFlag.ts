// Drawn by scripts/icons/shapes/flags.mjs.
import { drawing } from '../frame';

/**
 * Later layers cover earlier ones: blue starts at y 5 and red at 10, leaving three equal stripes.
 */
export const IconRUFlag = drawing(20, 15, [
  ['M0 0l0 0 20 0 0 0 0 15 0 0-20 0 0 0 0-15z', '#F7FCFF'],
  ['M0 5l20 0 0 10 0 0-20 0 0 0 0-10z', '#3D58DB'],
  ['M0 10l20 0 0 5 0 0-20 0 0 0 0-5z', '#C51918'],
]);
