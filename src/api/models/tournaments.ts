import type { ItemList } from './lists';

export interface Tournament {
  id: number;
  name: string;
  sportId: number;
  groupId?: number | null;
  countryId?: number | null;
  top?: boolean;
  /** Ids of entity tags. */
  tags?: number[] | null;
  lineEventCount?: number | null;
  liveEventCount?: number | null;
  totalEventCount?: number | null;
}

export interface TournamentsPage extends ItemList<Tournament> {
  /** Absent on the last page. */
  paginationKey?: string | null;
}
