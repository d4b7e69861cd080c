import { createSelector } from '@reduxjs/toolkit';
import { requestInitialState } from '@/api/errors';
import type { RootState } from '@/core/store';
import { selectEventById } from '../events/selectors';
import { enrichEvent } from '../logos/enrich-event';
import { getCompetitorLogos } from '../logos/selectors';
import { EEventTabs } from './event-tabs';
import * as line from './line-event-container';
import * as live from './live-event-container';

const createSelectors = (key: typeof line.sliceKey | typeof live.sliceKey, firstTab: EEventTabs) => ({
  selectEventFetchItems: (state: Partial<RootState>) => state[key]?.data.fetchItem ?? requestInitialState,
  selectCurrentTabEvent: (state: Partial<RootState>) => state[key]?.layout.currentTabEvent ?? firstTab,
});

/** @kept */
export const lineEventSelectors = createSelectors(line.sliceKey, EEventTabs.Line);
/** @kept */
export const liveEventSelectors = createSelectors(live.sliceKey, EEventTabs.Live);

/** @kept With the logos of the competitors. Each screen makes one of its own. */
export const selectEventFactory = () =>
  createSelector([selectEventById, getCompetitorLogos], (stored, logos) => {
    const event = enrichEvent(stored, logos);
    return { event, isEmpty: !event };
  });

/** @kept */
export const selectEvent = createSelector([selectEventById], (event) => ({ event, isEmpty: !event }));
