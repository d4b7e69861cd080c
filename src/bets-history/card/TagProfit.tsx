import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/ui/icon';
import { TextComponent } from '@/ui/text';
import { colors, GlobalColors, makeSubThemeTable, useSubTheme } from '@/ui/theme';

interface TagProfitProps {
  winSum: string;
  withBg?: boolean;
}

/** An arrow and the win, such as "→ 120 $". Stands to the right of the stake. */
export const TagProfit = observer(({ winSum, withBg = false }: TagProfitProps) => {
  const { box } = useSubTheme(subThemeTagProfit);
  return (
    <View style={[styles.row, withBg && [styles.box, box]]}>
      <Icon name="LineArrowRight" size={16} color={GlobalColors.Green[50]} />
      <TextComponent text={winSum} size="s12" weightType="semibold" height="s" color={colors.green[50]} />
    </View>
  );
});

const { surface } = colors;

const subThemeTagProfit = makeSubThemeTable(
  { box: { borderColor: surface.shadowPrimary, backgroundColor: surface.shadowSecondary } },
  { box: { borderColor: surface.shadowPrimaryDark, backgroundColor: surface.shadowSecondaryDark } },
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 2, minHeight: 16 },
  box: {
    minHeight: 24,
    paddingVertical: 3,
    paddingLeft: 5,
    paddingRight: 7,
    borderWidth: 1,
    borderRadius: 6,
  },
});
