import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { EAPP_METRICA_EVENTS, IAppMetricaServiceTid } from '@/core/analytics';
import { useInject } from '@/core/ioc';
import { BottomMenuTabsScreenName, INavigationServiceTid, SportTabScreenName } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Text } from '@/platform/text';
import { TextGradient } from '@/platform/text-gradient';
import { EPageEvent } from '@/sports-data/sport-menu/menus';
import { Link } from '@/ui/controls/Link';
import { ETabsSkeletonType, TableBetsColumnsTabsSkeleton, TabSport, TabsSkeleton } from '@/ui/controls/tabs';
import { Icon } from '@/ui/icon';
import { ScrollingRow } from '@/ui/scrolling-row';
import { GlobalColors, makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { TableBetsColumnsTabs } from '../market-tabs/TableBetsColumnsTabs';
import {
  selectUpcomingEvents,
  selectUpcomingEventsCurrentSportId,
  selectUpcomingEventsSports,
} from './data/selectors';
import { mainPageProviderActions } from './data/slice';

const EventTitle = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const { navigate } = useInject(INavigationServiceTid);
  const { Content } = useTokenSubTheme();
  // Specify the screen with the list of events, because the sport tab would otherwise show its last screen, such as the
  // page of an event.
  const openList = () =>
    navigate(BottomMenuTabsScreenName.SportTab, { screen: SportTabScreenName.SportMenus });
  return (
    <View style={styles.titleRow}>
      <View role="heading" style={styles.title}>
        <Icon name="TopGradient" size={20} />
        <TextGradient
          text={get('home top 1')}
          colors={GlobalColors.Gradient.Basketball}
          style={styles.titleText}
        />
        <Text style={[styles.titleText, { color: Content.Primary }]}>{get('home top 2')}</Text>
      </View>
      <Link
        label={get('all events')}
        onPress={openList}
        right={() => <Icon name="ChevronRight" size={16} color={Content.Light} />}
      />
    </View>
  );
});

/** Tabs for sports such as football. The home page lists only events of the selected sport. */
const SportsList = observer(() => {
  const dispatch = useAppDispatch();
  const { reportEvent } = useInject(IAppMetricaServiceTid);
  const sports = useAppSelector(selectUpcomingEventsSports);
  const currentSportId = useAppSelector(selectUpcomingEventsCurrentSportId);

  const choose = (sportId: number) => {
    void reportEvent(EAPP_METRICA_EVENTS.SET_SPORT, { sportId });
    dispatch(mainPageProviderActions.selectUpcomingEventsSport({ sportId }));
  };

  return (
    <ScrollingRow role="tablist" contentContainerStyle={styles.sports}>
      {sports.map(({ id }) => (
        <TabSport
          key={id}
          el={{ id: String(id) }}
          isActive={id === currentSportId}
          hasBackground
          onPress={() => choose(id)}
        />
      ))}
    </ScrollingRow>
  );
});

/**
 * The row of tabs that select which odds the home page shows, such as "Total" or "Handicap". A line separates these
 * tabs from the list of sports above.
 */
const MarketTabsRow = observer(({ children }: PropsWithChildren) => (
  <View style={getStyleMarketTabsRow(useTokenSubTheme()).row}>{children}</View>
));

export const EventTableHeaderSkeleton = observer(() => {
  const { ShadowPrimary: backgroundColor } = useTokenSubTheme().Surface;
  return (
    <View aria-hidden style={styles.header}>
      <View style={styles.titlePlaceholders}>
        <View style={[styles.titlePlaceholder, { backgroundColor }]} />
        <View style={[styles.linkPlaceholder, { backgroundColor }]} />
      </View>
      <View style={styles.sportPlaceholders}>
        {Array.from({ length: 6 }, (_, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: placeholders are all equal
          <TabsSkeleton key={index} type={ETabsSkeletonType.SPORT} />
        ))}
      </View>
      <MarketTabsRow>
        <View style={styles.marketPlaceholders}>
          <TableBetsColumnsTabsSkeleton />
        </View>
      </MarketTabsRow>
    </View>
  );
});

/** The title of the event list, with tabs for the sport and the market. */
export const EventTableHeader = () => {
  // A sport tab may combine related sports, such as cyber football and cybersport, which have different markets. Show
  // the markets of the first event's sport.
  const sportId = useAppSelector((state) => selectUpcomingEvents(state)[0]?.tournament.sportId);
  return (
    <View style={styles.header}>
      <EventTitle />
      <SportsList />
      <MarketTabsRow>
        <TableBetsColumnsTabs owner={EPageEvent.MainPageEvent} sportId={sportId} />
      </MarketTabsRow>
    </View>
  );
};

const styles = StyleSheet.create({
  header: { marginTop: 12 },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    // In some languages, the title and the link "All events" don't fit into one line on narrow phones.
    flexWrap: 'wrap',
    columnGap: 8,
    marginHorizontal: 12,
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  titleText: { fontSize: 20, lineHeight: 28, fontWeight: '700' },
  // Each tab already has a margin of 8 after it, so that the tabs are 10 apart.
  sports: { gap: 2, paddingHorizontal: 12, paddingVertical: 8 },
  titlePlaceholders: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: 12,
  },
  titlePlaceholder: { width: 120, height: 28, borderRadius: 8 },
  linkPlaceholder: { width: 46, height: 16, borderRadius: 4 },
  sportPlaceholders: { flexDirection: 'row', gap: 6, marginVertical: 12, marginLeft: 12, overflow: 'hidden' },
  marketPlaceholders: { flex: 1 },
});

const getStyleMarketTabsRow = makeStyleSheetFromTheme(({ Divider }) => ({
  row: {
    flexDirection: 'row',
    marginHorizontal: 12,
    paddingTop: 8,
    paddingBottom: 4,
    borderTopWidth: 1,
    borderColor: Divider.Primary,
  },
}));
