import { observer } from 'mobx-react-lite';
import type { EventProbability } from '@/api/models/odds';
import { formatOdd } from '@/core/amounts/format';
import { useInject } from '@/core/ioc';
import { IHapticFeedbackServiceTid } from '@/core/services/haptic-feedback-service';
import { useOddPress } from '@/markets/odd-cell/useOddPress';
import { Text } from '@/platform/text';
import { useAreOddsOutdated } from '@/sports-data/odds-age';
import { getMainOutcomeProbability, getProbabilityParameterValue } from '@/sports-data/vocabulary';
import { useTokenSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';
import type { Cell } from './column-set';
import { LineBadge } from './LineBadge';
import { getStyleTable } from './styles';

interface ProbabilityCellProps {
  data: Cell;
  /** Shows the value of a handicap or total above the odd. */
  withParam: boolean;
  width: number;
  /** The event's odds by the id of their outcome type, such as "home win". */
  probs: Record<string, EventProbability>;
  /** Outcome type ids by the code of their main outcome, such as W1. */
  mainOutcomeTypes: Record<string, number>;
  eventId: number;
  isLive: boolean;
}

/**
 * @kept Not used by this app, but by other apps that share this code and show events in a table. The button for one
 * odd.
 */
export const ProbabilityCell = observer(
  ({ data, withParam, width, probs, mainOutcomeTypes, eventId, isLive }: ProbabilityCellProps) => {
    const styles = getStyleTable(useTokenSubTheme());
    const { callHapticFeedback } = useInject(IHapticFeedbackServiceTid);
    const shown = probs[mainOutcomeTypes[data.probabilityProp] ?? ''];
    const eventProbability = getMainOutcomeProbability({
      probs,
      mainOutcomeTypes,
      mainOutcomeType: data.clickProp,
    });
    const { onPress } = useOddPress({ eventProbability, eventId, isLiveEvent: isLive });
    const isOutdated = useAreOddsOutdated();
    const line = withParam && shown && getProbabilityParameterValue(shown)?.value;

    const press = () => {
      if (!eventProbability) return;
      onPress();
      callHapticFeedback('impactMedium');
    };

    return (
      <Touchable
        role="button"
        fades
        disabled={isOutdated}
        onPress={press}
        style={[styles.cell, { width }, isOutdated && { opacity: 0.4 }]}
      >
        {!!line && <LineBadge line={line} />}
        <Text style={styles.odd}>{formatOdd(shown?.odd || '-')}</Text>
      </Touchable>
    );
  },
);
