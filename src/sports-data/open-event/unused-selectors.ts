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

/**
 * @kept Not used by this app, but by other apps that share this code and read the state of the screen for upcoming
 * events.
 */
export const lineEventSelectors = createSelectors(line.sliceKey, EEventTabs.Line);
/**
 * @kept Not used by this app, but by other apps that share this code and read the state of the screen for live events.
 */
export const liveEventSelectors = createSelectors(live.sliceKey, EEventTabs.Live);

/**
 * @kept Not used by this app, but by other apps that share this code and show logos on the page of an event. Creates a
 * selector for the event.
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
