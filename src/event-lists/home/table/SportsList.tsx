import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { EAPP_METRICA_EVENTS, IAppMetricaServiceTid } from '@/core/analytics';
import { useInject } from '@/core/ioc';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { useMouseScroll } from '@/platform/mouse-scroll';
import { TabSport } from '@/ui/controls/tabs';
import { selectUpcomingEventsCurrentSportId, selectUpcomingEventsSports } from '../../main-page/selectors';
import { mainPageProviderActions } from '../../main-page/slice';

/** Chooses the sport whose top events are shown. */
export const SportsList = observer(() => {
  const dispatch = useAppDispatch();
  const { reportEvent } = useInject(IAppMetricaServiceTid);
  const sports = useAppSelector(selectUpcomingEventsSports);
  const currentSportId = useAppSelector(selectUpcomingEventsCurrentSportId);

  const row = useRef<ScrollView>(null);
  useMouseScroll(row);

  const choose = (sportId: number) => {
    void reportEvent(EAPP_METRICA_EVENTS.SET_SPORT, { sportId });
    dispatch(mainPageProviderActions.selectUpcomingEventsSport({ sportId }));
  };

  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      role="tablist"
      contentContainerStyle={styles.row}
    >
      {sports.map(({ id }) => (
        <TabSport
          key={id}
          el={{ id: String(id) }}
          isActive={id === currentSportId}
          hasBackground
          onPress={() => choose(id)}
        />
      ))}
    </ScrollView>
  );
});

const styles = StyleSheet.create({ row: { paddingHorizontal: 12, paddingVertical: 8 } });
