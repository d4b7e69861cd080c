import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useInject } from '@/core/ioc';
import { useAppSelector } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { FailedComponent, NoDataComponent } from '@/ui/blocks';
import { EventListSkeleton } from '../../list/EventListSkeleton';
import { selectUpcomingEventsError, selectUpcomingEventsLoading } from '../data/selectors';

/**
 * Shown while the home page has no events: a placeholder while they load, otherwise a message that loading failed or
 * that there are none.
 */
export const NoTopEvents = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const isLoading = useAppSelector(selectUpcomingEventsLoading);
  const hasFailed = useAppSelector((state) => !!selectUpcomingEventsError(state));
  if (isLoading) return <EventListSkeleton template={[1, 1, 2, 1, 1, 1]} />;
  return (
    <View style={styles.block}>
      {hasFailed ? <FailedComponent /> : <NoDataComponent icon="Top" title={get('events not found')} />}
    </View>
  );
});

const styles = StyleSheet.create({ block: { height: 200 } });
