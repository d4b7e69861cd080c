import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import type { EventTournament } from '@/api/models/events';
import { globalConfig } from '@/core/config';
import { STYLE_TOP_BAR_HEIGHT, TopBarConfig, userBlockSlot } from '@/ui/header';
import { useTokenSubTheme } from '@/ui/theme';
import type { PageEvent } from '../pieces/page-event';
import { type FoldingSizes, useFoldingStyle } from '../pieces/useFoldingStyle';
import { EventShareButton } from '../share/EventShareButton';
import { EventBackButton } from './EventBackButton';
import { FavouriteStar } from './FavouriteStar';
import { TournamentName } from './TournamentName';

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
