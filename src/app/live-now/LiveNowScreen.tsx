import { StyleSheet, Text, View } from 'react-native';
import { MatchCard } from './MatchCard';
import { useLiveNow } from './useLiveNow';

export function LiveNowScreen() {
  const { count, match, connected } = useLiveNow();
  return (
    <View style={styles.screen}>
      <View style={styles.status}>
        <View style={[styles.dot, !connected && styles.dotLost]} />
        <Text style={styles.statusText}>{connected ? 'Live now' : 'Reconnecting'}</Text>
      </View>
      <Text testID="live-count" style={styles.count}>
        {count ?? '–'}
      </Text>
      <Text style={styles.caption}>{count === 1 ? 'match in play' : 'matches in play'}</Text>
      {match && <MatchCard match={match} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', padding: 24, backgroundColor: '#0D0D0D' },
  status: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: '#40BF40' },
  dotLost: { backgroundColor: '#FFC400' },
  statusText: { color: '#999999', fontSize: 14, fontWeight: '600' },
  count: {
    color: '#FFFFFF',
    fontSize: 96,
    lineHeight: 112,
    fontWeight: '700',
    fontVariant: ['tabular-nums'],
  },
  caption: { color: '#999999', fontSize: 20, marginBottom: 40 },
});
