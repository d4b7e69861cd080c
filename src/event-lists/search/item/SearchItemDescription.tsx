import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import type { Event } from '@/api/models/events';
import type { Tournament } from '@/api/models/tournaments';
import { formatDate } from '@/core/dates/format';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { EEventStatisticsCodes, getEventStatisticsByCode } from '@/sports-data/statistics/codes';
import { TextComponent } from '@/ui/text';
import { colors, useTokenSubTheme } from '@/ui/theme';

const Dot = ({ color }: { color: string }) => <View style={[styles.dot, { backgroundColor: color }]} />;

/** The event's tournament, with its start time or, if it is live, its score and clock. */
export const SearchItemEventDescription = observer(({ event }: { event: Event }) => {
  const { Content } = useTokenSubTheme();
  const time = getEventStatisticsByCode(event, EEventStatisticsCodes.CurrentTime)?.value;
  const score = getEventStatisticsByCode(event, EEventStatisticsCodes.Score)?.value;
  const [first, second] = event.live
    ? [score, time]
    : [formatDate(event.eventDate, 'HH:mm'), formatDate(event.eventDate, 'DD.MM')];
  return (
    <View style={styles.row}>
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
export const SearchItemTournamentDescription = observer(({ tournament }: { tournament: Tournament }) => {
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

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  dot: { width: 3, height: 3, borderRadius: 1.5 },
  tournament: { flex: 1, minWidth: 0 },
});
