import { useRoute } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { SportTabScreenName } from '@/core/navigation';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { useSportsOfMenu } from '../../live/sports-counters';
import { LineFilterTopTime } from './LineFilterTopTime';

/**
 * The filters for upcoming events, such as one that shows only important ("top") events. Only visible above the list of
 * tournaments.
 */
export const LineTournamentsFilter = observer(() => {
  const themed = getStyleLineTournamentsFilter(useTokenSubTheme());
  // Don't use `currentRoute` of the navigation service here, because the filters would then disappear while the page of
  // a match slides over them.
  const isLine = useRoute().name === SportTabScreenName.SportLine;
  const hasLists = useSportsOfMenu('line').length > 0;
  if (!isLine || !hasLists) return null;
  return (
    <View style={themed.block}>
      <View style={themed.divider} />
      <LineFilterTopTime />
    </View>
  );
});

const getStyleLineTournamentsFilter = makeStyleSheetFromTheme(({ Divider }) => ({
  block: { gap: 8, paddingLeft: 12 },
  divider: { height: 1, marginRight: 12, backgroundColor: Divider.Primary },
}));
