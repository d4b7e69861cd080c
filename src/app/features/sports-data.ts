import { selectSport } from '@/sports-data/reference/selectors';
import { selectSportPlace } from '@/ui/controls/tabs';

export const fillForSportsData = () => {
  selectSportPlace.fill(selectSport);
};
