import { StyleSheet, View } from 'react-native';
import { useEventCompetitorsName, useEventScores } from '@/sports-data/statistics/match-statistics';
import { EventFeatures } from '../live-status/EventFeatures';
import { EventMarks } from '../live-status/EventMarks';
import { LiveStatus } from '../live-status/LiveStatus';
import { CardFrame } from './CardFrame';
import { useEventFeatures, useShowFavorites } from './card-extras';
import { type CardLayoutProps, COMPACT_CARD_HEIGHT, ODDS_SPACE, RIGHT_BLOCK_WIDTH } from './card-layout';
import { EventOdds } from './EventOdds';
import { Opponent } from './Opponent';
import { StartTime } from './StartTime';

/** An event in one row: sides and time to the left, odds to the right. */
export const EventCardCompact = ({ event, cells, onPress, isHomePage }: CardLayoutProps) => {
  const { homeCompetitorName, awayCompetitorName } = useEventCompetitorsName(event);
  const { homeScore, awayScore } = useEventScores(event);
  return (
    <CardFrame
      event={event}
      onPress={onPress}
      style={styles.info}
      odds={<EventOdds eventId={event.id} cells={cells} type="COLUMN" style={styles.odds} />}
    >
      <Opponent competitorName={homeCompetitorName} score={homeScore} />
      <Opponent competitorName={awayCompetitorName} score={awayScore} />
      <View style={styles.status}>
        <View style={styles.time}>
          <EventMarks isFavorite={useShowFavorites(event.id)} isTop={event.top} />
          {event.live ? (
            <LiveStatus
              eventStatistics={event.statistics}
              eventTournamentSportId={event.tournament.sportId}
            />
          ) : (
            <StartTime date={event.eventDate} withDay={isHomePage} />
          )}
        </View>
        <EventFeatures {...useEventFeatures(event)} />
      </View>
    </CardFrame>
  );
};

const styles = StyleSheet.create({
  info: {
    minHeight: COMPACT_CARD_HEIGHT,
    paddingVertical: 8,
    paddingLeft: 12,
    paddingRight: RIGHT_BLOCK_WIDTH + 8,
  },
  // Where the period has no room beside them, the features go to a second line, which isn't seen.
  status: { flexDirection: 'row', flexWrap: 'wrap', gap: 4, height: 16, marginTop: 2, overflow: 'hidden' },
  time: { flexDirection: 'row', alignItems: 'center', gap: 4, flexGrow: 1, flexShrink: 1, height: 16 },
  odds: {
    position: 'absolute',
    top: ODDS_SPACE,
    bottom: ODDS_SPACE,
    right: ODDS_SPACE,
    width: RIGHT_BLOCK_WIDTH - 2 * ODDS_SPACE,
  },
});
