import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useInject } from '@/core/ioc';
import { type BottomMenuTabsScreenName, INavigationServiceTid } from '@/core/navigation';
import type { TextKey } from '@/localization/dictionaries';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Text } from '@/platform/text';
import { Link } from '@/ui/controls/Link';
import { Icon } from '@/ui/icon';
import { ShadowView } from '@/ui/shadow';
import { useTokenSubTheme } from '@/ui/theme';

export const CardFrame = observer(({ children }: PropsWithChildren) => (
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

export const HomeCard = observer(({ title, route, children }: HomeCardProps) => {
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
});
