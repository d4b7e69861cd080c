import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { formatAmount } from '@/core/amounts/format';
import { adjustAmountForFrontend } from '@/core/amounts/hundredths';
import { useInject } from '@/core/ioc';
import type { TextKey } from '@/localization/dictionaries';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { useGetCurrencyIcon } from '@/sports-data/reference/account-currency';
import { Counter } from '@/ui/controls/Counter';
import { Icon } from '@/ui/icon';
import { TextComponent } from '@/ui/text';
import { useTokenSubTheme } from '@/ui/theme';

interface StatRowProps {
  title: TextKey;
  count: number;
  /** The sum of the stakes of the running bets in this row, in hundredths of the currency. */
  amount: number;
  /** True for the first row. It shows an arrow, because a press on it expands the other rows. */
  isFirstCard?: boolean;
  isShownAll?: boolean;
}

export const StatRow = observer(({ title, count, amount, isFirstCard, isShownAll }: StatRowProps) => {
  const { get } = useInject(ILocalizationServiceTid);
  const { Content, Divider } = useTokenSubTheme();
  const text = { size: 'm14', height: 'm' } as const;
  const sum = formatAmount({
    value: adjustAmountForFrontend(amount),
    currency: useGetCurrencyIcon(),
    placeholder: '...',
  });
  return (
    <View style={[styles.row, !isFirstCard && [styles.further, { borderTopColor: Divider.Primary }]]}>
      <View style={styles.group}>
        <TextComponent {...text} text={get(title)} weightType="normal" color={Content.Secondary} />
        <Counter type="SECONDARY" value={count} />
      </View>
      <View style={styles.group}>
        <TextComponent {...text} text={sum} weightType="bold" color={Content.Primary} />
        {isFirstCard && (
          <Icon name="ChevronUp" size={16} color={Content.Light} style={!isShownAll && styles.turned} />
        )}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 40 },
  further: { borderTopWidth: 1 },
  group: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  turned: { transform: [{ rotate: '180deg' }] },
});
