import { selectSport } from '@/sports-data/reference/selectors';
import { sportSource } from '@/ui/controls/tabs';

/** Tells the tabs of sports what their ids stand for. */
export const nameSportTabs = () => {
  sportSource.selectSport = selectSport;
};
