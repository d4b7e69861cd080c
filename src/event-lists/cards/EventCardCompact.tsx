import { StyleSheet, View } from 'react-native';
import { useTextScale } from '@/platform/text';
import { useEventCompetitorsName, useEventScores } from '@/sports-data/statistics/match-statistics';
import { EventFeatures } from '../live-status/EventFeatures';
import { EventMarks } from '../live-status/EventMarks';
import { LiveStatus } from '../live-status/LiveStatus';
import { CardFrame } from './CardFrame';
import { useEventFeatures, useIsFavorite } from './card-extras';
import { type CardLayoutProps, COMPACT_CARD_HEIGHT, ODDS_SPACE, RIGHT_BLOCK_WIDTH } from './card-layout';
import { EventOdds } from './EventOdds';
import { Opponent } from './Opponent';
import { StartTime } from './StartTime';

const LINE_HEIGHT = 16;
/** The space between the competitors and the odds. */
const SPACE = 8;

/** A card with one row: competitors and time on the left, odds on the right. */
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
      <View style={[styles.status, { height: LINE_HEIGHT * useTextScale() }]}>
        <View style={styles.time}>
          <EventMarks isFavorite={useIsFavorite(event.id)} isTop={event.top} />
          {event.live ? (
            <LiveStatus
              eventStatistics={event.statistics}
              eventTournamentSportId={event.tournament.sportId}
            />
          ) : (
            <StartTime date={event.eventDate} withDay={isHomePage} />
          )}
        </View>
        <EventFeatures {...useEventFeatures(event)} containerStyle={styles.features} />
      </View>
    </CardFrame>
  );
};

const styles = StyleSheet.create({
  info: {
    minHeight: COMPACT_CARD_HEIGHT,
    paddingVertical: 8,
    paddingLeft: 12,
    paddingRight: RIGHT_BLOCK_WIDTH + SPACE,
  },
  // If the match time needs all the width, hide the icons beside it, such as the one for a broadcast: they wrap into a
  // second line, which is cut off.
  status: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 4,
    marginTop: 2,
    marginRight: -SPACE,
    overflow: 'hidden',
  },
  features: { marginRight: SPACE },
  time: { flexDirection: 'row', alignItems: 'center', gap: 4, flexGrow: 1, flexShrink: 1, height: '100%' },
  odds: {
    position: 'absolute',
    top: ODDS_SPACE,
    bottom: ODDS_SPACE,
    right: ODDS_SPACE,
    width: RIGHT_BLOCK_WIDTH - 2 * ODDS_SPACE,
  },
});
