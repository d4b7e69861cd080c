import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { EAPP_METRICA_EVENTS, IAppMetricaServiceTid } from '@/core/analytics';
import { useInject } from '@/core/ioc';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { TabSport } from '@/ui/controls/tabs';
import { ScrollingRow } from '@/ui/scrolling-row';
import { selectUpcomingEventsCurrentSportId, selectUpcomingEventsSports } from '../data/selectors';
import { mainPageProviderActions } from '../data/slice';

/** Tabs for sports such as football. The home page lists only events of the selected sport. */
export const SportsList = observer(() => {
  const dispatch = useAppDispatch();
  const { reportEvent } = useInject(IAppMetricaServiceTid);
  const sports = useAppSelector(selectUpcomingEventsSports);
  const currentSportId = useAppSelector(selectUpcomingEventsCurrentSportId);

  const choose = (sportId: number) => {
    void reportEvent(EAPP_METRICA_EVENTS.SET_SPORT, { sportId });
    dispatch(mainPageProviderActions.selectUpcomingEventsSport({ sportId }));
  };

  return (
    <ScrollingRow role="tablist" contentContainerStyle={styles.row}>
      {sports.map(({ id }) => (
        <TabSport
          key={id}
          el={{ id: String(id) }}
          isActive={id === currentSportId}
          hasBackground
          onPress={() => choose(id)}
        />
      ))}
    </ScrollingRow>
  );
});

const styles = StyleSheet.create({
  // Each tab already has a margin of 8 after it, so that the tabs are 10 apart.
  row: { gap: 2, paddingHorizontal: 12, paddingVertical: 8 },
});
