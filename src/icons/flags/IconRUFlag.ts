// Drawn by scripts/icons/shapes/flags.mjs.
import { drawing } from '../frame';

export const IconRUFlag = drawing(20, 15, [
  ['M0 0l20 0 0 15-20 0z', '#F7FCFF'],
  ['M0 5.08l0-.08 20 0 0 10-20 0z', '#3D58DB'],
  ['M0 10.08l0-.08 20 0 0 5-20 0z', '#C51918'],
]);
