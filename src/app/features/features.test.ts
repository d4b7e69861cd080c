import { getUnfilledSlots } from '@/core/slots';
import { fillSlots } from '.';

jest.mock('@/platform/web-view', () => ({}));

interface FileSystem {
  readdirSync(path: string, options: { recursive: true }): string[];
}
const { readdirSync } = jest.requireActual<FileSystem>('node:fs');

it('fills every slot that the features define', () => {
  const files = readdirSync('src', { recursive: true }).filter((path) => /-slot\.tsx?$/.test(path));
  for (const path of files) require(`../../${path}`);
  expect(files).not.toEqual([]);
  fillSlots();
  expect(getUnfilledSlots()).toEqual([]);
});
