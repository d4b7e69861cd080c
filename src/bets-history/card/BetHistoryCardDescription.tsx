import { observer } from 'mobx-react-lite';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { BetEvent, BetOutcome } from '@/api/models/bets';
import { BetCardCompetitors } from '@/bet-slip/card/BetCardCompetitors';
import { BetCardDate } from '@/bet-slip/card/BetCardDate';
import { BetCardStatistics } from '@/bet-slip/card/BetCardStatistics';
import { useOddChange } from '@/markets/odd-button/useOddChange';
import { useFullBetOutcomeName } from '@/markets/titles/useFullBetOutcomeName';
import { getBetEventSideNames } from '@/sports-data/vocabulary/competitors';
import { ShadowView } from '@/ui/shadow';
import {
  BetHistoryCardChampionship,
  type BetHistoryCardChampionshipProps,
} from './BetHistoryCardChampionship';

interface BetHistoryCardDescriptionInfoProps
  extends BetHistoryCardChampionshipProps,
    Pick<BetEvent, 'eventDate' | 'basicStatistics'> {
  /** The names of both sides, home first. */
  competitors: readonly string[];
  /** Whether the match was live when the bet was placed. */
  isOutcomeOfLive: boolean;
}

export const BetHistoryCardDescriptionInfo = ({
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
export const BetHistoryCardDescription = observer(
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
