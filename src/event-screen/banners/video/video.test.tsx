import { act, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { globalConfig } from '@/core/config';
import { store } from '@/core/store';
import { EventStatus } from '@/core/wire';
import { VideoPlayer } from '@/platform/video-player';
import { PlatformWebView } from '@/platform/web-view';
import { broadcastProviderActions } from '@/sports-data/broadcasts/slice';
import { renderInKit } from '@/ui/testing/render-in-kit';
import { EventBannerVideoBroadcast } from './EventBannerVideoBroadcast';

jest.mock('@/platform/video-player', () => ({ VideoPlayer: jest.fn(() => null) }));
jest.mock('@/platform/web-view', () => ({ PlatformWebView: jest.fn(() => null) }));

const address = 'https://films.test/1';

let state = { isSignedIn: false, isAvailable: true, broadcast: {} };
let requests = 0;
store.injectReducer('accountProvider', () => ({
  data: { user: { entry: state.isSignedIn ? {} : undefined }, defaultAccount: {} },
}));
store.injectReducer('eventsProvider', () => ({
  events: { entries: { 7: { id: 7, competitors: [{ id: 1, name: 'Kim' }], homeCompetitorIds: [1] } } },
  eventsStatistics: { entries: {} },
}));
store.injectReducer('broadcastProvider', (_, { type }) => {
  if (type === broadcastProviderActions.fetchBroadcast.type) requests += 1;
  return {
    broadcastsAvailabilityMapping: { 7: { eventId: 7, available: state.isAvailable } },
    broadcasts: { 7: { eventId: 7, ...state.broadcast } },
    fetchItem: {},
  };
});

const change = (changes: Partial<typeof state>) => {
  state = { ...state, ...changes };
  act(() => void store.dispatch({ type: 'changed' }));
};

const draw = (status: EventStatus = EventStatus.Trading) =>
  renderInKit(<EventBannerVideoBroadcast event={{ id: 7, live: true, status }} />);

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  requests = 0;
});

it.each<[string, typeof state.broadcast, { isGuest?: true; status?: EventStatus; frames?: true }]>([
  [
    'Please log in to watch the live stream',
    { broadcastUrl: address },
    { isGuest: true, status: EventStatus.Suspended },
  ],
  ['Acceptance of bets for this event is suspended', { broadcastUrl: '' }, { status: EventStatus.Suspended }],
  ['player', { broadcastUrl: address }, { status: EventStatus.Suspended }],
  ['An error occurred', { broadcastUrl: '' }, {}],
  ['player', { broadcastUrl: address }, {}],
  ['player', { broadcastUrl: address, broadcastType: 'HLS' }, { frames: true }],
  ['player', { broadcastUrl: address, broadcastType: 'IFRAME' }, {}],
  ['page', { broadcastUrl: address, broadcastType: 'IFRAME' }, { frames: true }],
])(
  'shows "%s" for the broadcast %o and the page’s state %o',
  (shown, broadcast, { isGuest = false, status, frames = false }) => {
    globalConfig.FEATURE_FLAGS.BROADCAST_IFRAME_ENABLED = frames;
    change({ isSignedIn: !isGuest, broadcast });
    draw(status);
    expect(screen.getByText('0:0')).toBeTruthy();
    expect(jest.mocked(VideoPlayer).mock.lastCall?.[0].source).toBe(shown === 'player' ? address : undefined);
    expect(jest.mocked(PlatformWebView).mock.lastCall?.[0].source).toEqual(
      shown === 'page' ? { uri: address } : undefined,
    );
    if (shown.includes(' ')) expect(screen.getByText(shown)).toBeTruthy();
  },
);

it('keeps the height of the video on phones, whose browsers report a low window while the keyboard is open', () => {
  Dimensions.set({ window: { ...Dimensions.get('window'), height: 300 } });
  draw();
  expect(screen.root).toHaveStyle({ height: 256 });
});

it('loads the video’s address as soon as the user may watch it, and then every minute', () => {
  change({ isSignedIn: false, isAvailable: false });
  draw();
  change({ isAvailable: true });
  expect(requests).toBe(0);
  change({ isSignedIn: true });
  expect(requests).toBe(1);
  act(() => jest.advanceTimersByTime(60_000));
  expect(requests).toBe(2);
  change({ isAvailable: false });
  act(() => jest.advanceTimersByTime(60_000));
  expect(requests).toBe(2);
  change({ isAvailable: true });
  expect(requests).toBe(3);
});
