import { StyleSheet, View } from 'react-native';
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
    </View>
  );
};

const styles = StyleSheet.create({ list: { flex: 1 } });
