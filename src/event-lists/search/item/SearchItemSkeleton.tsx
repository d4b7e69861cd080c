import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icon';
import { SkeletonBlock } from '@/ui/loaders';
import { useTokenSubTheme } from '@/ui/theme';
import { rowStyles } from './row-styles';

export const SearchItemSkeleton = observer(() => {
  const { Content, Divider } = useTokenSubTheme();
  return (
    <View style={rowStyles.row}>
      <View style={rowStyles.icon}>
        <SkeletonBlock style={styles.icon} />
      </View>
      <View style={rowStyles.texts}>
        <SkeletonBlock style={styles.title} />
        <SkeletonBlock style={styles.description} />
      </View>
      <Icon name="ChevronRight" size={18} color={Content.Light} />
      <View style={[rowStyles.divider, { backgroundColor: Divider.Primary }]} />
    </View>
  );
});

const styles = StyleSheet.create({
  icon: { width: 16, height: 16, borderRadius: 4 },
  title: { width: 213, height: 18, borderRadius: 4 },
  description: { width: 132, height: 14, borderRadius: 4 },
});
