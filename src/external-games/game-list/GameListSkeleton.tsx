import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useTokenSubTheme } from '@/ui/theme';

export const GameListSkeleton = observer(() => {
  const { ShadowPrimary: backgroundColor } = useTokenSubTheme().Surface;
  return (
    <View style={styles.row}>
      {[1, 2, 3, 4].map((index) => (
        <View key={index} style={[styles.tile, { backgroundColor }]} />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  // The row of placeholders is wider than a phone. Hide those that don't fit.
  row: { flexDirection: 'row', gap: 6, marginHorizontal: 12, overflow: 'hidden' },
  tile: { flexShrink: 0, width: 90, height: 90, borderRadius: 10 },
});
