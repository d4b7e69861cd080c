import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';

/**
 * The row of tabs that select which odds the home page shows, such as "Total" or "Handicap". A line separates these
 * tabs from the list of sports above.
 */
export const MarketTabsRow = observer(({ children }: PropsWithChildren) => (
  <View style={getStyleMarketTabsRow(useTokenSubTheme()).row}>{children}</View>
));

const getStyleMarketTabsRow = makeStyleSheetFromTheme(({ Divider }) => ({
  row: {
    flexDirection: 'row',
    marginHorizontal: 12,
    paddingTop: 8,
    paddingBottom: 4,
    borderTopWidth: 1,
    borderColor: Divider.Primary,
  },
}));
