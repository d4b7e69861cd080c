import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { selectAccountUser, selectIsUserAwaited } from '@/account/provider/selectors';
import type { EventTournament } from '@/api/models/events';
import { globalConfig } from '@/core/config';
import { useInject } from '@/core/ioc';
import { INavigationServiceTid } from '@/core/navigation';
import { useAppSelector } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { useToggleEventFavourite } from '@/sports-data/favourites/useToggleEventFavourite';
import { ISportsMenuStoreTid } from '@/sports-data/sport-menu/sports-menu-store';
import { STYLE_TOP_BAR_HEIGHT, TopBarConfig, userBlockSlot } from '@/ui/header';
import { BottomPanelTypes, IBottomPanelVMTid, panelContentWith } from '@/ui/overlays/panel';
import { ISnackbarStoreTid } from '@/ui/overlays/snackbar';
import { useTokenSubTheme } from '@/ui/theme';
import { type FoldingSizes, useFoldingStyle } from '../pieces/collapse';
import type { PageEvent } from '../pieces/event-fields';
import { HeaderButton } from '../pieces/HeaderButton';
import { EventShareButton } from '../share/EventShareButton';
import { TournamentName } from './TournamentTitle';

interface EventBackButtonProps {
  eventLive: boolean;
  eventTournament: Pick<EventTournament, 'sportId'>;
}

/** Goes back to the event lists and selects the event's sport there. */
const EventBackButton = observer(({ eventLive, eventTournament }: EventBackButtonProps) => {
  const { get } = useInject(ILocalizationServiceTid);
  const { goBack } = useInject(INavigationServiceTid);
  const { setSportIdLive, setSportIdLine } = useInject(ISportsMenuStoreTid);

  const leave = () => {
    const setSport = eventLive ? setSportIdLive : setSportIdLine;
    setSport(String(eventTournament.sportId));
    goBack();
  };

  return <HeaderButton iconName="ChevronLeft" accessibilityLabel={get('back')} onPress={leave} />;
});

const signInToFavourite = panelContentWith(BottomPanelTypes.Authorize, {
  subtitle: 'log in or sign up to favorite an event',
  icon: 'StarFilled',
} as const);

const FavouriteStar = observer(({ eventId }: { eventId: number }) => {
  const { get } = useInject(ILocalizationServiceTid);
  const { openPanel } = useInject(IBottomPanelVMTid);
  const { add } = useInject(ISnackbarStoreTid);
  const isSignedIn = useAppSelector((state) => !!selectAccountUser(state));
  const isAwaited = useAppSelector(selectIsUserAwaited);
  const { isEventFavourite, toggleEventFavourite } = useToggleEventFavourite(eventId);

  const toggle = () => {
    if (!isSignedIn) {
      if (isAwaited) add({ label: get('account is loading') });
      else openPanel({ component: signInToFavourite });
      return;
    }
    toggleEventFavourite();
    add({ label: get(isEventFavourite ? 'event removed from favorites' : 'event added to favorites') });
  };

  return (
    <HeaderButton
      iconName={isEventFavourite ? 'StarFilled' : 'RateBoldLine'}
      accessibilityLabel={get(isEventFavourite ? 'favorite' : 'to favorites')}
      onPress={toggle}
    />
  );
});

const name: FoldingSizes = { opacity: [0, 1] };

interface EventNavigationProps {
  event: PageEvent;
  tournament: EventTournament;
  sportBgColor?: string;
}

export const EventNavigation = observer(({ event, tournament, sportBgColor }: EventNavigationProps) => {
  const { SHARE_EVENT, FAVORITE_EVENTS_ENABLED } = globalConfig.FEATURE_FLAGS;
  const colors = TopBarConfig(useTokenSubTheme()).Transparent;
  const UserBlock = userBlockSlot.content;
  return (
    <View style={styles.row}>
      <EventBackButton eventLive={event.live} eventTournament={tournament} />
      <Animated.View aria-hidden style={[styles.name, useFoldingStyle(name)]}>
        <TournamentName name={tournament.name} numberOfLines={1} />
      </Animated.View>
      {SHARE_EVENT && (
        <EventShareButton event={event} tournament={tournament} backgroundColor={sportBgColor} />
      )}
      {FAVORITE_EVENTS_ENABLED && <FavouriteStar eventId={event.id} />}
      <UserBlock colors={colors} type="Event" />
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    height: STYLE_TOP_BAR_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 16,
  },
  name: { flex: 1 },
});
