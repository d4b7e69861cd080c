import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { formatOdd } from '@/core/amounts/format';
import { useInject } from '@/core/ioc';
import { useAppSelector } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { BorderGradientVolume } from '@/ui/buttons';
import { TextComponent } from '@/ui/text';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { SlipOdds } from '../SlipOdds';
import { selectExpressRate } from '../selectors/outcomes';

const RADIUS = 8;

/** Shows the total odd of an accumulator, which is the product of the odds of its outcomes. */
export const TotalRate = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const tokens = useTokenSubTheme();
  const styles = getStyleTotalRate(tokens);
  const rate = useAppSelector(selectExpressRate);
  const text = { size: 's12', height: 's', color: tokens.Content.Primary } as const;
  return (
    <BorderGradientVolume borderRadius={RADIUS}>
      <View style={styles.tab}>
        <TextComponent {...text} text={get('overall coefficient')} weightType="normal" />
        <SlipOdds>
          <TextComponent {...text} text={formatOdd(rate, 2)} weightType="bold" />
        </SlipOdds>
      </View>
    </BorderGradientVolume>
  );
});

const getStyleTotalRate = makeStyleSheetFromTheme(({ Surface }) => ({
  tab: {
    flexDirection: 'row',
    gap: 4,
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: RADIUS,
    backgroundColor: Surface.BgSecondary,
  },
}));
