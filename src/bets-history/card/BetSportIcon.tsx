import type { StyleProp, ViewStyle } from 'react-native';
import { useAppSelector } from '@/core/store';
import { selectSport } from '@/sports-data/reference/selectors';
import { SPORTS_ICON_BACKGROUND_COLOR_MAP as colors } from '@/ui/icon';
import { SportIcon } from '@/ui/sport-icon';

interface BetSportIconProps {
  /** The sport's id. Use 0 if the sport is unknown, so that no icon is shown. */
  sportId: number;
  size: number;
  style?: StyleProp<ViewStyle>;
}

export const BetSportIcon = ({ sportId, size, style }: BetSportIconProps) => {
  const code = useAppSelector((state) => selectSport(state, sportId)?.code);
  if (!sportId) return null;
  return (
    <SportIcon code={code} name={sportId} size={size} color={colors[sportId] ?? colors[0]} style={style} />
  );
};
