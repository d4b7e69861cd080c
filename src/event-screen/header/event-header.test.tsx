import { act, fireEvent, screen } from '@testing-library/react-native';
import type { EventSource } from '@/api/models/events';
import { bindSingle, container } from '@/core/ioc';
import { store } from '@/core/store';
import { EventStatus } from '@/core/wire';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { buildConfig } from '@/platform/build-config';
import { reducer as favourites } from '@/sports-data/favourites/slice';
import * as line from '@/sports-data/open-event/line-event-container';
import * as live from '@/sports-data/open-event/live-event-container';
import { ISportsMenuStoreTid, SportsMenuStore } from '@/sports-data/sport-menu/sports-menu-store';
import { BottomPanelVM, IBottomPanelVMTid } from '@/ui/overlays/panel';
import { ISnackbarStoreTid, SnackbarStore } from '@/ui/overlays/snackbar';
import { drawWithEvent } from '../banners/testing/draw-with-event';
import { IShareEventServiceTid, ShareEventService } from '../share/share-event-service';
import { EventHeader } from './EventHeader';

jest.mock('@/platform/web-view', () => ({}));
jest.mock('@/platform/video-player', () => ({}));
jest.mock('@/platform/capture-view');
jest.mock('@/platform/share-sheet');

bindSingle(ISportsMenuStoreTid, SportsMenuStore);
bindSingle(IBottomPanelVMTid, BottomPanelVM);
bindSingle(ISnackbarStoreTid, SnackbarStore);
bindSingle(IShareEventServiceTid, ShareEventService, ISnackbarStoreTid, ILocalizationServiceTid);

let user: object | undefined;
store.injectReducer('accountProvider', () => ({ data: { user: { entry: user }, defaultAccount: {} } }));
store.injectReducer('favouritesProvider', favourites);
store.injectReducer('broadcastProvider', () => ({
  broadcastsAvailabilityMapping: { 7: { eventId: 7, available: true } },
  broadcasts: {},
  fetchItem: {},
}));
store.injectReducer(line.sliceKey, line.reducer);
store.injectReducer(live.sliceKey, live.reducer);

const betradar = (sourceEventId: string): EventSource => ({
  sourceType: 'EVENT_SOURCE_BETRADAR',
  sourceEventId,
});

const draw = ({ isLive = true, sportId = 100, sources = [] as EventSource[] } = {}) =>
  drawWithEvent(<EventHeader event={{ id: 7, live: isLive, status: EventStatus.Trading }} />, {
    event: { live: isLive, tournament: { id: 5, name: 'Harbour Cup', sportId }, sources },
  });

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const panel = container.get(IBottomPanelVMTid);
const getTabs = () => screen.getAllByRole('tab').map((tab) => tab.props.accessibilityLabel);

beforeEach(() => {
  panel.closePanel();
  buildConfig.BETRADAR_WIDGETS_URL = 'https://widgets.test';
});

it.each([
  [true, 'sr:match:7001', ['Statistics', 'Stream', 'Live tracker'], false],
  [true, 'sr:match:', ['Statistics', 'Stream'], false],
  [false, 'sr:match:7001', ['Statistics'], true],
  [false, 'sr:match', ['Statistics'], false],
])(
  'shows the available tabs of the event header (live: %s, source: %s): %s, head to head: %s',
  (isLive, id, tabs, h2h) => {
    draw({ isLive, sources: [betradar(id)] });
    expect(getTabs()).toEqual(tabs);
    expect(!!screen.queryByRole('button', { name: 'Head to head' })).toBe(h2h);
  },
);

it.each([
  [true, ['Statistics', 'Stream']],
  [false, ['Statistics']],
])('hides the tabs of widgets if the build has no address for them (live: %s)', (isLive, tabs) => {
  buildConfig.BETRADAR_WIDGETS_URL = undefined;
  draw({ isLive, sources: [betradar('sr:match:7001')] });
  expect(getTabs()).toEqual(tabs);
  expect(screen.queryByRole('button', { name: 'Head to head' })).toBeNull();
});

it.each([
  [100, '#429442'],
  [126, '#8246AA'],
  [9999, '#333333'],
  [1, undefined],
])('gives the event header the background colour of sport %d: %s', (sportId, backgroundColor) => {
  draw({ sportId });
  expect(screen.getByTestId('event.header')).toHaveStyle({ backgroundColor });
});

it.each([
  [true, ['100', '101']],
  [false, ['101', '100']],
])('selects the event’s sport in the lists when going back (live: %s)', (isLive, sports) => {
  const menu = container.get(ISportsMenuStoreTid);
  menu.setSportIdLive('101');
  menu.setSportIdLine('101');
  draw({ isLive });
  press('Back');
  expect([menu.sportIdLive, menu.sportIdLine]).toEqual(sports);
});

it('lets users add and remove a favourite, and asks guests to sign in', () => {
  draw();
  press('To favorites');
  expect(panel.Component).toBeDefined();

  user = {};
  draw();
  press('To favorites');
  press('Favorite');
  screen.getByRole('button', { name: 'To favorites' });
  expect(container.get(ISnackbarStoreTid).holder.map(({ label }) => label)).toEqual([
    'Event added to favorites',
    'Event removed from favourites',
  ]);
});

it('stores the selected tab for each match, separately for live and upcoming events', () => {
  draw({ sources: [betradar('sr:match:7001')] });
  fireEvent.press(screen.getByRole('tab', { name: 'Stream' }));
  screen.getByRole('tab', { name: 'Stream', selected: true });
  act(() => void store.dispatch(live.eventContainerActions.toggleTabEvent('live', 8)));
  draw();
  screen.getByRole('tab', { name: 'Stream', selected: true });
  draw({ isLive: false });
  screen.getByRole('tab', { name: 'Statistics', selected: true });
});
