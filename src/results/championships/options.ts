import type { LocalizationService } from '@/localization/localization-service';
import type { ChampionshipOption } from '../grouping';

export const defaultSelectAllChampionships = (t: LocalizationService['get']): ChampionshipOption => ({
  label: t('all championships'),
  isLive: false,
});

interface ChosenChampionship {
  championships: readonly ChampionshipOption[];
  championshipId?: string | number;
  t: LocalizationService['get'];
}

/**
 * @kept Not used by this app, but by other apps that share this code. Returns the selected championship, or "All
 * championships" if none is selected.
 */
export const getChosenChampionship = ({ championships, championshipId = '', t }: ChosenChampionship) =>
  championships.find(({ value }) => value === String(championshipId)) ?? defaultSelectAllChampionships(t);
