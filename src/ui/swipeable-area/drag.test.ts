import { follow } from './drag';

const open = { isWallAhead: false, isWallBehind: false };
// A card of the bet slip can't be dragged to the right. Dragged 76 pixels to the left, it uncovers its delete button.
const card = { isWallAhead: true, isWallBehind: false, thresholdToOpen: 76 };

it.each([
  ['follows the finger in both directions', open, 0, -300, -300],
  ['doesn’t move a card to the right beyond its closed position', card, -3, 12, -3],
  ['lets the user drag an open card back until it is closed', card, -3, 0, 0],
  ['follows the finger up to the open position', card, 0, -76, -76],
  ['moves less than the finger beyond the open position', card, -76, -126, -86],
  [
    'moves less than the finger beyond the open position on the other side',
    { ...open, thresholdToOpen: 76 },
    0,
    126,
    86,
  ],
  [
    'doesn’t move to the left if this direction is blocked',
    { isWallAhead: false, isWallBehind: true },
    5,
    -1,
    5,
  ],
])('%s', (_name, limits, current, target, index) => {
  expect(follow(current, target, limits)).toBeCloseTo(index);
});
