import { useMemo, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { Provider, useStore } from 'react-redux';
import type { RootState } from '@/core/store';
import { selectEventById } from '@/sports-data/events/selectors';
import { EventStatistic } from '../banners/statistics/EventStatistic';
import { TransitionContext } from '../collapse/transition';

/** The store as it is at the first drawing: a score that moves on would no longer go with the odds beside it. */
const useStoreOfNow = () => {
  const store = useStore<RootState>();
  const [stopped] = useState(() => {
    const state = store.getState();
    return { ...store, getState: () => state, subscribe: () => () => {} };
  });
  return stopped;
};

/** Names and score, unfolded. */
export const StatisticsPicture = ({ eventId }: { eventId: number }) => {
  const store = useStoreOfNow();
  const event = selectEventById(store.getState(), eventId);
  const transition = useSharedValue(0);
  const context = useMemo(() => ({ transition }), [transition]);
  return (
    <Provider store={store}>
      <TransitionContext value={context}>{event && <EventStatistic event={event} />}</TransitionContext>
    </Provider>
  );
};
