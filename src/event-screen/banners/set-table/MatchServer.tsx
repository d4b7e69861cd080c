import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useTokenSubTheme } from '@/ui/theme';

/** A dot beside the competitor who serves. `server` is 1 for home, 2 for away and 0 for none. */
export const MatchServer = observer(({ server }: { server: number }) => {
  const backgroundColor = useTokenSubTheme().Content.PermanentWhite;
  if (!server) return null;
  return (
    <View style={[styles.column, server !== 1 && styles.away]}>
      <View style={styles.half}>
        <View style={[styles.dot, { backgroundColor }]} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  column: { justifyContent: 'flex-start' },
  away: { justifyContent: 'flex-end' },
  half: { height: '50%', justifyContent: 'center' },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
