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

/** What is read for the item; nothing for one that isn't shown here. */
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
      // An advantage comes as 50 points.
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

/** They stand behind the clock and the score. */
const SECONDARY: readonly string[] = [AddTime, MatchPhases, AddScore];
/** Where there is no room for all, the clock stays whole. */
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
  // The clock moves on without moving what follows it.
  text: { flexShrink: 1, fontSize: 12, lineHeight: 16, fontWeight: '500', fontVariant: ['tabular-nums'] },
  clock: { flexShrink: 0 },
});
