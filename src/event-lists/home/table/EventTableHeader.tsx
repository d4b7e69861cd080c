import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { EPageEvent } from '@/sports-data/sport-menu/menus';
import { TableBetsColumnsTabs } from '../../market-tabs/TableBetsColumnsTabs';
import { selectUpcomingEvents } from '../data/selectors';
import { EventTitle } from './EventTitle';
import { MarketTabsRow } from './MarketTabsRow';
import { SportsList } from './SportsList';

/** The title of the event list, with tabs for the sport and the market. */
export const EventTableHeader = () => {
  // A sport tab may combine related sports, such as cyber football and cybersport, which have different markets. Show
  // the markets of the first event's sport.
  const sportId = useAppSelector((state) => selectUpcomingEvents(state)[0]?.tournament.sportId);
  return (
    <View style={styles.header}>
      <EventTitle />
      <SportsList />
      <MarketTabsRow>
        <TableBetsColumnsTabs owner={EPageEvent.MainPageEvent} sportId={sportId} />
      </MarketTabsRow>
    </View>
  );
};

const styles = StyleSheet.create({ header: { marginTop: 12 } });
