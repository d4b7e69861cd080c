import { animation, bar, ellipse, even, group, moving, rgb, still } from './lottie';

const white = still(rgb('#FFFFFF'));

const hand = (width: number, length: number, tail: number, degrees: number) => ({
  groups: [group([bar(width, length, [0, tail - length / 2])], white)],
  placing: { position: still([16, 15.69]), rotation: moving(even, [0, [0]], [179, [degrees]]) },
});

/**
 * A clock with turning hands, which covers the odds of a match while no bets on it are accepted. The index file doesn't
 * export the clock, because the script that starts the app would then contain it.
 *
 * @kept Not used by this app, but by other apps that share this code and show events in a table.
 */
export const suspendedClock = animation({
  width: 32,
  height: 32,
  framesPerSecond: 60,
  end: 181,
  layers: [
    hand(3.965, 10.394, 1.97, 720),
    hand(4.077, 7.299, 1.99, 360),
    { groups: [group([ellipse(28, 28)], still(rgb('#666666')))], placing: { position: still([16, 16]) } },
  ],
});
