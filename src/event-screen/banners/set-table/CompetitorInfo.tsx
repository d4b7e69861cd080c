import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import type { Competitor } from '@/api/models/events';
import { getCompetitorsNames } from '@/sports-data/vocabulary/competitors';
import { TextComponent } from '@/ui/text';
import { useTokenSubTheme } from '@/ui/theme';
import { CompetitorEmblem } from '../../pieces/CompetitorEmblem';

export const CompetitorInfo = observer(({ competitors }: { competitors: readonly Competitor[] }) => (
  <View style={styles.line}>
    <CompetitorEmblem competitorId={competitors[0]?.id} size="logoSmall" />
    <TextComponent
      withoutContainer
      text={getCompetitorsNames(competitors)}
      size="m14"
      height="m"
      weightType="semibold"
      color={useTokenSubTheme().Content.PermanentWhite}
      numberOfLines={1}
      textStyle={styles.name}
    />
  </View>
));

const styles = StyleSheet.create({
  line: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
});
