import { observer } from 'mobx-react-lite';
import { formatOdd } from '@/core/amounts/format';
import { useInject } from '@/core/ioc';
import { CommonScreenName, INavigationServiceTid } from '@/core/navigation';
import { useAppSelector } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Icon } from '@/ui/icon';
import { TextComponent } from '@/ui/text';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';
import { SlipOdds } from '../SlipOdds';
import { selectBasketOutcomesLength, selectExpressRate } from '../selectors/outcomes';

interface ButtonCouponProps {
  /** Shows `ButtonCoupon` even if the bet slip is empty. */
  alwaysVisible?: boolean;
}

/** Shows the number of outcomes and their total odd. A press opens the bet slip. */
export const ButtonCoupon = observer(({ alwaysVisible = false }: ButtonCouponProps) => {
  const { get } = useInject(ILocalizationServiceTid);
  const { navigate } = useInject(INavigationServiceTid);
  const tokens = useTokenSubTheme();
  const styles = getStyleButtonCoupon(tokens);
  const amount = useAppSelector(selectBasketOutcomesLength);
  const rate = useAppSelector(selectExpressRate);
  if (amount === 0 && !alwaysVisible) return null;
  const text = { size: 'm14', weightType: 'semibold', height: 'm', color: tokens.Content.Inverse } as const;
  return (
    <Touchable
      role="button"
      onPress={() => navigate(CommonScreenName.BasketModal)}
      style={({ pressed }) => [styles.bar, pressed && styles.pressed]}
    >
      <Icon name="BasketCoupon" size={20} color={tokens.Content.Inverse} />
      <TextComponent
        {...text}
        text={get('basket amount', { amount })}
        numberOfLines={1}
        style={styles.title}
      />
      <SlipOdds>
        <TextComponent {...text} text={formatOdd(rate, 2)} style={styles.rate} />
      </SlipOdds>
    </Touchable>
  );
});

const getStyleButtonCoupon = makeStyleSheetFromTheme(({ Surface }) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 40,
    marginBottom: 8,
    paddingLeft: 12,
    paddingRight: 6,
    borderRadius: 12,
    backgroundColor: Surface.AccentPrimary,
  },
  pressed: { backgroundColor: Surface.AccentPrimaryPressed },
  title: { flex: 1 },
  rate: {
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: Surface.AccentSecondary,
  },
}));
