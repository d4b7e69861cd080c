import { observer } from 'mobx-react-lite';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTokenSubTheme } from '@/ui/theme';

interface PointsPaginationProps {
  pointsCount: number;
  /** The index of the highlighted dot. With -1, no dot is highlighted. */
  activeItem: number;
  styleProps?: StyleProp<ViewStyle>;
}

export const PointsPagination = observer(({ pointsCount, activeItem, styleProps }: PointsPaginationProps) => {
  const { Content } = useTokenSubTheme();
  return (
    <View style={[styles.row, styleProps]} aria-hidden>
      {Array.from({ length: pointsCount }, (_, number) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: points have no other key
          key={number}
          style={[styles.point, { backgroundColor: number === activeItem ? Content.Primary : Content.Ghost }]}
        />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  point: { width: 6, height: 6, borderRadius: 3 },
});
