import { reaction } from 'mobx';
import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { useInject } from '@/core/ioc';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/store';
import { selectUpcomingEventsLoading } from '@/event-lists/home/data/selectors';
import { lineProviderActions } from '@/event-lists/line/slice';
import { selectFilterIsTop } from '@/event-lists/live/selectors';
import { getFetchLiveReqData, liveContainerActions } from '@/event-lists/live/slice';
import { fetchSportsCounters } from '@/event-lists/live/sports-counters';
import { idle } from '@/platform/idle';
import { ISportsMenuStoreTid } from '@/sports-data/sport-menu/sports-menu-store';

/**
 * Requests the lists of live and upcoming matches as soon as the home page has been rendered, because the user may open
 * one of these lists next. Repeats this when the user selects another sport.
 */
export const usePrefetch = () => {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const menu = useInject(ISportsMenuStoreTid);
  const isHomeLoading = useAppSelector(selectUpcomingEventsLoading);
  const [isHomeDrawn, setIsHomeDrawn] = useState(false);
  const isDue = isHomeDrawn && !isHomeLoading;

  useEffect(() => {
    if (!isHomeLoading) void idle().then(() => setIsHomeDrawn(true));
  }, [isHomeLoading]);

  useEffect(() => {
    if (!isDue) return;
    fetchSportsCounters('live', dispatch);
    fetchSportsCounters('line', dispatch);
  }, [dispatch, isDue]);

  useEffect(() => {
    if (!isDue) return;
    return reaction(
      () => menu.sportIdLine,
      (sportId) => dispatch(lineProviderActions.fetchLineTournaments({ sportId: Number(sportId) })),
      { fireImmediately: true },
    );
  }, [dispatch, menu, isDue]);

  useEffect(() => {
    if (!isDue) return;
    return reaction(
      () => menu.sportIdLive,
      (sportId) => {
        const request = getFetchLiveReqData({ sportId, top: selectFilterIsTop(getState()) });
        dispatch(liveContainerActions.fetchLive(request));
      },
      { fireImmediately: true },
    );
  }, [dispatch, menu, getState, isDue]);
};
