import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { Text } from '@/platform/text';
import { fonts, makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';

export const Score = observer(({ score }: { score?: number }) => {
  const styles = getStyleScore(useTokenSubTheme());
  return (
    <View style={styles.badge}>
      <Text style={styles.score}>{score ?? '–'}</Text>
    </View>
  );
});

const getStyleScore = makeStyleSheetFromTheme(({ Content, Surface }) => ({
  badge: {
    alignItems: 'center',
    minWidth: 24,
    paddingHorizontal: 4,
    borderRadius: 4,
    backgroundColor: Surface.ShadowPrimary,
  },
  score: {
    fontSize: fonts.size.s,
    lineHeight: 20,
    fontWeight: fonts.weight.semiBold,
    color: Content.Primary,
  },
}));
