import { observer } from 'mobx-react-lite';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/ui/icon';
import { TextComponent } from '@/ui/text';
import { GlobalColors, makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';

interface ChampionshipCardProps {
  title: string;
  amount: number;
  /** True if the server has marked the tournament as important. The card then has a red icon. */
  top?: boolean;
  onPress?: () => void;
  extraStyle?: StyleProp<ViewStyle>;
}

export const ChampionshipCard = observer(
  ({ title, amount, top = false, onPress, extraStyle }: ChampionshipCardProps) => {
    const tokens = useTokenSubTheme();
    return (
      <Touchable
        role="button"
        fades
        onPress={onPress}
        style={[styles.card, getStyleChampionshipCard(tokens).ground, extraStyle]}
      >
        <View style={styles.name}>
          {top && <Icon name="Top" size={16} fillColor={GlobalColors.Red[50]} />}
          <TextComponent
            text={title}
            size="m14"
            weightType="normal"
            height="m"
            color={tokens.Content.Primary}
            numberOfLines={3}
            style={styles.title}
          />
        </View>
        <TextComponent
          text={String(amount)}
          size="m14"
          weightType="normal"
          height="m"
          color={tokens.Content.Light}
        />
      </Touchable>
    );
  },
);

export const ChampionshipCardSkeleton = observer(({ isLonger = false }: { isLonger?: boolean }) => {
  const themed = getStyleChampionshipCard(useTokenSubTheme());
  return (
    <View style={[styles.card, themed.ground]}>
      <View style={[themed.block, { width: isLonger ? 140 : 105 }]} />
      <View style={[themed.block, styles.amountBlock]} />
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    marginHorizontal: 12,
    paddingHorizontal: 12,
    paddingVertical: 14,
    borderRadius: 12,
  },
  name: { flexDirection: 'row', alignItems: 'center', gap: 8, width: '90%' },
  title: { flexShrink: 1 },
  amountBlock: { width: 20 },
});

const getStyleChampionshipCard = makeStyleSheetFromTheme(({ Surface }) => ({
  ground: { backgroundColor: Surface.BgSecondary },
  block: { height: 20, borderRadius: 4, backgroundColor: Surface.ShadowPrimary },
}));
