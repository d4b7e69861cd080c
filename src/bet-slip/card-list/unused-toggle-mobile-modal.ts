import { useAppDispatch } from '@/core/store';
import { basketProviderActions } from '../state/slice';
import type { EMobileModalType } from '../vocabulary/bet-types';

/**
 * @kept Not used by this app, but by web apps that share this code. For buttons that open a modal with a part of the
 * bet slip, such as the settings.
 */
export const useToggleMobileModal = () => {
  const dispatch = useAppDispatch();
  return (modalType: EMobileModalType) => () => {
    dispatch(basketProviderActions.toggleMobileModal({ modalType }));
  };
};
