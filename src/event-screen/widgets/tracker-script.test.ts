import { writeTrackerScript } from './tracker-script';
import { writeWidgetPage } from './widget-page';

beforeEach(() => jest.useFakeTimers());

/** Creates a fake web page, and a function that runs a script in it. */
const makePage = () => {
  const page = {
    SIR: undefined as jest.Mock | undefined,
    readyState: 'loading',
    tracker: undefined as { scrollHeight: number } | undefined,
    messages: [] as string[],
    load: () => {},
    ReactNativeWebView: { postMessage: (text: string) => page.messages.push(text) },
    addEventListener: (_: 'load', listener: () => void) => {
      page.load = listener;
    },
  };
  const document = {
    get readyState() {
      return page.readyState;
    },
    querySelector: () => page.tracker,
  };
  const run = (script: string) =>
    new Function('window', 'document', 'SIR', script)(page, document, (...call: unknown[]) =>
      page.SIR?.(...call),
    );
  return { page, run };
};

it('adds one tracker and reports its height, although the script runs before and after the page has loaded', () => {
  const { page, run } = makePage();
  const script = writeTrackerScript('7001');
  run(script);
  page.SIR = jest.fn();
  page.readyState = 'complete';
  page.load();
  run(script);
  run(script);
  expect(page.SIR.mock.calls).toEqual([
    ['addWidget', '#live-match-tracker-widget', 'match.lmtPlus', expect.objectContaining({ matchId: 7001 })],
  ]);

  page.tracker = { scrollHeight: 0 };
  jest.advanceTimersByTime(100);
  expect(page.messages).toEqual([]);
  page.tracker.scrollHeight = 420;
  jest.advanceTimersByTime(100);
  expect(new Set(page.messages)).toEqual(new Set(['420']));
  expect(jest.getTimerCount()).toBe(0);
});

it('measures immediately if the page has already loaded', () => {
  const { page, run } = makePage();
  Object.assign(page, { readyState: 'complete', tracker: { scrollHeight: 300 } });
  run(writeTrackerScript('7001'));
  jest.advanceTimersByTime(100);
  expect(page.messages).toEqual(['300']);
});

it.each([undefined, '', '70a1', '1);alert(1'])('adds no tracker for the invalid match id %s', (matchId) => {
  expect(writeTrackerScript(matchId)).toBe('');
});

it('escapes the address inside the page’s script', () => {
  const page = writeWidgetPage({ containerId: 'a', language: 'en', address: '</script><script>alert(1)' });
  expect(page.match(/<\/?script/g)).toEqual(['<script', '</script']);
});
