import * as sport from '@/icons/sport';
import { getColor, SPORTS_ICON_MAP_BY_CODE } from '.';

it.each([
  ['Football', undefined, '#3AAC3A'],
  ['Football', 'DARK', '#43B243'],
  ['football', 'LIGHT', '#DC9E61'],
  ['Clash_of_Clans', 'LIGHT', '#DC9E61'],
  [undefined, 'DARK', '#DC9E61'],
] as const)('gives the sport %s in the theme %s the colour %s', (code, theme, main) => {
  expect(getColor(code, theme).main).toBe(main);
});

it('distinguishes sports with similar codes', () => {
  expect(SPORTS_ICON_MAP_BY_CODE.Nordic_combined).toBe(sport.IconSportDuathlon);
  expect(SPORTS_ICON_MAP_BY_CODE.Ski_nordic_combined).toBe(sport.IconSportNordicCombined);
  expect(SPORTS_ICON_MAP_BY_CODE.Futsal).toBe(sport.IconSportMiniFootball);
  expect(SPORTS_ICON_MAP_BY_CODE.Sumo).toBeUndefined();
});
