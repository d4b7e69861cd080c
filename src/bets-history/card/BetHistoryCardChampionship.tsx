import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { BetCoefficient } from '@/markets/bet-coefficient/BetCoefficient';
import type { EOddChange } from '@/ui/icon';
import { TextComponent } from '@/ui/text';
import { useTokenSubTheme } from '@/ui/theme';
import { BetSportIcon } from './BetSportIcon';

export interface BetHistoryCardChampionshipProps {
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
export const BetHistoryCardChampionship = observer(
  ({ sportId, fullOutcomeName, odd, mode }: BetHistoryCardChampionshipProps) => (
    <View style={styles.row}>
      <BetSportIcon sportId={sportId} size={12} style={styles.icon} />
      <TextComponent
        text={fullOutcomeName}
        size="m14"
        weightType="bold"
        height="m"
        color={useTokenSubTheme().Content.Primary}
        position="left"
        style={styles.title}
      />
      <BetCoefficient odd={odd} mode={mode} isEventClosed={false} />
    </View>
  ),
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4, marginBottom: 4 },
  icon: { marginVertical: 4, marginHorizontal: 2 },
  title: { flex: 1, minWidth: 0 },
});
