import type { Event } from '@/api/models/events';
import { getRowKey, toRows } from './EventsList';

const section = (title: string, ...ids: number[]) => ({ title, data: ids.map((id) => ({ id }) as Event) });

it('gives each row a unique key, even if titles or events repeat', () => {
  const rows = toRows([section('Cup', 1, 2), section('League', 2, 3), section('Lost', 1), section('Cup', 4)]);
  expect(rows.map(getRowKey)).toEqual(['Cup 1', '1', '2', 'League 1', '3', 'Cup 2', '4']);
});
