import { StyleSheet, View } from 'react-native';
import { ChampionshipCardSkeleton } from './ChampionshipCard';

const places = Array.from({ length: 10 }, (_, place) => place);

export const TournamentsSkeleton = () => (
  <View style={styles.column}>
    {places.map((place) => (
      <ChampionshipCardSkeleton key={place} isLonger={place % 2 === 1} />
    ))}
  </View>
);

const styles = StyleSheet.create({ column: { gap: 4, paddingTop: 12 } });
