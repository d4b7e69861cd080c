import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { useStore } from 'react-redux';
import { selectAccountUser } from '@/account/provider/selectors';
import { EEventMessageSSEType } from '@/api/streams';
import {
  type RootState,
  useAppDispatch,
  useAppSelector,
  useInjectReducer,
  useInjectSaga,
} from '@/core/store';
import { selectCurrentLangCode } from '@/localization/languages';
import { eventsProviderActions } from '@/sports-data/events/store/slice';
import { selectAreTopEventsFlowing, selectTopEventChannelStatusType } from '@/sports-data/streams/selectors';
import {
  selectBannersError,
  selectUpcomingEventsCurrentSportId,
  selectUpcomingEventsError,
} from './selectors';
import { mainPageProviderActions as actions, reducer, sliceKey } from './slice';
import { mainPageProviderSaga } from './workflow';

/** While something is missing. */
const REPAIR_INTERVAL = 5000;
/** The stream moves the events of the list but adds none: matches end, and others take their places. */
const REFILL_INTERVAL = 30_000;

/** The page's first events are on their way before it opens: the start has a screen of its own. */
export const useMainPageProvider = () => {
  useInjectReducer({ key: sliceKey, reducer });
  useInjectSaga({ key: sliceKey, saga: mainPageProviderSaga });
  const dispatch = useAppDispatch();
  const isLanguageKnown = useAppSelector((state) => selectCurrentLangCode(state) !== '');
  useEffect(() => {
    if (isLanguageKnown) dispatch(actions.refreshMainPage());
  }, [dispatch, isLanguageKnown]);
};

const selectHasFailed = (state: RootState) =>
  !!selectUpcomingEventsError(state) ||
  !!selectBannersError(state) ||
  selectTopEventChannelStatusType(state) === EEventMessageSSEType.ERROR;

const selectIsIncomplete = (state: RootState) =>
  selectHasFailed(state) ||
  selectUpcomingEventsCurrentSportId(state) === 0 ||
  !selectAreTopEventsFlowing(state);

/** Loads the home page's data when the page opens, and keeps it current until the page closes. */
export const useMainPageFetchData = () => {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const langCode = useAppSelector(selectCurrentLangCode);
  const userId = useAppSelector(selectAccountUser)?.id;
  const isIncomplete = useAppSelector(selectIsIncomplete);

  // biome-ignore lint/correctness/useExhaustiveDependencies: names and banners come in the current language
  useEffect(() => {
    dispatch(actions.fetchInitData());
    return () => void dispatch(eventsProviderActions.unsubscribeTopEventsSSE());
  }, [dispatch, langCode]);

  useEffect(() => {
    if (userId) dispatch(actions.resubscribeSseMainPage());
  }, [dispatch, userId]);

  // Whoever comes back doesn't wait for the timer.
  useFocusEffect(
    useCallback(() => {
      const { answeredAt = Number.POSITIVE_INFINITY } = getState().mainPageProvider.upcomingEvents.fetchItems;
      if (selectHasFailed(getState()) || Date.now() - answeredAt > REFILL_INTERVAL)
        dispatch(actions.refreshMainPage());
    }, [dispatch, getState]),
  );

  useFocusEffect(
    useCallback(() => {
      const interval = isIncomplete ? REPAIR_INTERVAL : REFILL_INTERVAL;
      const timer = setInterval(() => dispatch(actions.refreshMainPage()), interval);
      return () => clearInterval(timer);
    }, [dispatch, isIncomplete]),
  );
};
