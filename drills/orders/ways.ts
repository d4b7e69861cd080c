import { errorBody, NEVER } from './faults';

export const fine = { name: 'fine', arrives: 0.1, heard: 0.3 };
export const lost = { name: 'done, and the answer lost', arrives: 0.1, heard: 0.5, as: 0 };
export const neverThere = { name: 'lost', heard: 0.5, as: 0 };
export const copied = { name: 'sent again by the browser', arrives: 0.1, copyArrives: 0.2, heard: 0.4 };
export const undoneLater = {
  name: 'its answer lost, and undone later',
  arrives: 0.1,
  undone: 60,
  heard: 20,
  as: 0,
};
export const givenBack = { ...fine, name: 'done, and undone later', undone: 10 };
export const listed = {
  name: 'refused, and listed as such',
  arrives: 0.1,
  undone: 0,
  heard: 0.4,
  as: 400,
  body: errorBody('BET_SUSPENDED'),
};
export const silent = { name: 'done, and never answered', arrives: 0.1, heard: NEVER };
export const plainError = { name: 'lost in the server', heard: 0.5, as: 500 };
export const doneWithError = { name: 'done, and answered by an error', arrives: 0.1, heard: 0.5, as: 500 };
export const slow = { name: 'slow', arrives: 1, heard: 15 };
