import { catchTapWhileMoving } from './index.web';

const page = new EventTarget();
Object.assign(window, { addEventListener: page.addEventListener.bind(page) });

let touches = 0;
beforeEach(() => {
  jest.useFakeTimers();
  touches = 0;
});
afterEach(() => jest.useRealTimers());

/** Sends an event to the page, and returns whether it reaches the element under the finger. */
const send = (type: string, fields: { pointerId?: number; timeStamp?: number } = {}) => {
  const event = new Event(type);
  for (const [name, value] of Object.entries({ timeStamp: 0, ...fields }))
    Object.defineProperty(event, name, { value });
  page.dispatchEvent(event);
  return !event.cancelBubble;
};

const touch = (isMoving: boolean) => {
  touches += 1;
  send('pointerdown', { pointerId: touches });
  send('touchstart');
  catchTapWhileMoving(() => isMoving).onTouchStart?.({ target: page } as never);
};

const steps = {
  'touch moving content': () => touch(true),
  'touch still content': () => touch(false),
  lift: () => send('touchend'),
  scroll: () => send('pointercancel'),
  // When a phone has been busy, timers that have expired may run before the click is handled.
  busy: () => jest.runOnlyPendingTimers(),
  pause: () => jest.advanceTimersByTimeAsync(200),
  'click 1': () => send('click', { pointerId: 1 }),
  'click 2': () => send('click', { pointerId: 2 }),
  // iPhones may date a click by when the page handles it, and don't say to which touch it belongs.
  'iPhone click': () => send('click', { timeStamp: 1000 }),
};

const stoppingTap = ['touch moving content', 'lift'] as const;
// On a busy phone, the content may still seem to move during the next tap.
const quickTap = stoppingTap;

it.each<[string, (keyof typeof steps)[], boolean[]]>([
  ['ignores a tap that stops moving content', [...stoppingTap, 'busy', 'click 1'], [false]],
  ['ignores such a tap on an iPhone', [...stoppingTap, 'busy', 'iPhone click'], [false]],
  ['ignores such a tap if the browser sends its click late', [...stoppingTap, 'pause', 'click 1'], [false]],
  [
    'ignores only the first of two taps that a busy phone handles together',
    [...stoppingTap, ...quickTap, 'busy', 'click 1', 'click 2'],
    [false, true],
  ],
  [
    'ignores only the first of two taps that a busy iPhone handles together',
    [...stoppingTap, ...quickTap, 'busy', 'iPhone click', 'iPhone click'],
    [false, true],
  ],
  [
    'handles the second tap if the browser sends no click for the first one',
    [...stoppingTap, ...quickTap, 'click 2'],
    [true],
  ],
  [
    'handles a tap after a scroll movement',
    ['touch moving content', 'scroll', 'touch still content', 'lift', 'iPhone click'],
    [true],
  ],
  ['handles a later click by a screen reader', [...stoppingTap, 'pause', 'iPhone click'], [true]],
])('%s', async (_, names, presses) => {
  const results: unknown[] = [];
  for (const name of names) {
    const result = await steps[name]();
    if (name.includes('click')) results.push(result);
  }
  expect(results).toEqual(presses);
});
