import { observer } from 'mobx-react-lite';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { BetEvent, BetOutcome } from '@/api/models/bets';
import { BetCardCompetitors } from '@/bet-slip/card/BetCardCompetitors';
import { BetCardDate } from '@/bet-slip/card/BetCardDate';
import { BetCardStatistics } from '@/bet-slip/card/BetCardStatistics';
import { BetCoefficient } from '@/markets/bet-coefficient/BetCoefficient';
import { useOddChange } from '@/markets/odd-button/useOddChange';
import { useFullBetOutcomeName } from '@/markets/titles/useFullBetOutcomeName';
import { getBetEventSideNames } from '@/sports-data/vocabulary/competitors';
import type { EOddChange } from '@/ui/icon';
import { ShadowView } from '@/ui/shadow';
import { TextComponent } from '@/ui/text';
import { useTokenSubTheme } from '@/ui/theme';
import { BetSportIcon } from './BetSportIcon';

interface BetHistoryCardChampionshipProps {
  sportId: number;
  fullOutcomeName: string;
  odd: number;
  /** Shows an arrow beside the odds that points up or down. */
  mode?: EOddChange;
}

/**
 * Shows the sport's icon, the outcome that the user has bet on, and its odds. Despite the component's name, the
 * championship isn't shown.
 */
const BetHistoryCardChampionship = observer(
  ({ sportId, fullOutcomeName, odd, mode }: BetHistoryCardChampionshipProps) => (
    <View style={styles.outcome}>
      <BetSportIcon sportId={sportId} size={12} style={styles.sportIcon} />
      <TextComponent
        text={fullOutcomeName}
        size="m14"
        weightType="bold"
        height="m"
        color={useTokenSubTheme().Content.Primary}
        position="left"
        style={styles.outcomeName}
      />
      <BetCoefficient odd={odd} mode={mode} isEventClosed={false} />
    </View>
  ),
);

interface BetHistoryCardDescriptionInfoProps
  extends BetHistoryCardChampionshipProps,
    Pick<BetEvent, 'eventDate' | 'basicStatistics'> {
  /** The names of both sides, home first. */
  competitors: readonly string[];
  /** Whether the match was live when the bet was placed. */
  isOutcomeOfLive: boolean;
}

const BetHistoryCardDescriptionInfo = ({
  competitors,
  eventDate,
  basicStatistics,
  isOutcomeOfLive,
  ...outcome
}: BetHistoryCardDescriptionInfoProps) => (
  <>
    <BetHistoryCardChampionship {...outcome} />
    <BetCardCompetitors competitors={competitors} />
    {basicStatistics ? (
      <BetCardStatistics basicStatistics={basicStatistics} isOutcomeOfLive={isOutcomeOfLive} />
    ) : (
      <BetCardDate eventDate={eventDate} />
    )}
  </>
);

interface BetHistoryCardDescriptionProps {
  event: BetEvent;
  outcome: BetOutcome;
  probability: { odd: number };
  odd: number;
  sportId: number;
  isOutcomeOfLive: boolean;
  withShadow?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** One outcome of a bet, with its match. */
const BetHistoryCardDescription = observer(
  ({ event, outcome, probability, withShadow, style, ...shown }: BetHistoryCardDescriptionProps) => {
    const content = (
      <BetHistoryCardDescriptionInfo
        {...shown}
        mode={useOddChange(probability)}
        fullOutcomeName={useFullBetOutcomeName(outcome)}
        competitors={getBetEventSideNames(event)}
        eventDate={event.eventDate}
        basicStatistics={event.basicStatistics}
      />
    );
    return withShadow ? (
      <ShadowView type="Elevation8ptCards" extraStyles={style}>
        {content}
      </ShadowView>
    ) : (
      <View style={style}>{content}</View>
    );
  },
);

interface BetHistoryCardDescriptionListProps {
  outcomes: readonly BetOutcome[];
  backgroundColor?: string;
  withShadow?: boolean;
}

/** Shows the outcomes of a bet. Leaves out outcomes for which the server hasn't sent the match. */
export const BetHistoryCardDescriptionList = observer(
  ({ outcomes, backgroundColor, withShadow }: BetHistoryCardDescriptionListProps) => {
    const { Surface } = useTokenSubTheme();
    const style = [styles.block, { backgroundColor: backgroundColor ?? Surface.ShadowSecondary }];
    return outcomes.map((outcome) => {
      const { event, coefficient, live } = outcome;
      if (!event) return null;
      return (
        <BetHistoryCardDescription
          key={event.id}
          event={event}
          outcome={outcome}
          probability={{ odd: coefficient }}
          odd={coefficient}
          sportId={event.sportId}
          isOutcomeOfLive={live}
          withShadow={withShadow}
          style={style}
        />
      );
    });
  },
);

const styles = StyleSheet.create({
  block: { marginTop: 8, padding: 12, borderRadius: 12 },
  outcome: { flexDirection: 'row', alignItems: 'center', gap: 4, marginBottom: 4 },
  sportIcon: { marginVertical: 4, marginHorizontal: 2 },
  outcomeName: { flex: 1, minWidth: 0 },
});
