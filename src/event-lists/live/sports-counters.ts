import dayjs from 'dayjs';
import { useEffect, useRef } from 'react';
import { DATE_FORMAT } from '@/api/date-format';
import type { Sport } from '@/api/models/reference';
import { globalConfig } from '@/core/config';
import { EMPTY_ARRAY } from '@/core/config/empty-array';
import { useInject } from '@/core/ioc';
import { type AppStore, type RootState, toIdsArray, useAppSelector } from '@/core/store';
import { selectSportsCountersList, selectSportsCountersListV2 } from '@/sports-data/counters/selectors';
import { sportCountersProviderActions as actions } from '@/sports-data/counters/slice';
import { selectSportsList } from '@/sports-data/reference/selectors';
import { ISportsMenuStoreTid } from '@/sports-data/sport-menu/sports-menu-store';

type Menu = 'live' | 'line';

/** Loads how many events each sport has: upcoming events if `menu` is "line", otherwise live events. */
export const fetchSportsCounters = (menu: Menu | 'calendar', dispatch: AppStore['dispatch']) => {
  const isLine = menu === 'line';
  if (globalConfig.FEATURE_FLAGS.NEW_COUNTERS_ENDPOINT) {
    // Round the time to the minute, so that repeated requests are equal. An equal request isn't sent again while the
    // first one waits for its response.
    const now = dayjs().startOf('minute').format(DATE_FORMAT);
    const reqData = isLine ? { scheduledFrom: now, hasLineOutcomes: true } : { scheduledTo: now };
    dispatch(actions.fetchSportCounters({ key: isLine ? menu : 'live', reqData }));
  } else {
    dispatch(isLine ? actions.fetchLineSportCounters({}) : actions.fetchLiveSportCounters({}));
  }
};

const selectSportsOfMenu = (state: RootState, menu: Menu): readonly Sport[] =>
  globalConfig.FEATURE_FLAGS.NEW_COUNTERS_ENDPOINT
    ? selectSportsCountersListV2(state, menu)
    : selectSportsCountersList(state, menu);

/**
 * True if both lists contain the same sports in the same order. Ignores how many events each sport has, because the
 * tabs of the sports don't show these numbers.
 */
export const isEqualLiveSportsCounter = (
  previous: readonly { id: number }[],
  next: readonly { id: number }[],
) => previous.length === next.length && previous.every(({ id }, index) => id === next[index]?.id);

/**
 * Returns the sports that have live or upcoming events, in the server's order. The selected sport stays even if its
 * last match has ended, because the next sport would otherwise take its place under the user's finger. The calling
 * component must be an `observer`.
 */
export const useSportsOfMenu = (menu: Menu) => {
  const { sportIdLive, sportIdLine } = useInject(ISportsMenuStoreTid);
  const shownId = Number(menu === 'live' ? sportIdLive : sportIdLine);
  const drawn = useRef<readonly Sport[]>(EMPTY_ARRAY);
  const isDrawn = drawn.current.some(({ id }) => id === shownId);

  const sports = useAppSelector((state) => {
    const current = selectSportsOfMenu(state, menu);
    if (!isDrawn || current.length === 0) return current;
    const ids = new Set([...toIdsArray(current), shownId]);
    return selectSportsList(state).filter(({ id }) => ids.has(id));
  }, isEqualLiveSportsCounter);
  useEffect(() => {
    drawn.current = sports;
  });
  return sports;
};

const selectCounters = ({ sportCountersProvider: counters }: RootState, menu: Menu) => {
  if (!globalConfig.FEATURE_FLAGS.NEW_COUNTERS_ENDPOINT) return counters[menu];
  const { data, fetchItems } = counters.eventSportCounters[menu] ?? {};
  return { entries: data?.bySport ?? {}, fetchItems };
};

/**
 * Returns why there are no sports with live or upcoming events to show: they are loading, the request failed, or there
 * are none.
 */
export const selectEmptyMenuReason = (state: RootState, menu: Menu) => {
  const { entries, fetchItems } = selectCounters(state, menu);
  // There are events, but the names of their sports haven't loaded yet.
  if (Object.values(entries).some(({ count }) => count > 0)) return 'loading';
  if (fetchItems?.error) return 'failed';
  return fetchItems?.loaded ? 'empty' : 'loading';
};
