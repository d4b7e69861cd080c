import { loadDeferred } from '@/core/later';
import { ICON_MAP } from './icon/icon-map';
import { SPORTS_ICON_MAP } from './icon/sports-by-id';
import { SPORTS_ICON_MAP_BY_CODE } from './sport-icon';
import { renderInKit } from './testing/render-in-kit';

beforeAll(loadDeferred);

it.each([
  ['name', ICON_MAP],
  ['sport id', SPORTS_ICON_MAP],
  ['sport code', SPORTS_ICON_MAP_BY_CODE],
])('has an icon for every %s', (_, table) => {
  const blank = Object.entries(table).flatMap(([key, Drawing]) => {
    if (!Drawing) return key;
    // The arrow beside a changed odd is only drawn if `state` says whether the odd has risen or fallen.
    const { toJSON, unmount } = renderInKit(<Drawing state="Increase" />);
    const isDrawn = JSON.stringify(toJSON())?.includes('"d":"M');
    unmount();
    return isDrawn ? [] : key;
  });
  expect(blank).toEqual([]);
});
