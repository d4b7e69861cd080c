import { observer } from 'mobx-react-lite';
import { ITypeformServiceTid } from '@/account/surveys/typeform-service';
import { globalConfig } from '@/core/config';
import { useInject } from '@/core/ioc';
import { useAppDispatch } from '@/core/store';
import { ILocalizationServiceTid } from '@/localization/localization-service';
import { RoundButton } from '@/ui/buttons';
import { NavBar, NavigationBack } from '@/ui/header';
import { Icon } from '@/ui/icon';
import { IModalVMTid, ModalAction } from '@/ui/overlays/modal';
import { NavigationRightBlock, NavigationTitleHeader } from '@/ui/screen';
import { TextComponent } from '@/ui/text';
import { useTokenSubTheme } from '@/ui/theme';
import { ICouponSettingsServiceTid } from '../services/coupon-settings-service';
import { basketProviderActions } from '../state/slice';

const useClearBasket = () => {
  const dispatch = useAppDispatch();
  const { sendEvent } = useInject(ITypeformServiceTid);
  return () => {
    sendEvent('DeleteCoupon');
    dispatch(basketProviderActions.deleteBasket());
  };
};

/** Asks for confirmation before the whole bet slip is cleared. */
const DeleteBasketEvents = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const clear = useClearBasket();
  return (
    <ModalAction
      title={get('delete events title')}
      subtitle={get('delete events subtitle')}
      buttons={[
        { text: get('delete all events'), type: 'NEGATIVE', onPress: clear },
        { text: get('cancel'), type: 'DEFAULT' },
      ]}
    />
  );
});

const ClearButton = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const { openModal } = useInject(IModalVMTid);
  const { isWarnClearing } = useInject(ICouponSettingsServiceTid);
  const { Content } = useTokenSubTheme();
  const clear = useClearBasket();
  const press = () => {
    if (isWarnClearing) openModal({ component: <DeleteBasketEvents />, modalId: 'DeleteBasketEvents' });
    else clear();
  };
  const pressing = { accessibilityLabel: get('clear all'), onPress: press };
  if (!globalConfig.FEATURE_FLAGS.NAVIGATION_REWORK) {
    return <Icon name="Trash" size={20} color={Content.Secondary} {...pressing} />;
  }
  return (
    <NavigationRightBlock rightButton={<RoundButton type="DEFAULT" iconName="TrashFilled" {...pressing} />} />
  );
});

const Title = observer(() => {
  const { get } = useInject(ILocalizationServiceTid);
  const { Content } = useTokenSubTheme();
  if (globalConfig.FEATURE_FLAGS.NAVIGATION_REWORK) return <NavigationTitleHeader title={get('basket')} />;
  return <TextComponent text={get('basket')} size="l16" weightType="bold" color={Content.Primary} />;
});

/** The bet slip's top bar, with buttons to go back and to clear the slip. */
export const BasketHeader = () => (
  <NavBar
    leftComponent={<NavigationBack exit />}
    centerComponent={<Title />}
    rightComponent={<ClearButton />}
  />
);
