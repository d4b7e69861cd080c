import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';

/** The row with the market tabs, separated by a line from the sports above. */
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
