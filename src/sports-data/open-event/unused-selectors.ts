import { createSelector } from '@reduxjs/toolkit';
import { requestInitialState } from '@/api/errors';
import type { RootState } from '@/core/store';
import { selectEventById } from '../events/selectors';
import { getCompetitorLogos } from '../logos/selectors';
import { enrichEvent } from '../logos/unused-enrich-event';
import { EEventTabs } from './event-tabs';
import * as line from './line-event-container';
import * as live from './live-event-container';

const createSelectors = (key: typeof line.sliceKey | typeof live.sliceKey, firstTab: EEventTabs) => ({
  selectEventFetchItems: (state: Partial<RootState>) => state[key]?.data.fetchItem ?? requestInitialState,
  selectCurrentTabEvent: (state: Partial<RootState>) => state[key]?.layout.currentTabEvent ?? firstTab,
});

/**
 * @kept Not used by this app, but by other apps that share this code. Selectors for the screen of an event that hasn't
 * started.
 */
export const lineEventSelectors = createSelectors(line.sliceKey, EEventTabs.Line);
/** @kept Not used by this app, but by other apps that share this code. Selectors for the screen of a live event. */
export const liveEventSelectors = createSelectors(live.sliceKey, EEventTabs.Live);

/**
 * @kept Not used by this app, but by other apps that share this code. Creates a selector that returns an event with the
 * logos of its competitors.
 */
export const selectEventFactory = () =>
  createSelector([selectEventById, getCompetitorLogos], (stored, logos) => {
    const event = enrichEvent(stored, logos);
    return { event, isEmpty: !event };
  });

/**
 * @kept Not used by this app, but by other apps that share this code and show an event without logos. Returns the
 * event, and whether the store lacks it.
 */
export const selectEvent = createSelector([selectEventById], (event) => ({ event, isEmpty: !event }));
