import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import type { Competitor, Event } from '@/api/models/events';
import { Text } from '@/platform/text';
import { formatDate } from '@/sports-data/events/utils/format-date';
import { useCurrentServer } from '@/sports-data/statistics/match-statistics';
import {
  getCompetitorsNames,
  getEventHomeAwayCompetitors,
  getEventTitle,
} from '@/sports-data/vocabulary/competitors';
import { useTokenSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';
import { LiveStatus } from '../live-status/LiveStatus';
import { getStyleTable } from './styles';

const TeamTitle = observer(({ competitors, isServer }: { competitors: Competitor[]; isServer: boolean }) => {
  const styles = getStyleTable(useTokenSubTheme());
  return (
    <View style={styles.team}>
      {isServer && <View style={styles.serves} />}
      <Text numberOfLines={1} style={styles.name}>
        {getCompetitorsNames(competitors)}
      </Text>
    </View>
  );
});

/**
 * @kept Not used by this app, but by other apps that share this code and show events in a table. Shows the competitors,
 * and the start time or live status.
 */
export const EventInfoCell = observer(({ event, onPress }: { event: Event; onPress: () => void }) => {
  const styles = getStyleTable(useTokenSubTheme());
  const { homeCompetitors, awayCompetitors } = getEventHomeAwayCompetitors(event);
  const server = useCurrentServer(event)?.value;
  return (
    <Touchable role="link" aria-label={getEventTitle(event)} fades onPress={onPress} style={styles.info}>
      <TeamTitle competitors={homeCompetitors} isServer={server === '1'} />
      <TeamTitle competitors={awayCompetitors} isServer={server === '2'} />
      {event.live ? (
        <LiveStatus eventStatistics={event.statistics} eventTournamentSportId={event.tournament.sportId} />
      ) : (
        <Text numberOfLines={1} style={styles.start}>
          {formatDate(event.eventDate)}
        </Text>
      )}
    </Touchable>
  );
});
