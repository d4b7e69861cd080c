import type { Sport } from '@/api/models/reference';
import { globalConfig } from '@/core/config';
import { SPORTS_ICON_BACKGROUND_COLOR_MAP, SPORTS_ICON_MAP } from '@/ui/icon';
import { SPORTS_ICON_MAP_BY_CODE } from '@/ui/sport-icon/sports-by-code';
import { SPORT_COLORS } from '@/ui/theme';

const getNewLook = (sport: Sport | undefined) => {
  const { generic, default: own } = SPORT_COLORS;
  if (!sport) return { Drawing: SPORTS_ICON_MAP[0], color: own.all };
  return {
    Drawing: SPORTS_ICON_MAP[sport.id] ?? SPORTS_ICON_MAP.SportUnknown,
    color: generic[sport.genericSportId ?? ''] ?? own[sport.id] ?? own[0],
  };
};

const getOldLook = (sport: Sport | undefined) => {
  const backgrounds = SPORTS_ICON_BACKGROUND_COLOR_MAP;
  if (!sport) return { Drawing: SPORTS_ICON_MAP_BY_CODE.all, color: backgrounds.all };
  return {
    Drawing: SPORTS_ICON_MAP_BY_CODE[sport.code] ?? SPORTS_ICON_MAP_BY_CODE.SportUnknown,
    color: backgrounds[sport.id] ?? backgrounds[0],
  };
};

/** Returns the icon and colour of a sport. Without a sport, those of the tab "all sports". */
export const getSportLook = (sport: Sport | undefined) =>
  globalConfig.FEATURE_FLAGS.NEW_SPORT_ICONS ? getNewLook(sport) : getOldLook(sport);
