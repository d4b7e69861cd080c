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
import { repeatWhileVisible } from '@/platform/app-visibility';
import { selectAreTopEventsFlowing } from '@/sports-data/events/selectors';
import { eventsProviderActions } from '@/sports-data/events/store/slice';
import { selectTopEventChannelStatusType } from '@/sports-data/streams/selectors';
import { selectHasMainPageFailed, selectIsMainPageIncomplete } from './selectors';
import { mainPageProviderActions as actions, reducer, sliceKey } from './slice';
import { mainPageProviderSaga } from './workflow';

/** While something is missing, or no stream moves the odds. */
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

const selectRefreshInterval = (state: RootState) =>
  selectIsMainPageIncomplete(state) || !selectAreTopEventsFlowing(state) ? REPAIR_INTERVAL : REFILL_INTERVAL;

/** Loads the home page's data when the page opens, and keeps it current until the page closes. */
export const useMainPageFetchData = () => {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const langCode = useAppSelector(selectCurrentLangCode);
  const userId = useAppSelector(selectAccountUser)?.id;
  const interval = useAppSelector(selectRefreshInterval);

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
      const state = getState();
      if (selectTopEventChannelStatusType(state) === EEventMessageSSEType.ERROR)
        dispatch(eventsProviderActions.subscribeTopEventsSSE({}));
      const { askedAt = Number.POSITIVE_INFINITY } = state.mainPageProvider.upcomingEvents.fetchItems;
      if (selectHasMainPageFailed(state) || Date.now() - askedAt > selectRefreshInterval(state))
        dispatch(actions.refreshMainPage());
    }, [dispatch, getState]),
  );

  useFocusEffect(
    useCallback(() => {
      // Phones that lose their stream together would else ask together from then on.
      const firstPause = Math.random() * interval;
      return repeatWhileVisible(() => dispatch(actions.refreshMainPage()), interval, firstPause);
    }, [dispatch, interval]),
  );
};
