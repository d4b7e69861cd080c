import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { useStore } from 'react-redux';
import { selectAccountUser } from '@/account/provider/selectors';
import { EEventMessageSSEType } from '@/api/streams';
import { useAppReturn } from '@/core/hooks/useAppReturn';
import {
  type RootState,
  useAppDispatch,
  useAppSelector,
  useInjectReducer,
  useInjectSaga,
} from '@/core/store';
import { selectCurrentLangCode } from '@/localization/languages';
import { repeatWhileVisible } from '@/platform/app-visibility';
import { eventsProviderActions } from '@/sports-data/events/store/slice';
import { selectTopEventChannelStatusType } from '@/sports-data/streams/selectors';
import { selectHasMainPageFailed, selectIsMainPageIncomplete, selectIsMainPageUnanswered } from './selectors';
import { mainPageProviderActions as actions, reducer, sliceKey } from './slice';
import { mainPageProviderSaga } from './workflow';

const { CLOSED, ERROR, MESSAGE } = EEventMessageSSEType;

/**
 * How often the home page is refreshed after a failed request, while it has no events, and until the stream that
 * updates the odds has sent its first message. Some proxies open the stream but hold its messages back.
 */
const REPAIR_INTERVAL_MS = 5000;
/**
 * How often the home page is refreshed while the stream updates the odds. When matches end, the stream doesn't add
 * others to the list.
 */
const REFILL_INTERVAL_MS = 30_000;
/**
 * The stream that updates the odds is closed when the home page has been hidden for this long, because it can use 50 MB
 * an hour.
 */
const HIDDEN_STREAM_MS = 30_000;

/** Starts loading the first events before the home page opens, while the app still shows its start screen. */
export const useMainPageProvider = () => {
  useInjectReducer({ key: sliceKey, reducer });
  useInjectSaga({ key: sliceKey, saga: mainPageProviderSaga });
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const isLanguageKnown = useAppSelector((state) => selectCurrentLangCode(state) !== '');
  useEffect(() => {
    if (isLanguageKnown) dispatch(actions.refreshMainPage());
  }, [dispatch, isLanguageKnown]);
  // If the connection was lost during the first request for events, the response may never arrive. So send the request
  // again as soon as the connection is back.
  useAppReturn(({ cause }) => {
    if (cause === 'offline' && isLanguageKnown && selectIsMainPageUnanswered(getState()))
      dispatch(actions.refreshMainPage());
  });
};

const selectRefreshInterval = (state: RootState) =>
  selectIsMainPageIncomplete(state) || selectTopEventChannelStatusType(state) !== MESSAGE
    ? REPAIR_INTERVAL_MS
    : REFILL_INTERVAL_MS;

/** Closes the stream that updates the home page's odds while other pages cover the home page. */
const useCloseHiddenStream = () => {
  const dispatch = useAppDispatch();
  const isVisible = useIsFocused();
  useEffect(() => {
    if (isVisible) return;
    const hiddenAt = Date.now();
    const close = () => {
      dispatch(eventsProviderActions.unsubscribeTopEventsSSE());
      // Don't count the odds as current until now. If the device has slept, this timer is late, and the stream may have
      // been dead for hours.
      dispatch(eventsProviderActions.setTopEventsSSEStatus({ type: CLOSED, currentAt: hiddenAt }));
    };
    // Repeat this, because a log-in or another language opens the stream again.
    const timer = setInterval(close, HIDDEN_STREAM_MS);
    return () => clearInterval(timer);
  }, [dispatch, isVisible]);
};

/** Loads the home page's data when the page opens, and keeps it current until the page closes. */
export const useMainPageFetchData = () => {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const langCode = useAppSelector(selectCurrentLangCode);
  const userId = useAppSelector(selectAccountUser)?.id;
  const interval = useAppSelector(selectRefreshInterval);

  // biome-ignore lint/correctness/useExhaustiveDependencies: load again when the language changes
  useEffect(() => {
    dispatch(actions.fetchInitData());
    return () => void dispatch(eventsProviderActions.unsubscribeTopEventsSSE());
  }, [dispatch, langCode]);

  useEffect(() => {
    if (userId) dispatch(actions.resubscribeSseMainPage());
  }, [dispatch, userId]);

  useCloseHiddenStream();

  // When the user returns to the home page, refresh outdated events immediately instead of waiting for the timer.
  useFocusEffect(
    useCallback(() => {
      const state = getState();
      const streamStatus = selectTopEventChannelStatusType(state);
      // Load the events before the stream opens. All odds count as current as soon as it is open.
      if (streamStatus === CLOSED) return void dispatch(actions.fetchInitData());
      if (streamStatus === ERROR) dispatch(eventsProviderActions.subscribeTopEventsSSE({}));
      const { requestedAt = Number.POSITIVE_INFINITY } = state.mainPageProvider.upcomingEvents.fetchItems;
      if (selectHasMainPageFailed(state) || Date.now() - requestedAt > selectRefreshInterval(state))
        dispatch(actions.refreshMainPage());
    }, [dispatch, getState]),
  );

  useFocusEffect(
    useCallback(() => {
      // Wait for a random time before the first refresh of the events. After a failure of the server, all phones would
      // otherwise send their requests at the same moment.
      const firstPause = Math.random() * interval;
      // Don't refresh while the first request for events is running, because both requests would load the same events.
      const refresh = () => !selectIsMainPageUnanswered(getState()) && dispatch(actions.refreshMainPage());
      return repeatWhileVisible(refresh, interval, firstPause);
    }, [dispatch, getState, interval]),
  );
};
