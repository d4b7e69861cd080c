import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useInject } from '@/core/ioc';
import { BottomMenuTabsScreenName, INavigationServiceTid } from '@/core/navigation';
import type { TextKey } from '@/localization/dictionaries';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Text } from '@/platform/text';
import { Link } from '@/ui/controls/Link';
import { Icon } from '@/ui/icon';
import { ShadowView } from '@/ui/shadow';
import { useTokenSubTheme } from '@/ui/theme';
import { GameList } from '../game-list/GameList';
import { EXTERNAL_GAMES } from '../game-list/games';

const CardFrame = observer(({ children }: PropsWithChildren) => (
  <ShadowView
    type="Elevation8ptCards"
    extraStyles={[styles.card, { backgroundColor: useTokenSubTheme().Surface.BgSecondary }]}
  >
    {children}
  </ShadowView>
));

type HomeCardProps = PropsWithChildren<{
  title: TextKey;
  /** The tab that opens when the user taps the card's title. */
  route: BottomMenuTabsScreenName;
}>;

const HomeCard = observer(({ title, route, children }: HomeCardProps) => {
  const { get } = useInject(ILocalizationServiceTid);
  const { navigate } = useInject(INavigationServiceTid);
  const { Content } = useTokenSubTheme();
  return (
    <CardFrame>
      <View style={styles.titleRow}>
        <Text role="heading" style={[styles.title, { color: Content.Primary }]}>
          {get(title)}
        </Text>
        <Link
          label={get('all games')}
          onPress={() => navigate(route)}
          right={() => <Icon name="IconChevronRight" size={16} color={Content.Light} />}
        />
      </View>
      {children}
    </CardFrame>
  );
});

const GameListSkeleton = observer(() => {
  const { ShadowPrimary: backgroundColor } = useTokenSubTheme().Surface;
  return (
    <View style={styles.tileRow}>
      {[1, 2, 3, 4].map((index) => (
        <View key={index} style={[styles.tile, { backgroundColor }]} />
      ))}
    </View>
  );
});

const LinkSkeleton = observer(() => (
  <View style={[styles.linkSkeleton, { backgroundColor: useTokenSubTheme().Surface.ShadowPrimary }]} />
));

const ExternalGamesSkeleton = observer(() => (
  <CardFrame>
    <View aria-hidden>
      <View style={styles.titleRowSkeleton}>
        <View style={[styles.titleSkeleton, { backgroundColor: useTokenSubTheme().Surface.ShadowPrimary }]} />
        <LinkSkeleton />
      </View>
      <GameListSkeleton />
    </View>
  </CardFrame>
));

/**
 * The home screen's card with fast games, such as Aviator. Shows a placeholder while the other cards of this screen are
 * loading.
 */
export const ExternalGames = ({ isLoading }: { isLoading: boolean }) =>
  isLoading ? (
    <ExternalGamesSkeleton />
  ) : (
    <HomeCard title="fast games" route={BottomMenuTabsScreenName.FastGamesTab}>
      <GameList data={EXTERNAL_GAMES} />
    </HomeCard>
  );

const styles = StyleSheet.create({
  card: { marginBottom: 4, paddingVertical: 12, borderRadius: 16 },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    // The title and its button need two lines on narrow phones in some languages.
    flexWrap: 'wrap',
    columnGap: 8,
    marginHorizontal: 12,
    marginBottom: 8,
  },
  title: { flexShrink: 1, fontSize: 20, lineHeight: 28, fontWeight: '700' },
  titleRowSkeleton: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    marginHorizontal: 12,
    marginBottom: 8,
  },
  titleSkeleton: { width: 120, height: 28, borderRadius: 8 },
  linkSkeleton: { width: 46, height: 16, borderRadius: 4 },
  // The row of placeholders is wider than a phone. Hide those that don't fit.
  tileRow: { flexDirection: 'row', gap: 6, marginHorizontal: 12, overflow: 'hidden' },
  tile: { flexShrink: 0, width: 90, height: 90, borderRadius: 10 },
});
