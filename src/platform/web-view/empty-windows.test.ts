import { delayEmptyWindows } from './empty-windows';

const ADDRESS = 'https://bank.test/pay';

interface OpenedWindow {
  closed: boolean;
  close(): void;
  focus(): void;
  location: string | { href: string; assign(address: string): void; replace(address: string): void };
  document: { location: unknown; write(html: string): void; title: string };
}

/** Returns the `window.open` of a payment page that contains the iframe "frame", and the calls that reach the phone. */
const openPage = () => {
  const calls: unknown[][] = [];
  const window = {
    open: (...call: unknown[]): OpenedWindow | undefined => void calls.push(call),
    focus: () => calls.push(['focus']),
  };
  const document = {
    querySelector: (selector: string) => (selector === 'iframe[name="frame"]' ? {} : null),
    implementation: { createHTMLDocument: () => ({ write: () => {} }) },
  };
  new Function('window', 'document', 'CSS', delayEmptyWindows)(window, document, { escape: String });
  return { open: window.open, calls };
};

it.each<[string, (opened: OpenedWindow) => void]>([
  ['location = …', (opened) => Object.assign(opened, { location: ADDRESS })],
  ['location.href = …', ({ location }) => Object.assign(location, { href: ADDRESS })],
  ['location.assign(…)', ({ location }) => typeof location === 'object' && location.assign(ADDRESS)],
  ['location.replace(…)', ({ location }) => typeof location === 'object' && location.replace(ADDRESS)],
  ['document.location = …', (opened) => Object.assign(opened.document, { location: ADDRESS })],
])('opens an empty window only when the page sets its address by %s', (_name, setAddress) => {
  for (const call of [[], ['', 'bank', 'width=400'], ['about:blank', '_blank']]) {
    const { open, calls } = openPage();
    const opened = open(...call);
    expect(calls).toEqual([]);
    if (opened) setAddress(opened);
    expect(calls).toEqual([[ADDRESS, '_blank']]);
  }
});

it('accepts other calls on the empty window', () => {
  const { open, calls } = openPage();
  const opened = open();
  opened?.focus();
  opened?.document.write('<p>Please wait</p>');
  expect(opened?.closed).toBe(false);
  opened?.close();
  expect([opened?.closed, calls]).toEqual([true, []]);
});

it.each([[[ADDRESS, 'bank', 'width=400']], [['', '_self']], [['about:blank', 'frame']]])(
  'doesn’t change a call that opens an address or an existing frame: %j',
  (call) => {
    const { open, calls } = openPage();
    open(...call);
    expect(calls).toEqual([call]);
  },
);
