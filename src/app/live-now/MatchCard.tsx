import { StyleSheet, Text, View } from 'react-native';
import { Odd } from './Odd';
import type { Match } from './useLiveNow';

const WINNER_MARKET = 102;
const LABELS = ['1', 'X', '2'];

export function MatchCard({ match }: { match: Match }) {
  const score = match.statistics.find(({ code }) => code === 'score')?.value.split(':') ?? [];
  const odds = match.probabilities?.markets.find(({ marketId }) => marketId === WINNER_MARKET)?.probabilities;
  return (
    <View style={styles.card}>
      <Text style={styles.tournament}>{match.tournament.name}</Text>
      {match.competitors.map(({ id, name }, side) => (
        <View key={id} style={styles.row}>
          <Text style={styles.name} numberOfLines={1}>
            {name}
          </Text>
          <Text style={styles.score}>{score[side]}</Text>
        </View>
      ))}
      <View style={styles.odds}>
        {odds?.map(({ outcomeTypeId, odd }, index) => (
          <Odd key={`${match.id}:${outcomeTypeId}`} label={LABELS[index] ?? ''} odd={odd} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, gap: 8, borderRadius: 16, backgroundColor: '#1A1A1A' },
  tournament: { color: '#808080', fontSize: 12, marginBottom: 4 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  name: { flexShrink: 1, color: '#FFFFFF', fontSize: 16, fontWeight: '500' },
  score: { color: '#FFFFFF', fontSize: 16, fontWeight: '700', fontVariant: ['tabular-nums'] },
  odds: { flexDirection: 'row', gap: 8, marginTop: 8 },
});
