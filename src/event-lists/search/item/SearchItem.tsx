import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import type { Event } from '@/api/models/events';
import type { Tournament } from '@/api/models/tournaments';
import { formatDate } from '@/core/dates/format';
import { useInject } from '@/core/ioc';
import { HomeNavigatorScreenName, INavigationServiceTid } from '@/core/navigation';
import { useAppSelector } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Text } from '@/platform/text';
import { selectSport } from '@/sports-data/reference/selectors';
import { selectInputSearch } from '@/sports-data/search/selectors';
import { ITournamentStoreTid } from '@/sports-data/sport-menu/tournament-store';
import { EEventStatisticsCodes, getEventStatisticsByCode } from '@/sports-data/statistics/codes';
import { Icon, SPORTS_ICON_BACKGROUND_COLOR_MAP } from '@/ui/icon';
import { SkeletonBlock } from '@/ui/loaders';
import { SPORTS_ICON_MAP_BY_CODE } from '@/ui/sport-icon';
import { TextComponent } from '@/ui/text';
import { colors, GlobalColors, useTokenSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';
import { useShowFirstEventTab } from '../../cards/useShowFirstEventTab';
import { type FoundItem, findText, getItemName, isEvent } from './search-items';

const useOpenItem = (item: FoundItem) => {
  const { navigate } = useInject(INavigationServiceTid);
  const { setTournament } = useInject(ITournamentStoreTid);
  const showFirstTab = useShowFirstEventTab();
  return () => {
    if (isEvent(item)) {
      showFirstTab(item.id);
      // This screen can show live and upcoming events, because it loads the event by its id.
      navigate(HomeNavigatorScreenName.HomeLiveEvent, { eventId: item.id });
    } else {
      setTournament(item);
      navigate(HomeNavigatorScreenName.HomeLineEventsList, { isSearch: true });
    }
  };
};

const SportDrawing = ({ sportId }: { sportId: number }) => {
  const sport = useAppSelector((state) => selectSport(state, sportId));
  const Drawing = SPORTS_ICON_MAP_BY_CODE[sport?.code ?? ''] ?? SPORTS_ICON_MAP_BY_CODE.SportUnknown;
  const backgrounds = SPORTS_ICON_BACKGROUND_COLOR_MAP;
  return <Drawing color={backgrounds[sportId] ?? backgrounds[0]} />;
};

/** A name in which the search text is highlighted. */
const MarkedTitle = observer(({ name, text }: { name: string; text: string }) => {
  const { Content } = useTokenSubTheme();
  const start = findText(name, text);
  const end = start + text.length;
  return (
    <Text numberOfLines={1} style={[styles.title, { color: Content.Primary }]}>
      {start === -1 ? (
        name
      ) : (
        <>
          {name.slice(0, start)}
          <Text style={styles.found}>{name.slice(start, end)}</Text>
          {name.slice(end)}
        </>
      )}
    </Text>
  );
});

const Dot = ({ color }: { color: string }) => <View style={[styles.dot, { backgroundColor: color }]} />;

/** The event's tournament, with its start time or, if it is live, its score and clock. */
const SearchItemEventDescription = observer(({ event }: { event: Event }) => {
  const { Content } = useTokenSubTheme();
  const time = getEventStatisticsByCode(event, EEventStatisticsCodes.CurrentTime)?.value;
  const score = getEventStatisticsByCode(event, EEventStatisticsCodes.Score)?.value;
  const [first, second] = event.live
    ? [score, time]
    : [formatDate(event.eventDate, 'HH:mm'), formatDate(event.eventDate, 'DD.MM')];
  return (
    <View style={styles.description}>
      {event.live && !!time && <Dot color={colors.red[50]} />}
      {!!first && <TextComponent text={first} size="s12" weightType="semibold" color={Content.Primary} />}
      {!!second && <TextComponent text={second} size="s12" weightType="semibold" color={Content.Secondary} />}
      {!!(first || second) && <Dot color={Content.Secondary} />}
      <TextComponent
        text={event.tournament.name}
        size="s12"
        weightType="normal"
        color={Content.Secondary}
        numberOfLines={1}
        position="left"
        style={styles.tournament}
      />
    </View>
  );
});

/** The number of events in the tournament. */
const SearchItemTournamentDescription = observer(({ tournament }: { tournament: Tournament }) => {
  const { getCounted } = useInject(ILocalizationServiceTid);
  const { Content } = useTokenSubTheme();
  const count = tournament.totalEventCount ?? 0;
  return (
    <TextComponent
      text={`${count} ${getCounted('events', count)}`}
      size="s12"
      weightType="normal"
      color={Content.Secondary}
      position="left"
    />
  );
});

export const SearchItemSkeleton = observer(() => {
  const { Content, Divider } = useTokenSubTheme();
  return (
    <View style={styles.row}>
      <View style={styles.icon}>
        <SkeletonBlock style={styles.iconPlaceholder} />
      </View>
      <View style={styles.texts}>
        <SkeletonBlock style={styles.titlePlaceholder} />
        <SkeletonBlock style={styles.descriptionPlaceholder} />
      </View>
      <Icon name="ChevronRight" size={18} color={Content.Light} />
      <View style={[styles.divider, { backgroundColor: Divider.Primary }]} />
    </View>
  );
});

/** A search result: an event or a tournament. */
export const SearchItem = observer(({ item }: { item: FoundItem }) => {
  const { Content, Divider } = useTokenSubTheme();
  const text = useAppSelector(selectInputSearch).trim();
  const open = useOpenItem(item);
  return (
    <Touchable role="link" fades onPress={open} style={styles.row}>
      <View style={styles.icon}>
        <SportDrawing sportId={isEvent(item) ? item.tournament.sportId : item.sportId} />
      </View>
      <View style={styles.texts}>
        <MarkedTitle name={getItemName(item)} text={text} />
        {isEvent(item) ? (
          <SearchItemEventDescription event={item} />
        ) : (
          <SearchItemTournamentDescription tournament={item} />
        )}
      </View>
      <Icon name="ChevronRight" size={18} color={Content.Light} />
      <View style={[styles.divider, { backgroundColor: Divider.Primary }]} />
    </Touchable>
  );
});

const ICON = 24;
const GAP = 12;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: GAP, height: 64 },
  icon: { width: ICON, height: ICON, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, minWidth: 0, gap: 4 },
  divider: { position: 'absolute', left: ICON + GAP, right: 0, bottom: 0, height: 1 },
  title: { fontSize: 14, lineHeight: 20, fontWeight: '500' },
  found: { backgroundColor: GlobalColors.Yellow[15] },
  description: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  tournament: { flex: 1, minWidth: 0 },
  dot: { width: 3, height: 3, borderRadius: 1.5 },
  iconPlaceholder: { width: 16, height: 16, borderRadius: 4 },
  titlePlaceholder: { width: 213, height: 18, borderRadius: 4 },
  descriptionPlaceholder: { width: 132, height: 14, borderRadius: 4 },
});
