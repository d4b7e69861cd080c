import { observer } from 'mobx-react-lite';
import { formatOdd } from '@/core/amounts/format';
import { useInject } from '@/core/ioc';
import { useAppSelector } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { Icon } from '@/ui/icon';
import { TextComponent } from '@/ui/text';
import { makeStyleSheetFromTheme, useTokenSubTheme } from '@/ui/theme';
import { Touchable } from '@/ui/touchable';
import { SlipOdds } from '../SlipOdds';
import { selectBasketOutcomesLength, selectExpressRate } from '../selectors/outcomes';
import { EMobileModalType } from '../vocabulary/bet-types';
import { useToggleMobileModal } from './unused-toggle-mobile-modal';

/**
 * @kept Not used by this app, but by web apps that share this code, which show the slip as a bar at the bottom of the
 * page.
 */
export const BetPanel = observer(() => {
  const { getCounted } = useInject(ILocalizationServiceTid);
  const tokens = useTokenSubTheme();
  const styles = getStyleBetPanel(tokens);
  const toggle = useToggleMobileModal();
  const count = useAppSelector(selectBasketOutcomesLength);
  const rate = useAppSelector(selectExpressRate);
  if (count === 0) return null;
  const text = { size: 'm14', weightType: 'semibold', height: 'm', color: tokens.Content.Inverse } as const;
  return (
    <Touchable role="button" onPress={toggle(EMobileModalType.OUTCOMES)} style={styles.bar}>
      <Icon name="BasketCoupon" size={20} color={tokens.Content.Inverse} />
      <TextComponent
        {...text}
        text={`${count} ${getCounted('events', count)}`}
        position="left"
        style={styles.count}
      />
      <SlipOdds>
        <TextComponent {...text} text={formatOdd(rate, 2)} />
      </SlipOdds>
    </Touchable>
  );
});

const getStyleBetPanel = makeStyleSheetFromTheme(({ Surface }) => ({
  bar: {
    position: 'absolute',
    bottom: 63,
    left: 16,
    right: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 36,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: Surface.AccentPrimary,
  },
  count: { flex: 1 },
}));
