import { useAppDispatch } from '@/core/store';
import { basketProviderActions } from '../state/slice';
import type { EMobileModalType } from '../vocabulary/bet-types';

/** @kept Gives the press that opens one of the slip's parts where there is no room for all of them. */
export const useToggleMobileModal = () => {
  const dispatch = useAppDispatch();
  return (modalType: EMobileModalType) => () => {
    dispatch(basketProviderActions.toggleMobileModal({ modalType }));
  };
};
