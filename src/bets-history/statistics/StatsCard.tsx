import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { BetType } from '@/core/wire';
import type { TextKey } from '@/localization/dictionaries';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';
import type { StatisticsEntry } from '../data/statistics-list';
import { BETS_STATISTICS_EXTRA_KEYS } from '../data/vocabulary';
import { StatRow } from './StatRow';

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
