import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { OutdatedNotice } from '@/ui/screen';
import { selectAreBetsOutdated } from '../data/selectors';
import { Filters } from './Filters';
import { HistoryBetsList } from './HistoryBetsList';
import { useSale } from './useSale';

/** The list of a signed-in user's bets, with its filters. */
export const History = () => {
  useSale();
  return (
    <View style={styles.list}>
      <Filters />
      <HistoryBetsList />
      <OutdatedNotice isOutdated={useAppSelector(selectAreBetsOutdated)} />
    </View>
  );
};

const styles = StyleSheet.create({ list: { flex: 1 } });
