import { type PropsWithChildren, useMemo, useState } from 'react';
import {
  type LayoutChangeEvent,
  type LayoutRectangle,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { Provider, useStore } from 'react-redux';
import type { RootState } from '@/core/store';
import { selectEventById } from '@/sports-data/events/selectors';
import { EventStatistic } from '../banners/statistics/EventStatistic';
import { TransitionContext } from '../collapse/transition';
import { BANNER_HEIGHT } from './ShareImage';

/**
 * Returns a copy of the Redux store that ignores later changes. The picture that the user shares then shows the score
 * and the odds of the same moment.
 */
const useFrozenStore = () => {
  const store = useStore<RootState>();
  const [stopped] = useState(() => {
    const state = store.getState();
    return { ...store, getState: () => state, subscribe: () => () => {} };
  });
  return stopped;
};

const useLayout = () => {
  const [{ width, height }, setLayout] = useState<Pick<LayoutRectangle, 'width' | 'height'>>({
    width: 0,
    height: 0,
  });
  return { width, height, onLayout: ({ nativeEvent }: LayoutChangeEvent) => setLayout(nativeEvent.layout) };
};

/** Lays out its content in the width of the screen, and then scales it down to the available space. */
const ScaledDown = ({ children }: PropsWithChildren) => {
  const { width } = useWindowDimensions();
  const room = useLayout();
  const content = useLayout();
  const scale = Math.min(room.width / width, room.height / content.height) || 0;
  return (
    <View style={styles.room} onLayout={room.onLayout}>
      <View style={{ width, transform: [{ scale }] }} onLayout={content.onLayout}>
        {children}
      </View>
    </View>
  );
};

/** The competitors and the score on the image that the user shares. They look as in the header of the event's page. */
export const StatisticsPicture = ({ eventId }: { eventId: number }) => {
  const store = useFrozenStore();
  const event = selectEventById(store.getState(), eventId);
  const transition = useSharedValue(0);
  const context = useMemo(() => ({ transition }), [transition]);
  return (
    <Provider store={store}>
      <TransitionContext value={context}>
        <ScaledDown>{event && <EventStatistic event={event} />}</ScaledDown>
      </TransitionContext>
    </Provider>
  );
};

const styles = StyleSheet.create({
  room: { height: BANNER_HEIGHT, alignItems: 'center', justifyContent: 'center' },
});
