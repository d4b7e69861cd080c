import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';

/** Under a line that parts the choice of the odds from that of the sport. */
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
