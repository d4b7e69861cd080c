import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icon';
import { GlobalColors } from '@/ui/theme';

interface EventMarksProps {
  isFavorite?: boolean;
  isTop?: boolean;
}

export const EventMarks = memo(
  ({ isFavorite, isTop }: EventMarksProps) =>
    (isFavorite || isTop) && (
      <View style={styles.row}>
        {isFavorite && <Icon name="YellowStar" size={12} />}
        {isTop && <Icon name="Top" size={12} fillColor={GlobalColors.Red[50]} />}
      </View>
    ),
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 4 } });
