import { getUnfilledPlaces } from '@/core/slots';
import { fillPlaces } from '.';

jest.mock('@/platform/web-view', () => ({}));

interface FileSystem {
  readdirSync(path: string, options: { recursive: true }): string[];
}
const { readdirSync } = jest.requireActual<FileSystem>('node:fs');

it('leaves no place open', () => {
  const files = readdirSync('src', { recursive: true }).filter((path) => /-place\.tsx?$/.test(path));
  for (const path of files) require(`../../${path}`);
  expect(files).not.toEqual([]);
  fillPlaces();
  expect(getUnfilledPlaces()).toEqual([]);
});
