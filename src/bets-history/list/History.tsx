import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store';
import { OutdatedNotice } from '@/ui/screen';
import { selectAreBetsOutdated } from '../data/selectors';
import { Filters } from './Filters';
import { HistoryBetsList } from './HistoryBetsList';
import { useSale } from './useSale';

/** A signed-in user's bets. */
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
