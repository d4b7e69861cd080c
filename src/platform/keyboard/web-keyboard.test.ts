import { watchKeyboard } from './index.web';

const PAGE_HEIGHT = 800;

it.each([
  ['moves the page back twice after the keyboard has closed', { heights: [500, 800] }, 2],
  ['moves the page back only once if the keyboard opens again', { heights: [500, 800, 500] }, 1],
  ['leaves the page in place while the keyboard opens', { heights: [600, 500] }, 0],
  ['leaves the page in place if no keyboard was open', { heights: [760, 800] }, 0],
  ['leaves a zoomed page in place', { heights: [250, 400], scale: 2 }, 0],
  [
    'leaves the page in place if the user has tapped another field',
    { heights: [500, 800], isTyping: true },
    0,
  ],
])(
  '%s',
  (_, {
    heights,
    scale = 1,
    isTyping = false,
  }: { heights: number[]; scale?: number; isTyping?: boolean }, times) => {
    jest.useFakeTimers();
    const viewport = Object.assign(new EventTarget(), {
      height: PAGE_HEIGHT,
      scale,
      offsetTop: 0,
      pageTop: 0,
    });
    const scrollTo = jest.fn();
    Object.assign(globalThis, {
      document: {
        documentElement: { clientHeight: PAGE_HEIGHT },
        activeElement: { matches: () => isTyping },
      },
    });
    Object.assign(window, { visualViewport: viewport, scrollTo });
    watchKeyboard(
      () => {},
      () => 0,
    );
    for (const height of heights) {
      viewport.height = height;
      viewport.dispatchEvent(new Event('resize'));
    }
    jest.runAllTimers();
    expect(scrollTo.mock.calls).toEqual(Array(times).fill([0, 0]));
  },
);
