import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useTokenSubTheme } from '@/ui/theme';

export const TopBarSkeleton = observer(() => {
  const { ShadowPrimary: backgroundColor } = useTokenSubTheme().Surface;
  return (
    <View style={styles.row} aria-hidden>
      <View style={[styles.circle, { backgroundColor }]} />
      <View style={[styles.bar, { backgroundColor }]} />
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: 12, marginBottom: 6 },
  circle: { width: 32, height: 32, borderRadius: 16 },
  bar: { width: 195, height: 32, borderRadius: 16 },
});
