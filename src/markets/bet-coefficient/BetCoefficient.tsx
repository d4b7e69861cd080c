import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { formatOdd } from '@/core/amounts/format';
import { type EOddChange, Icon } from '@/ui/icon';
import { TextComponent } from '@/ui/text';
import { useTokenSubTheme } from '@/ui/theme';
import { useHighlightingOdds } from './useHighlightingOdds';

interface BetCoefficientProps {
  odd: number | string;
  /** Whether the odd has just risen or fallen. */
  mode?: EOddChange;
  isEventClosed: boolean;
}

/** Shows the odd on a bet's card. */
export const BetCoefficient = observer(({ odd, mode, isEventClosed }: BetCoefficientProps) => {
  const { Content } = useTokenSubTheme();
  const [color] = useHighlightingOdds(mode);
  return (
    <View style={styles.row}>
      {mode && <Icon name="UpDownBasket" size={16} state={mode} />}
      <TextComponent
        text={formatOdd(odd)}
        size="m14"
        height="m"
        weightType="bold"
        color={isEventClosed ? Content.Secondary : color}
      />
    </View>
  );
});

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
