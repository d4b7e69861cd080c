import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { EPageEvent } from '@/sports-data/sport-menu/menus';
import { TableBetsColumnsTabs } from '../../market-tabs/TableBetsColumnsTabs';
import { selectUpcomingEvents } from '../data/selectors';
import { EventTitle } from './EventTitle';
import { MarketTabsRow } from './MarketTabsRow';
import { SportsList } from './SportsList';

/** Names the list, and chooses its sport and the odds that it shows. */
export const EventTableHeader = () => {
  // Sports that share a generic one may have markets of their own.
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
