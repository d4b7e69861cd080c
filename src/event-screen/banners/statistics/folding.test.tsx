import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { EventStatus } from '@/core/wire';
import { drawWithEvent } from '../testing/draw-with-event';
import { EventStatistic } from './EventStatistic';

jest.mock('@/platform/web-view', () => ({}));
jest.useFakeTimers();

const tennis = { tournament: { id: 6, name: 'Riverside Open', sportId: 101 } };
const side = { periodScores: [{ periodNumber: 1, score: 5 }] };
const record = { homeStatistics: side, awayStatistics: side };
const withoutSets = { homeStatistics: {}, awayStatistics: {} };

// The last column contains the expected heights of the statistics banner after scrolling by 0, half of `distance`,
// `distance` and 1000 pixels.
it.each<[string, Parameters<typeof drawWithEvent>[1], measured: number[], distance: number, number[]]>([
  ['names of one line', {}, [20, 40], 115.5, [173, 146.5, 120, 120]],
  ['names of three lines and nothing below them', {}, [60, 0], 115.5, [173, 146.5, 120, 120]],
  ['a table with one set', { event: tennis, record }, [0], 124, [114, 95, 76, 76]],
  [
    'a table without sets, but with a comment',
    { event: tennis, record: withoutSets },
    [40],
    160,
    [132, 104, 76, 76],
  ],
])('collapses a banner with %s while the markets scroll', (_name, given, measured, distance, heights) => {
  const event: ComponentProps<typeof EventStatistic>['event'] = {
    id: 7,
    live: true,
    status: EventStatus.Trading,
  };
  const { transition } = drawWithEvent(<EventStatistic event={event} />, given);
  const parts = screen.root.findAll(({ type, props }) => typeof type === 'string' && !!props.onLayout);
  parts.forEach((part, index) => {
    fireEvent(part, 'layout', { nativeEvent: { layout: { height: measured[index] } } });
  });
  for (const [index, offset] of [0, distance / 2, distance, 1000].entries()) {
    transition.value = offset;
    act(() => void jest.advanceTimersByTime(100));
    expect(screen.root).toHaveAnimatedStyle({ height: heights[index] });
  }
});
