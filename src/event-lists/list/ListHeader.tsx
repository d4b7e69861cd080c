import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTokenSubTheme } from '@/ui/theme';

/** A row that stays above a scrolling list. The items of the list fade out when they scroll under this row. */
export const ListHeader = observer(({ children }: PropsWithChildren) => {
  const { BgPrimary } = useTokenSubTheme().Surface;
  return (
    <View style={styles.header}>
      <View style={[styles.row, { backgroundColor: BgPrimary }]}>{children}</View>
      <LinearGradient colors={[BgPrimary, `${BgPrimary}00`]} style={styles.fade} />
    </View>
  );
});

const FADE_HEIGHT = 12;

const styles = StyleSheet.create({
  header: { zIndex: 1, marginBottom: -FADE_HEIGHT, pointerEvents: 'box-none' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingTop: 12, paddingHorizontal: 12 },
  fade: { height: FADE_HEIGHT, pointerEvents: 'none' },
});
