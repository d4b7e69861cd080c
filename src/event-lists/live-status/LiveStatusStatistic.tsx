import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import type { StatisticItem } from '@/api/models/events';
import { ESportsCodes } from '@/api/sports-codes';
import { useInject } from '@/core/ioc';
import { useAppSelector } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { narrowTextLimit, Text } from '@/platform/text';
import { selectMatchPhase, selectSport } from '@/sports-data/reference/selectors';
import { EEventStatisticsCodes } from '@/sports-data/statistics/codes';
import { useTokenSubTheme } from '@/ui/theme';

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

export const LiveStatusStatistic = observer((props: LiveStatusStatisticProps) => {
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
          styles.text,
          CLOCKS.includes(code) && styles.clock,
          { color: SECONDARY.includes(code) ? Content.Secondary : Content.Primary },
        ]}
      >
        {text}
      </Text>
    </>
  );
});

const styles = StyleSheet.create({
  divider: { width: 1, height: 12 },
  // All digits have the same width, so that the running clock doesn't move the text after it.
  text: { flexShrink: 1, fontSize: 12, lineHeight: 16, fontWeight: '500', fontVariant: ['tabular-nums'] },
  clock: { flexShrink: 0 },
});
