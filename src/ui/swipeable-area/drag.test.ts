import { follow } from './drag';

const open = { isWallAhead: false, isWallBehind: false };
// A card of the bet slip: it uncovers its delete button on the right.
const card = { isWallAhead: true, isWallBehind: false, thresholdToOpen: 76 };

it.each([
  ['follows the finger both ways', open, 0, -300, -300],
  ['stops at a wall', card, -3, 12, -3],
  ['returns to the wall itself', card, -3, 0, 0],
  ['follows up to the open place', card, 0, -76, -76],
  ['resists beyond it', card, -76, -126, -86],
  ['resists on the other side too', { ...open, thresholdToOpen: 76 }, 0, 126, 86],
  ['stops at a wall behind', { isWallAhead: false, isWallBehind: true }, 5, -1, 5],
])('%s', (_name, limits, current, target, place) => {
  expect(follow(current, target, limits)).toBeCloseTo(place);
});
