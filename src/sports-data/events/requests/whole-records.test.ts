import type { Event } from '@/api/models/events';
import { createEvent } from '../testing/server';
import { readEvent, readEvents, readTournaments } from './whole-records';

/** As an answer that lacks one field. */
const without = <Item extends object>(item: Item, ...path: (string | number)[]): Item => {
  const copy = structuredClone(item);
  const last = path.pop() ?? '';
  const owner = path.reduce((value, key) => Reflect.get(value, key), copy as object);
  Reflect.deleteProperty(owner, last);
  return copy;
};

const event = createEvent();
const marketIds = (read?: Event) => read?.probabilities?.markets.map(({ marketId }) => marketId);

it('costs an incomplete record at most, and nothing of whole ones', () => {
  expect(readEvent(event)).toBe(event);
  expect(marketIds(readEvent(without(event, 'probabilities', 'markets', 0, 'probabilities')))).toEqual([101]);
  expect(readEvent(without(event, 'probabilities', 'markets'))).toEqual({ ...event, probabilities: null });
  expect(readEvent(without(event, 'tournament', 'name'))?.tournament.name).toBe('');
  expect(readEvent(without(event, 'competitors', 1, 'name'))?.competitors[1]?.name).toBe('');
  expect(readEvents([without(event, 'tournament'), without(event, 'competitors'), event])).toEqual([event]);
  const cup = { id: 1, name: 'Cup', sportId: 100 };
  expect(readTournaments([without(cup, 'name'), cup])).toEqual([cup]);
});
