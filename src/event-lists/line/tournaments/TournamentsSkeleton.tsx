import { StyleSheet, View } from 'react-native';
import { ChampionshipCardSkeleton } from './ChampionshipCard';

const rows = Array.from({ length: 10 }, (_, index) => index);

export const TournamentsSkeleton = () => (
  <View style={styles.column}>
    {rows.map((row) => (
      <ChampionshipCardSkeleton key={row} isLonger={row % 2 === 1} />
    ))}
  </View>
);

const styles = StyleSheet.create({ column: { gap: 4, paddingTop: 12 } });
