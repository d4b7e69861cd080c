import { ITypeformServiceTid } from '@/account/surveys/typeform-service';
import { useInject } from '@/core/ioc';
import { useAppDispatch } from '@/core/store';
import { basketProviderActions } from '../state/slice';

export const useClearBasket = () => {
  const dispatch = useAppDispatch();
  const { sendEvent } = useInject(ITypeformServiceTid);
  return () => {
    sendEvent('DeleteCoupon');
    dispatch(basketProviderActions.deleteBasket());
  };
};
