import { observer } from 'mobx-react-lite';
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { StatisticItem } from '@/api/models/events';
import { globalConfig } from '@/core/config';
import { EMPTY_ARRAY } from '@/core/config/empty-array';
import { GlobalColors, useTokenSubTheme } from '@/ui/theme';
import { EventFeatures, type EventFeaturesFlags } from './EventFeatures';
import { EventMarks } from './EventMarks';
import { LiveStatusStatistic } from './LiveStatusStatistic';
import { getScores, getTimes } from './live-statistics';

interface StatisticsProps {
  items: readonly StatisticItem[];
  sportId?: number;
}

const Statistics = ({ items, sportId }: StatisticsProps) =>
  items.map((item) => <LiveStatusStatistic key={item.code} item={item} sportId={sportId} />);

const LiveDot = memo(() => <View style={styles.dot} />);

const LiveClock = observer(({ items, sportId }: StatisticsProps) => (
  <View style={[styles.pill, { backgroundColor: useTokenSubTheme().Surface.ShadowPrimary }]}>
    <LiveDot />
    <Statistics items={items} sportId={sportId} />
  </View>
));

interface LiveStatusProps extends EventFeaturesFlags {
  eventStatistics?: readonly StatisticItem[] | null;
  eventTournamentSportId?: number;
  /**
   * Shows the clock, remaining time, added time and match phase, as far as the server sends them. By default, at most
   * two of these are visible.
   */
  isShowAllTimes?: boolean;
  /** Shows the red dot of a live event even if the server sends no match time for it. */
  isShowLivePin?: boolean;
  /** Despite its name, true hides the score here, because the event's card already shows it. */
  isShowScore?: boolean;
  isTop?: boolean;
  isLive?: boolean;
  /** True if the event is one of the user's favourites. A star is then shown while the event is live. */
  showFavorites?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The status of a live event in one line: clock, match phase and icons. */
export const LiveStatus = ({
  eventStatistics,
  eventTournamentSportId: sportId,
  isShowAllTimes = false,
  isShowLivePin = false,
  isShowScore = true,
  isTop = false,
  isLive = false,
  showFavorites = false,
  containerStyle,
  ...features
}: LiveStatusProps) => {
  const statistics = eventStatistics ?? EMPTY_ARRAY;
  const isFavorite = isLive && showFavorites;
  const hasFeatures =
    globalConfig.FEATURE_FLAGS.BROADCAST_AVAILABILITY_ENABLED && Object.values(features).some(Boolean);
  if (!isFavorite && !isTop && isShowScore && statistics.length === 0 && !hasFeatures) return null;

  const times = getTimes(statistics, isShowAllTimes);
  return (
    <View style={[styles.line, containerStyle]}>
      <View style={styles.status}>
        <EventMarks isFavorite={isFavorite} isTop={isTop} />
        {times.length > 0 && <LiveClock items={times} sportId={sportId} />}
        {times.length === 0 && isShowLivePin && <LiveDot />}
        {!isShowScore && <Statistics items={getScores(statistics)} sportId={sportId} />}
      </View>
      {hasFeatures && <EventFeatures {...features} />}
    </View>
  );
};

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', flexShrink: 1 },
  status: { flexDirection: 'row', alignItems: 'center', gap: 4, flexShrink: 1, minHeight: 16 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    flexShrink: 1,
    minHeight: 16,
    paddingHorizontal: 4,
    borderRadius: 4,
  },
  dot: { width: 3, height: 3, borderRadius: 1.5, backgroundColor: GlobalColors.Red[50] },
});
