import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import type { BetOutcome } from '@/api/models/bets';
import { useTokenSubTheme } from '@/ui/theme';
import { BetHistoryCardDescription } from './BetHistoryCardDescription';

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

const styles = StyleSheet.create({ block: { marginTop: 8, padding: 12, borderRadius: 12 } });
