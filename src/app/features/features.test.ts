import { getUnfilledPlaces } from '@/core/places';
import { fillPlaces } from '.';

jest.mock('@/platform/web-view', () => ({}));

interface FileSystem {
  readdirSync(path: string, options: { recursive: true }): string[];
}
const { readdirSync } = jest.requireActual<FileSystem>('node:fs');

/** Their features aren't there yet: each takes its places off this list. */
const toCome = ['home: fast games'];

it('leaves no place open but those of features to come', () => {
  const files = readdirSync('src', { recursive: true }).filter((path) => /-place\.tsx?$/.test(path));
  for (const path of files) require(`../../${path}`);
  expect(files).not.toEqual([]);
  fillPlaces();
  expect(getUnfilledPlaces()).toEqual(toCome);
});
