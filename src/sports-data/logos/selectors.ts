import type { RootState } from '@/core/store';
import { initialState } from './slice';

export const getCompetitorLogos = (state: RootState) =>
  (state.logosProvider ?? initialState).logos.COMPETITOR.entries;

export const selectCompetitorLogoById = (state: RootState, id: number) => getCompetitorLogos(state)[id];
