import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useInject } from '@/core/ioc';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { type EResultType, TagResult } from '@/ui/blocks/TagResult';
import { TextComponent } from '@/ui/text';
import { useTokenSubTheme } from '@/ui/theme';
import { TagProfit } from './TagProfit';

export interface HistoryBetAmountProps {
  /** The formatted stake. */
  formatBetValue: string;
  /** The formatted win: possible for a running bet, paid for a settled one. */
  betAmountFormatted?: string | null;
  status?: EResultType;
  showProfit: boolean;
  /** Says that the stake was refunded. Only needed for cancelled bets, because they have no `status`. */
  showRefund?: boolean;
}

export const HistoryBetAmount = observer(
  ({ formatBetValue, betAmountFormatted, status, showProfit, showRefund }: HistoryBetAmountProps) => {
    const { get } = useInject(ILocalizationServiceTid);
    const { Content } = useTokenSubTheme();
    const text = { size: 's12', weightType: 'semibold', height: 's' } as const;
    return (
      <View style={styles.row}>
        <TextComponent {...text} text={formatBetValue} color={Content.Primary} position="left" />
        {showProfit && !!betAmountFormatted && <TagProfit winSum={betAmountFormatted} />}
        {status && (
          <View style={styles.result}>
            <TagResult result={status} />
          </View>
        )}
        {showRefund && (
          <TextComponent {...text} text={get('returned')} color={Content.Secondary} style={styles.result} />
        )}
      </View>
    );
  },
);

const styles = StyleSheet.create({
  // Long amounts wrap onto a second line.
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 8,
    rowGap: 4,
    marginTop: 8,
  },
  result: { marginLeft: 'auto' },
});
