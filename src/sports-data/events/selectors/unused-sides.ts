import { createSelector } from '@reduxjs/toolkit';
import { selectCompetitorRenameConfig } from '@/core/config';
import { EMPTY_ARRAY } from '@/core/config/empty-array';
import type { RootState } from '@/core/store';
import { isEqual } from '@/core/utils/is-equal';
import { getHomeAwayCompetitors } from '../../vocabulary/competitors';
import { getHomeAwayCompetitorsRenamed } from '../utils/renamed-competitors';
import { selectEventById } from '.';

/**
 * @kept Not used by this app, but by other apps that share this code. Returns the home and away competitors of an
 * event.
 */
export const selectEventCompetitors = createSelector(
  [
    (state: RootState, id: number) => selectEventById(state, id)?.competitors ?? EMPTY_ARRAY,
    (state: RootState, id: number) => selectEventById(state, id)?.homeCompetitorIds,
  ],
  getHomeAwayCompetitors,
);

/**
 * @kept Not used by this app, but by other apps that share this code. Creates a selector for the home and away
 * competitors of an event, with names such as "Ajax (U21)".
 */
export const makeEventCompetitorsRenameSelector = (id: number) =>
  createSelector(
    [(state: RootState) => selectEventById(state, id), selectCompetitorRenameConfig],
    (event, rename) => getHomeAwayCompetitorsRenamed({ event, ...rename }),
    { memoizeOptions: { resultEqualityCheck: isEqual } },
  );
