import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatAmount } from '@/core/amounts/format';
import { adjustAmountForFrontend } from '@/core/amounts/hundredths';
import { useInject } from '@/core/ioc';
import { BetType } from '@/core/wire';
import type { TextKey } from '@/localization/dictionaries';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { useGetCurrencyIcon } from '@/sports-data/reference/account-currency';
import { Counter } from '@/ui/controls/Counter';
import { Icon } from '@/ui/icon';
import { TextComponent } from '@/ui/text';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';
import type { StatisticsEntry } from '../data/statistics-list';
import { BETS_STATISTICS_EXTRA_KEYS } from '../data/vocabulary';

interface StatRowProps {
  title: TextKey;
  count: number;
  /** The sum of the stakes of the running bets in this row, in hundredths of the currency. */
  amount: number;
  /** True for the first row. It shows an arrow, because a press on it expands the other rows. */
  isFirstCard?: boolean;
  isShownAll?: boolean;
}

const StatRow = observer(({ title, count, amount, isFirstCard, isShownAll }: StatRowProps) => {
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

export const BETS_STATISTICS_LIST_ITEMS = [
  { title: 'ordinar', key: BetType.Ordinar },
  { title: 'express', key: BetType.Express },
  { title: 'system', key: BetType.System },
] as const satisfies { title: TextKey; key: BetType }[];

interface StatsCardProps {
  betsStatisticsEntries?: Partial<Record<string, Pick<StatisticsEntry, 'amount' | 'count'>>>;
}

/** The number of running bets and the sum of their stakes. A press shows both by type of bet. */
export const StatsCard = observer(({ betsStatisticsEntries = {} }: StatsCardProps) => {
  const [isShownAll, setIsShownAll] = useState(false);
  const figuresOf = (key: string) => {
    const { count = 0, amount = 0 } = betsStatisticsEntries[key] ?? {};
    return { count, amount };
  };
  return (
    <Touchable
      role="button"
      aria-expanded={isShownAll}
      onPress={() => setIsShownAll(!isShownAll)}
      style={getStyleStatsCard(useTokenSubTheme()).card}
    >
      <StatRow
        title="in game"
        isFirstCard
        isShownAll={isShownAll}
        {...figuresOf(BETS_STATISTICS_EXTRA_KEYS.TOTAL)}
      />
      {isShownAll &&
        BETS_STATISTICS_LIST_ITEMS.map(({ title, key }) => (
          <StatRow key={key} title={title} {...figuresOf(key)} />
        ))}
    </Touchable>
  );
});

export const getStyleStatsCard = makeStyleSheetFromTheme(({ Surface }) => ({
  card: { paddingHorizontal: 12, borderRadius: 12, backgroundColor: Surface.ShadowSecondary },
}));
