import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { formatOdd } from '@/core/amounts/format';
import { type EOddChange, Icon } from '@/ui/icon';
import { TextComponent } from '@/ui/text';
import { colors, GlobalColors, type SettledTheme, useSubTheme, useTokenSubTheme } from '@/ui/theme';
import { MARKET_ANIMATION_COLOR_MAP } from '../odd-button/colors';

const { Green, Red } = GlobalColors;
const { primary, green, red } = colors;

interface HighlightColors {
  border: string;
  grounds: [atRest: string, tinted: string];
}

const highlights: Record<SettledTheme, Record<EOddChange, HighlightColors>> = {
  LIGHT: {
    Increase: { border: Green[10], grounds: [primary[5], green[5]] },
    Decrease: { border: Red[10], grounds: [primary[5], red[5]] },
  },
  DARK: {
    Increase: { border: green[80], grounds: [primary[85], green[90]] },
    Decrease: { border: red[80], grounds: [primary[85], red[90]] },
  },
};

/**
 * Returns three values that highlight a changed odd: the colour of its text, the colour of its border, and a background
 * that is tinted for two seconds after the change. Call this in an `observer`, so that the colours follow the theme.
 */
const useHighlightingOdds = (mode?: EOddChange) => {
  const { Content } = useTokenSubTheme();
  const highlight = useSubTheme(highlights)[mode ?? 'Increase'];
  if (!mode) return [Content.Primary, Content.Primary, { backgroundColor: highlight.grounds[0] }] as const;
  const [rest, tinted] = highlight.grounds.map((backgroundColor) => ({ backgroundColor }));
  const ground = {
    animationName: { from: rest, '33%': tinted, '67%': tinted, to: rest },
    animationDuration: 2000,
    animationTimingFunction: 'linear',
  };
  return [MARKET_ANIMATION_COLOR_MAP.value[mode], highlight.border, ground] as const;
};

interface BetCoefficientProps {
  odd: number | string;
  /** Whether the odd has just risen or fallen. */
  mode?: EOddChange;
  isEventClosed: boolean;
}

/** Shows the odd on a bet's card. */
export const BetCoefficient = observer(({ odd, mode, isEventClosed }: BetCoefficientProps) => {
  const { Content } = useTokenSubTheme();
  const [color] = useHighlightingOdds(mode);
  return (
    <View style={styles.row}>
      {mode && <Icon name="UpDownBasket" size={16} state={mode} />}
      <TextComponent
        text={formatOdd(odd)}
        size="m14"
        height="m"
        weightType="bold"
        color={isEventClosed ? Content.Secondary : color}
      />
    </View>
  );
});

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
