import { StyleSheet, View } from 'react-native';
import {
  useCurrentServer,
  useEventCompetitorsName,
  useEventScores,
} from '@/sports-data/statistics/match-statistics';
import { LiveStatus } from '../live-status/LiveStatus';
import { CardFrame } from './CardFrame';
import { useEventFeatures, useIsFavorite } from './card-extras';
import { type CardLayoutProps, ODDS_ROW_HEIGHT, ODDS_SPACE } from './card-layout';
import { EventOdds } from './EventOdds';
import { Opponent } from './Opponent';

/** A card for a live event, with the odds in a separate row. */
export const EventCardLive = ({ event, cells, onPress }: CardLayoutProps) => {
  const { homeCompetitorName, awayCompetitorName } = useEventCompetitorsName(event);
  const { homeScore, awayScore } = useEventScores(event);
  const server = useCurrentServer(event)?.value;
  return (
    <CardFrame
      event={event}
      onPress={onPress}
      style={styles.info}
      odds={<EventOdds eventId={event.id} cells={cells} type="ROW" style={styles.odds} />}
    >
      <Opponent competitorName={homeCompetitorName} score={homeScore} isServer={server === '1'} />
      <Opponent competitorName={awayCompetitorName} score={awayScore} isServer={server === '2'} />
      <View style={styles.status}>
        <LiveStatus
          eventStatistics={event.statistics}
          eventTournamentSportId={event.tournament.sportId}
          isTop={event.top}
          isLive={event.live}
          showFavorites={useIsFavorite(event.id)}
          {...useEventFeatures(event)}
        />
      </View>
    </CardFrame>
  );
};

const styles = StyleSheet.create({
  info: { gap: 2, paddingTop: 12, paddingHorizontal: 12, paddingBottom: ODDS_ROW_HEIGHT + ODDS_SPACE + 8 },
  // Reserve the height of the match time and the icons while the event has none, so that the list doesn't move when
  // they appear.
  status: { minHeight: 16, marginTop: 6 },
  odds: {
    position: 'absolute',
    left: ODDS_SPACE,
    right: ODDS_SPACE,
    bottom: ODDS_SPACE,
    height: ODDS_ROW_HEIGHT,
  },
});
