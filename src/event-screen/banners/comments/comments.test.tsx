import { act, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import type { Event } from '@/api/models/events';
import { bindSingle, container } from '@/core/ioc';
import { EventStatus } from '@/core/wire';
import { drawWithEvent } from '../testing/draw-with-event';
import { EventBannerComments } from './EventBannerComments';
import { EventBannerCommentsVM, IEventBannerCommentsVMTid } from './event-banner-comments-vm';

bindSingle(IEventBannerCommentsVMTid, EventBannerCommentsVM);

const draw = (live: boolean, event: Partial<Event> = {}) =>
  drawWithEvent(<EventBannerComments event={{ id: 7, live, status: EventStatus.Trading }} />, { event });

it.each([
  [true, 'Heavy rain', 188],
  [true, '', 172],
  [false, 'Heavy rain', 130],
  [false, null, 114],
])(
  'gives the banner with comments the height of its visible parts (live: %s, comment: %j)',
  (live, comment, height) => {
    const { changeCollapsedValue } = container.get(IEventBannerCommentsVMTid);
    draw(live, { comment });
    const getHeight = () => StyleSheet.flatten(screen.root.props.style).maxHeight;
    expect(getHeight()).toBe(height);
    act(() => changeCollapsedValue(true));
    expect(getHeight()).toBe(98);
    act(() => changeCollapsedValue(false));
  },
);

it.each([
  [
    true,
    [
      ['current_time', '45:00'],
      ['add_minutes', '3'],
    ],
    ['45:00', '+ 3 min'],
  ],
  [true, [['add_minutes', '0']], []],
  [false, [['current_time', '45:00']], ['May 02 at 18:30']],
])('shows a clock only for live matches (live: %s, statistics: %j)', (live, items, texts) => {
  draw(live, { statistics: items.map(([code = '', value = '']) => ({ code, value })) });
  expect(screen.queryAllByText(/\d/).map(({ props }) => props.children)).toEqual(texts);
});
