import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import type { Event } from '@/api/models/events';
import { usePreviousOrCurrent } from '@/core/hooks/usePrevious';
import { useInject } from '@/core/ioc';
import { useAppSelector } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { readTogether } from '@/platform/read-together';
import { shrinkToFit } from '@/platform/shrink-to-fit';
import { limitLines, textLimit } from '@/platform/text';
import { formatDate } from '@/sports-data/events/utils/format-date';
import { selectMatchPhase } from '@/sports-data/reference/selectors';
import { EEventStatisticsCodes, getEventStatisticsByCode } from '@/sports-data/statistics/codes';
import { TextComponent } from '@/ui/text';
import { fonts, makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { defaultTiming } from '@/ui/theme/motion';
import { type FoldingSizes, useFoldingStyle } from '../../pieces/collapse';
import { useEventField } from '../../pieces/event-fields';
import { useTotalScore } from '../../pieces/scores';

const narrowCell = { width: [32, 28], height: [32, 28] } satisfies FoldingSizes;
const wideCell = { width: [48, 42], height: [32, 28] } satisfies FoldingSizes;
const digits: FoldingSizes = { scale: [1, 16 / 20] };

/** Returns an animation that enlarges a new score for a moment. */
const useScoreAnimation = (score: number) => {
  const scale = useSharedValue(1);
  const previous = usePreviousOrCurrent(score);
  useEffect(() => {
    if (score === previous) return;
    scale.value = withSequence(withTiming(1.5, { duration: 150 }), withTiming(1, defaultTiming));
  }, [scale, score, previous]);
  return useAnimatedStyle(() => ({ transform: [{ scale: scale.value }] }));
};

const ScoreCell = observer(({ score }: { score: number }) => {
  const styles = getStyleTotalScore(useTokenSubTheme());
  const cell = score < 100 ? narrowCell : wideCell;
  return (
    <View style={[styles.slot, { width: cell.width[0] }]}>
      <Animated.View style={[styles.scoreItemContainer, useFoldingStyle(cell)]}>
        <Animated.View style={useScoreAnimation(score)}>
          <Animated.Text {...textLimit} style={[limitLines(styles.score), useFoldingStyle(digits)]}>
            {score}
          </Animated.Text>
        </Animated.View>
      </Animated.View>
    </View>
  );
});

export const TotalScore = observer(({ score: [home, away] }: { score: readonly [number, number] }) => {
  const tokens = useTokenSubTheme();
  return (
    <View {...readTogether} style={getStyleTotalScore(tokens).scoreContainer}>
      <ScoreCell score={home} />
      <TextComponent
        withoutContainer
        text=":"
        size="xl20"
        weightType="bold"
        color={tokens.Content.TransparentSecondary}
      />
      <ScoreCell score={away} />
    </View>
  );
});

type TimedEvent = Pick<Event, 'statistics' | 'eventDate'>;

const { CurrentTime, RemainingTime, AddTime } = EEventStatisticsCodes;

/** Returns the clock of a match, or its start time if it has no clock. */
const useActualTime = (event: TimedEvent) => {
  // Read a translated text at each render, even if it isn't shown. The component then re-renders after a change of the
  // language, which also translates the date below.
  const minutes = useInject(ILocalizationServiceTid).get('min');
  const find = (code: EEventStatisticsCodes) => getEventStatisticsByCode(event, code)?.value;
  const addedTime = find(AddTime);
  return (
    find(CurrentTime) ||
    find(RemainingTime) ||
    (addedTime && Number.parseInt(addedTime, 10) !== 0
      ? `+ ${addedTime} ${minutes}`
      : formatDate(event.eventDate))
  );
};

interface TimeStatisticProps {
  /** For example "2nd half". */
  phase?: string;
  time: string;
}

const TimeStatistic = observer(({ phase, time }: TimeStatisticProps) => {
  const { Content } = useTokenSubTheme();
  const fitting = shrinkToFit(time, fonts.size.s);
  return (
    <View style={[styles.row, fitting.frame]}>
      {!!phase && (
        <TextComponent
          withoutContainer
          text={phase}
          size="s12"
          height="s"
          weightType="normal"
          color={Content.TransparentPrimary}
          numberOfLines={1}
        />
      )}
      <TextComponent
        withoutContainer
        text={time}
        size="s12"
        height="s"
        weightType="bold"
        color={Content.PermanentWhite}
        numberOfLines={1}
        adjustsFontSizeToFit
        textStyle={[styles.time, fitting.text]}
      />
    </View>
  );
});

const block: FoldingSizes = { marginTop: [8, 0] };

export const LiveScore = ({ eventId }: { eventId: number }) => {
  const statistics = useEventField(eventId, 'statistics');
  const eventDate = useEventField(eventId, 'eventDate') ?? '';
  const phase = useAppSelector((state) => {
    const id = getEventStatisticsByCode({ statistics }, EEventStatisticsCodes.MatchPhases)?.value;
    return selectMatchPhase(state, Number(id))?.name;
  });
  return (
    <Animated.View style={[styles.block, useFoldingStyle(block)]}>
      <TotalScore score={useTotalScore(eventId)} />
      <TimeStatistic phase={phase} time={useActualTime({ statistics, eventDate })} />
    </Animated.View>
  );
};

const getStyleTotalScore = makeStyleSheetFromTheme(({ Surface, Content, Divider }) => ({
  scoreContainer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    // The negative margins give more room to scores with three digits. Otherwise, these would push the team logos away
    // from the team names on narrow phones.
    marginHorizontal: -8,
  },
  slot: { alignItems: 'center' },
  scoreItemContainer: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Divider.TransparentSecondary,
    backgroundColor: Surface.TransparentPrimary,
  },
  score: {
    fontSize: fonts.size.xl,
    lineHeight: 28,
    fontWeight: fonts.weight.bold,
    fontVariant: ['tabular-nums'],
    color: Content.PermanentWhite,
  },
}));

const styles = StyleSheet.create({
  // Give the score a fixed share of the width. Otherwise, a long text below the score would move the team logos away
  // from the team names.
  block: { flex: 1, minWidth: 0 },
  // The row has room for two lines, because a start time and date need two lines on narrow phones. The negative margins
  // prevent the row from moving other elements.
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    alignContent: 'center',
    columnGap: 4,
    height: 32,
    marginBottom: -8,
    marginHorizontal: -6,
  },
  time: { fontVariant: ['tabular-nums'] },
});
