import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import {
  DEFAULT_STATISTIC_BOTTOM_SPACING,
  EventStatisticsCompetitorNameDefaultHeight,
  EXPANDED_HEIGHT,
} from '../../collapse/constants';
import { foldLayout } from '../../collapse/fold';
import { useTransitionContext } from '../../collapse/transition';
import { CompetitorEmblem } from '../../pieces/CompetitorEmblem';
import { EventStartDate } from '../../pieces/EventStartDate';
import type { PageEvent } from '../../pieces/page-event';
import { useEventField } from '../../pieces/useEventField';
import { useEventSides } from '../../pieces/useEventSides';
import { type FoldingSizes, useFoldingStyle } from '../../pieces/useFoldingStyle';
import { useMeasuredHeight } from '../../pieces/useMeasuredHeight';
import { CompetitorNames } from './CompetitorNames';
import { LiveScore } from './LiveScore';
import { MatchDetails } from './MatchDetails';

const details: FoldingSizes = { paddingTop: [0, 16] };

export const EventStatisticDefault = ({ event }: { event: PageEvent }) => {
  const { id, live } = event;
  const { homeCompetitors, awayCompetitors } = useEventSides(id);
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
        <View style={styles.emblemWrapper}>
          <CompetitorEmblem competitorId={homeCompetitors[0]?.id} size="logoBig" />
        </View>
        {live ? <LiveScore eventId={id} /> : <EventStartDate eventDate={eventDate} />}
        <View style={styles.emblemWrapper}>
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
});
