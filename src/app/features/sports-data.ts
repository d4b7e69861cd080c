import { selectSport } from '@/sports-data/reference/selectors';
import { selectSportSlot } from '@/ui/controls/tabs';

export const fillForSportsData = () => {
  selectSportSlot.fill(selectSport);
};
