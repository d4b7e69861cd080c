import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { useInject } from '@/core/ioc';
import { HomeNavigatorScreenName, INavigationServiceTid } from '@/core/navigation';
import { useAppSelector } from '@/core/store';
import { selectSport } from '@/sports-data/reference/selectors';
import { selectInputSearch } from '@/sports-data/search/selectors';
import { ITournamentStoreTid } from '@/sports-data/sport-menu/tournament-store';
import { Icon, SPORTS_ICON_BACKGROUND_COLOR_MAP } from '@/ui/icon';
import { SPORTS_ICON_MAP_BY_CODE } from '@/ui/sport-icon';
import { useTokenSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';
import { useShowFirstEventTab } from '../../cards/useShowFirstEventTab';
import { MarkedTitle } from './MarkedTitle';
import { rowStyles } from './row-styles';
import { SearchItemEventDescription, SearchItemTournamentDescription } from './SearchItemDescription';
import { type FoundItem, getItemName, isEvent } from './search-items';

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
  const colors = SPORTS_ICON_BACKGROUND_COLOR_MAP;
  return <Drawing color={colors[sportId] ?? colors[0]} />;
};

/** A search result: an event or a tournament. */
export const SearchItem = observer(({ item }: { item: FoundItem }) => {
  const { Content, Divider } = useTokenSubTheme();
  const text = useAppSelector(selectInputSearch).trim();
  const open = useOpenItem(item);
  return (
    <Touchable role="link" fades onPress={open} style={rowStyles.row}>
      <View style={rowStyles.icon}>
        <SportDrawing sportId={isEvent(item) ? item.tournament.sportId : item.sportId} />
      </View>
      <View style={rowStyles.texts}>
        <MarkedTitle name={getItemName(item)} text={text} />
        {isEvent(item) ? (
          <SearchItemEventDescription event={item} />
        ) : (
          <SearchItemTournamentDescription tournament={item} />
        )}
      </View>
      <Icon name="ChevronRight" size={18} color={Content.Light} />
      <View style={[rowStyles.divider, { backgroundColor: Divider.Primary }]} />
    </Touchable>
  );
});
