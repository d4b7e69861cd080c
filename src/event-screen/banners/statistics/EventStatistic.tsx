import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { ESportsCodes } from '@/api/sports-codes';
import { formatDate, formattedTime } from '@/core/dates/format';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { limitLines, textLimit } from '@/platform/text';
import { TextComponent } from '@/ui/text';
import { fonts, useTokenSubTheme } from '@/ui/theme';
import { CompetitorEmblem } from '../../pieces/CompetitorEmblem';
import {
  DEFAULT_STATISTIC_BOTTOM_SPACING,
  EventStatisticsCompetitorNameDefaultHeight,
  EXPANDED_HEIGHT,
  type FoldingSizes,
  foldLayout,
  useFoldingStyle,
  useMeasuredHeight,
  useTransitionContext,
} from '../../pieces/collapse';
import { type PageEvent, useEventField, useEventSides, useEventSport } from '../../pieces/event-fields';
import { CompetitorNames } from './CompetitorNames';
import { EventStatisticTable } from './EventStatisticTable';
import { LiveScore } from './LiveScore';
import { MatchDetails } from './MatchDetails';

const block: FoldingSizes = { paddingTop: [6, 2] };
const timeLine: FoldingSizes = { height: [32, 28], marginBottom: [4, 0] };
const time: FoldingSizes = { scale: [1, 20 / 24] };

/** The time and date at which an event starts: "18:30" above "May 02". */
const EventStartDate = observer(({ eventDate }: { eventDate: string }) => {
  const color = useTokenSubTheme().Content.PermanentWhite;
  const { currentLocale } = useInject(ILocalizationServiceTid);
  return (
    <Animated.View style={[styles.startDate, useFoldingStyle(block)]}>
      <Animated.View style={[styles.timeLine, useFoldingStyle(timeLine)]}>
        <Animated.Text {...textLimit} style={[limitLines(styles.time), { color }, useFoldingStyle(time)]}>
          {formattedTime(eventDate)}
        </Animated.Text>
      </Animated.View>
      <TextComponent
        text={formatDate(eventDate, currentLocale === 'en' ? 'MMMM DD' : 'DD MMMM')}
        size="s12"
        height="s"
        weightType="bold"
        color={color}
      />
    </Animated.View>
  );
});

const details: FoldingSizes = { paddingTop: [0, 16] };

const EventStatisticDefault = ({ event }: { event: PageEvent }) => {
  const { id, live } = event;
  const { homeCompetitors, awayCompetitors } = useEventSides(id);
  const hasSides = homeCompetitors.length > 0 || awayCompetitors.length > 0;
  const emblem = [styles.emblemWrapper, !hasSides && styles.hidden];
  const eventDate = useEventField(id, 'eventDate') ?? '';
  const { transition } = useTransitionContext();
  const names = useMeasuredHeight();
  const lower = useMeasuredHeight();
  const layout = useAnimatedStyle(() => {
    if (names.height.value === undefined || lower.height.value === undefined) return {};
    const namesExcess = names.height.value - EventStatisticsCompetitorNameDefaultHeight;
    const openHeight = EXPANDED_HEIGHT.default + lower.height.value + namesExcess;
    return { height: foldLayout(transition.value, openHeight, 'default') };
  });
  return (
    <Animated.View style={[styles.container, layout]}>
      <View style={styles.baseInfoContainer}>
        <View style={emblem}>
          <CompetitorEmblem competitorId={homeCompetitors[0]?.id} size="logoBig" />
        </View>
        {live ? <LiveScore eventId={id} /> : <EventStartDate eventDate={eventDate} />}
        <View style={emblem}>
          <CompetitorEmblem competitorId={awayCompetitors[0]?.id} size="logoBig" />
        </View>
      </View>
      <CompetitorNames eventId={id} openHeight={names} />
      <Animated.View style={useFoldingStyle(details)}>
        <View onLayout={lower.onLayout}>
          <MatchDetails event={event} />
        </View>
      </Animated.View>
    </Animated.View>
  );
};

/** The codes of sports that are played in sets. */
const TableStatisticBySport: readonly string[] = [
  ESportsCodes.TENNIS,
  ESportsCodes.VOLLEYBALL,
  ESportsCodes.BEACH_VOLLEYBALL,
  ESportsCodes.BADMINTON,
  ESportsCodes.TABLE_TENNIS,
];

/**
 * Shows the score of an event. Live matches in sports with sets, such as tennis, have a table with the score of each
 * set.
 */
export const EventStatistic = ({ event }: { event: PageEvent }) => {
  const sportCode = useEventSport(event.id)?.code ?? '';
  const hasTable = event.live && TableStatisticBySport.includes(sportCode);
  return hasTable ? <EventStatisticTable event={event} /> : <EventStatisticDefault event={event} />;
};

const styles = StyleSheet.create({
  // The banner gets a fixed height as soon as its parts have been measured. This height is one point greater than that
  // of the content, so add one point here. Otherwise, the banner would jump.
  container: { overflow: 'hidden', paddingBottom: DEFAULT_STATISTIC_BOTTOM_SPACING + 1 },
  baseInfoContainer: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 8,
    marginTop: 16,
    marginHorizontal: 40,
  },
  // Emblems shrink while the header collapses. Keep each one centred above its team's name.
  emblemWrapper: { width: 64, alignItems: 'center' },
  hidden: { opacity: 0 },
  startDate: { alignItems: 'center', paddingBottom: 6 },
  timeLine: { justifyContent: 'center' },
  time: {
    fontSize: fonts.size.xxl,
    lineHeight: 32,
    fontWeight: fonts.weight.bold,
    fontVariant: ['tabular-nums'],
  },
});
