import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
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
}

export const HistoryBetAmount = observer(
  ({ formatBetValue, betAmountFormatted, status, showProfit }: HistoryBetAmountProps) => (
    <View style={styles.row}>
      <TextComponent
        text={formatBetValue}
        size="s12"
        weightType="semibold"
        height="s"
        color={useTokenSubTheme().Content.Primary}
        position="left"
      />
      {showProfit && !!betAmountFormatted && <TagProfit winSum={betAmountFormatted} />}
      {status && (
        <View style={styles.result}>
          <TagResult result={status} />
        </View>
      )}
    </View>
  ),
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
