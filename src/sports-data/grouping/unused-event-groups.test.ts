import { renderHook } from '@testing-library/react-native';
import type { Event } from '@/api/models/events';
import {
  groupTournamentsBySport,
  useFlashListEvents,
  useFlashListEventsMain,
  useGroupedCalendarEvents,
  useGroupedEvents,
  useGroupedEventsByGroupId,
} from './unused-event-groups';

const event = (id: number, tournamentId: number, eventDate: string) =>
  ({ id, eventDate, tournament: { id: tournamentId, name: `T${tournamentId}`, sportId: 100 } }) as Event;

const events = [
  event(1, 9, '2026-05-02T18:30:00'),
  event(2, 5, '2026-05-02T18:00:00'),
  event(3, 9, '2026-05-03T12:00:00'),
  event(4, 9, '2026-05-02T18:10:00'),
];

const use = <Result>(hook: (list: readonly Event[]) => Result) =>
  renderHook(() => hook(events)).result.current;
const ids = (list: readonly Event[]) => list.map(({ id }) => id);

it('groups events by tournament, in the order of ids or of the list', () => {
  expect(use(useGroupedEvents).map((group) => [group.name, ids(group.events)])).toEqual([
    ['T5', [2]],
    ['T9', [1, 3, 4]],
  ]);
  expect(use(useGroupedEventsByGroupId).map(({ name }) => name)).toEqual(['T9', 'T5']);
  expect(groupTournamentsBySport(events).map((sport) => [sport.id, sport.eventGroups.length])).toEqual([
    [100, 2],
  ]);
});

it('adds headers between the events of a list', () => {
  const show = ({ events: items, headerIndexes }: ReturnType<typeof useFlashListEvents>) => [
    items.map((item) => ('id' in item ? item.id : [item.rowDate?.slice(8, 10), item.tournamentName])),
    headerIndexes,
  ];
  expect(show(use(useFlashListEvents))).toEqual([
    [[undefined, 'T9'], 1, [undefined, 'T5'], 2, [undefined, 'T9'], 3, 4],
    [0, 2, 4],
  ]);
  expect(show(use(useFlashListEventsMain))).toEqual([
    [['02', 'T9'], 1, [undefined, 'T5'], 2, ['03', 'T9'], 3, ['02', undefined], 4],
    [1, 3, 5, 7],
  ]);
});

it('groups events by day, hour and tournament, and sorts them by minute', () => {
  const days = use(useGroupedCalendarEvents).map(({ eventDateShort, groupsByTime }) => [
    eventDateShort,
    groupsByTime.map(({ eventTime, values }) => [eventTime, values.map((value) => ids(value.events))]),
  ]);
  expect(days).toEqual([
    ['26-05-02', [['18:00', [[2], [4, 1]]]]],
    ['26-05-03', [['12:00', [[3]]]]],
  ]);
});
