import { observer } from 'mobx-react-lite';
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { StatisticItem } from '@/api/models/events';
import { ESportsCodes } from '@/api/sports-codes';
import { globalConfig } from '@/core/config';
import { EMPTY_ARRAY } from '@/core/config/empty-array';
import { useInject } from '@/core/ioc';
import { useAppSelector } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { narrowTextLimit, Text } from '@/platform/text';
import { selectMatchPhase, selectSport } from '@/sports-data/reference/selectors';
import { EEventStatisticsCodes } from '@/sports-data/statistics/codes';
import { GlobalColors, useTokenSubTheme } from '@/ui/theme';
import { EventFeatures, type EventFeaturesFlags } from './EventFeatures';
import { EventMarks } from './EventMarks';
import { getScores, getTimes } from './live-statistics';

const { Score, GameScore, CurrentTime, RemainingTime, AddTime, ScoresInfo, MatchPhases, AddScore } =
  EEventStatisticsCodes;

interface LiveStatusStatisticProps {
  item: StatisticItem;
  sportId?: number;
}

/**
 * Returns the text for a statistic of a live match, such as the score or the clock. Undefined if this statistic isn't
 * shown.
 */
const useText = ({ item: { code, value }, sportId }: LiveStatusStatisticProps) => {
  const { get } = useInject(ILocalizationServiceTid);
  const phase = useAppSelector((state) =>
    code === MatchPhases ? selectMatchPhase(state, Number(value))?.name : undefined,
  );
  const isTennis = useAppSelector(
    (state) => !!sportId && selectSport(state, sportId)?.code === ESportsCodes.TENNIS,
  );
  switch (code) {
    case Score:
    case CurrentTime:
    case ScoresInfo:
    case AddScore:
      return value;
    case GameScore:
      // The betting server sends 50 points for an advantage in tennis.
      return isTennis ? value.replaceAll('50', 'A') : value;
    case RemainingTime:
      return `< ${value}`;
    case AddTime:
      return value && Number.parseInt(value, 10) !== 0 ? `+${value} ${get('min')}` : undefined;
    case MatchPhases:
      return phase;
    default:
      return undefined;
  }
};

/** Statistics that are shown in grey. */
const SECONDARY: readonly string[] = [AddTime, MatchPhases, AddScore];
/** Statistics that are never cut off if there is too little room. */
const CLOCKS: readonly string[] = [CurrentTime, RemainingTime];

const LiveStatusStatistic = observer((props: LiveStatusStatisticProps) => {
  const { code } = props.item;
  const { Content, Divider } = useTokenSubTheme();
  const text = useText(props);
  if (!text) return null;
  return (
    <>
      {code === GameScore && <View style={[styles.divider, { backgroundColor: Divider.Primary }]} />}
      <Text
        {...narrowTextLimit}
        numberOfLines={1}
        style={[
          styles.value,
          CLOCKS.includes(code) && styles.clock,
          { color: SECONDARY.includes(code) ? Content.Secondary : Content.Primary },
        ]}
      >
        {text}
      </Text>
    </>
  );
});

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
  divider: { width: 1, height: 12 },
  // All digits have the same width, so that the running clock doesn't move the text after it.
  value: { flexShrink: 1, fontSize: 12, lineHeight: 16, fontWeight: '500', fontVariant: ['tabular-nums'] },
  clock: { flexShrink: 0 },
});
