import { createSelector } from '@reduxjs/toolkit';
import { observer } from 'mobx-react-lite';
import { useCallback, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { selectAccountUser, selectIsGuest } from '@/account/provider/selectors';
import type { Event } from '@/api/models/events';
import { useFocusFetch } from '@/core/hooks/useFocusFetch';
import { useInject } from '@/core/ioc';
import { mapScreenPropsToProps } from '@/core/navigation';
import { type RootState, useAppDispatch, useAppSelector, useInjectReducer } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { eventsProviderActions } from '@/sports-data/events/store/slice';
import {
  selectActiveFavouriteEvents,
  selectFavouriteEventsCount,
  selectFavouriteEventsCurrentAt,
  selectFavouriteEventsFetchItemsData,
  selectHaveFavouritesFailed,
} from '@/sports-data/favourites/selectors';
import { useSectionListEvents } from '@/sports-data/grouping/useSectionListEvents';
import { OddsPage } from '@/sports-data/odds-age';
import { EFavoritesEventsScreenName, EPageEvent } from '@/sports-data/sport-menu/menus';
import { FailedComponent, NoDataComponent } from '@/ui/blocks';
import { useEventCardProps } from '../cards/useEventCardProps';
import { EventListSkeleton } from '../list/EventListSkeleton';
import { EventsList } from '../list/EventsList';
import { ListHeader } from '../list/ListHeader';
import { isEqualListShape } from '../list/list-shape';
import { FOCUS_FETCH_LINE_POLLING_INTERVAL } from '../live/polling';
import { TableBetsColumnsTabs } from '../market-tabs/TableBetsColumnsTabs';
import { SportPages } from '../sport-pages/SportPages';
import { reducer, sliceKey } from './favourite-events-container';
import { useFavouriteSports } from './useFavouriteSports';

/** Returns the start time. Events without one are sorted last. */
const getStart = ({ eventDate }: Event) => Date.parse(eventDate) || Number.MAX_VALUE;

const selectByStart = createSelector([selectActiveFavouriteEvents], (events) =>
  [...events].sort((first, second) => getStart(first) - getStart(second)),
);

/** The favourite events of one sport, sorted by start time. */
const FavoriteEventsList = ({ sportId }: { sportId: number }) => {
  const favourites = useAppSelector(selectByStart, isEqualListShape);
  const events = useMemo(
    () => favourites.filter(({ tournament }) => tournament.sportId === sportId),
    [favourites, sportId],
  );
  const sections = useSectionListEvents(events, true);
  const { eventCardData, onPressCell } = useEventCardProps(EPageEvent.SportPageFavoriteEvents);
  return (
    <>
      <ListHeader>
        <TableBetsColumnsTabs owner={EPageEvent.SportPageFavoriteEvents} sportId={sportId} />
      </ListHeader>
      <EventsList data={sections} eventCardData={eventCardData} onPressCell={onPressCell} isHomePage />
    </>
  );
};

const SportScreen = mapScreenPropsToProps(FavoriteEventsList);

const selectEmptyReason = (state: RootState) => {
  if (selectIsGuest(state)) return 'empty';
  if (!selectAccountUser(state)) return 'loading';
  if (selectHaveFavouritesFailed(state)) return 'failed';
  if (selectFavouriteEventsFetchItemsData(state).loading) return 'loading';
  const areKnown = selectFavouriteEventsCount(state) === 0 || !!selectFavouriteEventsCurrentAt(state);
  return areKnown ? 'empty' : 'loading';
};

const NoEvents = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const reason = useAppSelector(selectEmptyReason);
  if (reason === 'loading') return <EventListSkeleton template={[1, 1, 2]} />;
  if (reason === 'failed') return <FailedComponent />;
  return (
    <NoDataComponent icon="Star" title={get('display favorite events')} containerStyle={styles.noEvents} />
  );
});

/** The signed-in user's favourite events, with one tab for each sport. */
export const FavoriteEventsScreen = () => {
  useInjectReducer({ key: sliceKey, reducer });
  const dispatch = useAppDispatch();
  const isGuest = useAppSelector((state) => !selectAccountUser(state));
  const fetchEvents = useCallback(() => {
    if (!isGuest) dispatch(eventsProviderActions.fetchFavouriteEvents());
  }, [dispatch, isGuest]);
  useFocusFetch(fetchEvents, FOCUS_FETCH_LINE_POLLING_INTERVAL);

  const hasFailed = useAppSelector(selectHaveFavouritesFailed);
  const currentAt = useAppSelector(selectFavouriteEventsCurrentAt);
  const sportIds = useFavouriteSports();
  if (sportIds.length === 0) return <NoEvents />;
  return (
    // Treat the odds as outdated until the server has sent the favourite events, because another screen may have stored
    // these events long ago.
    <OddsPage currentAt={currentAt ?? 0} hasFailed={hasFailed}>
      <SportPages
        routeName={EFavoritesEventsScreenName.FavoritesEventsScreen}
        sportIds={sportIds}
        component={SportScreen}
      />
    </OddsPage>
  );
};

const styles = StyleSheet.create({
  noEvents: {
    flex: 1,
    minHeight: 'auto',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
  },
});
