import type { RootState } from '@/core/store';
import { initialState } from './slice';

const selectLogos = (state: RootState) => (state.logosProvider ?? initialState).logos;

export const getCompetitorLogos = (state: RootState) => selectLogos(state).COMPETITOR.entries;
/** @kept */
export const getTournamentLogos = (state: RootState) => selectLogos(state).TOURNAMENT.entries;
/** @kept */
export const getPlayerLogos = (state: RootState) => selectLogos(state).PLAYER.entries;

export const selectCompetitorLogoById = (state: RootState, id: number) => getCompetitorLogos(state)[id];
/** @kept */
export const selectCompetitorLogoUrl = (state: RootState, id: number) =>
  selectCompetitorLogoById(state, id)?.logo?.logoUrl;
