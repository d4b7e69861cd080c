import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useTokenSubTheme } from '@/ui/theme';
import { GameListSkeleton } from '../game-list/GameListSkeleton';
import { CardFrame } from './HomeCard';

const LinkSkeleton = observer(() => (
  <View style={[styles.link, { backgroundColor: useTokenSubTheme().Surface.ShadowPrimary }]} />
));

export const ExternalGamesSkeleton = observer(() => (
  <CardFrame>
    <View aria-hidden>
      <View style={styles.titleRow}>
        <View style={[styles.title, { backgroundColor: useTokenSubTheme().Surface.ShadowPrimary }]} />
        <LinkSkeleton />
      </View>
      <GameListSkeleton />
    </View>
  </CardFrame>
));

const styles = StyleSheet.create({
  titleRow: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    marginHorizontal: 12,
    marginBottom: 8,
  },
  title: { width: 120, height: 28, borderRadius: 8 },
  link: { width: 46, height: 16, borderRadius: 4 },
});
