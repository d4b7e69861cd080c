import type { Sport } from '@/api/models/reference';
import type { RootState } from '@/core/store/root-state';

interface SportSource {
  selectSport: (state: RootState, id: number) => Sport | undefined;
}

/** Where sport tabs learn what their ids stand for; `app` fills it before the first drawing. */
export const sportSource: SportSource = { selectSport: () => undefined };
