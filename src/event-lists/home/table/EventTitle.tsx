import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useInject } from '@/core/ioc';
import { BottomMenuTabsScreenName, INavigationServiceTid, SportTabScreenName } from '@/core/navigation';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Text } from '@/platform/text';
import { TextGradient } from '@/platform/text-gradient';
import { Link } from '@/ui/controls/Link';
import { Icon } from '@/ui/icon';
import { GlobalColors, useTokenSubTheme } from '@/ui/theme';

export const EventTitle = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const { navigate } = useInject(INavigationServiceTid);
  const { Content } = useTokenSubTheme();
  // Specify the screen with the list of events, because the sport tab would otherwise show its last screen, such as the
  // page of an event.
  const openList = () =>
    navigate(BottomMenuTabsScreenName.SportTab, { screen: SportTabScreenName.SportMenus });
  return (
    <View style={styles.row}>
      <View role="heading" style={styles.title}>
        <Icon name="TopGradient" size={20} />
        <TextGradient
          text={get('home top 1')}
          colors={GlobalColors.Gradient.Basketball}
          style={styles.text}
        />
        <Text style={[styles.text, { color: Content.Primary }]}>{get('home top 2')}</Text>
      </View>
      <Link
        label={get('all events')}
        onPress={openList}
        right={() => <Icon name="ChevronRight" size={16} color={Content.Light} />}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    // In some languages, the title and the link "All events" don't fit into one line on narrow phones.
    flexWrap: 'wrap',
    columnGap: 8,
    marginHorizontal: 12,
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  text: { fontSize: 20, lineHeight: 28, fontWeight: '700' },
});
